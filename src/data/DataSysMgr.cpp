#include "DataSysMgr.h"
#include <algorithm>

DataSysMgr::~DataSysMgr()
{
    Shutdown();
}

void DataSysMgr::Shutdown()
{
    for (const int id : m_active)
        if (DataSys *system = GetDataSys(id))
            system->DeActive();
    for (const auto &[id, system] : m_systems)
        system->Release();
    m_active.clear();
    m_systems.clear();
}

void DataSysMgr::Register(std::unique_ptr<DataSys> system)
{
    if (!system)
        return;
    const int id = system->ID();
    m_systems.try_emplace(id, std::move(system));
}

void DataSysMgr::UnRegister(int id)
{
    m_systems.erase(id);
}

void DataSysMgr::Active(int id)
{
    DataSys *system = GetDataSys(id);
    if (!system || IsActive(id))
        return;
    system->Active();
    m_active.push_back(id);
}

void DataSysMgr::DeActive(int id)
{
    if (!IsActive(id))
        return;
    if (DataSys *system = GetDataSys(id))
        system->DeActive();
    std::erase(m_active, id);
}

bool DataSysMgr::IsActive(int id) const
{
    return std::find(m_active.begin(), m_active.end(), id) != m_active.end();
}

DataSys *DataSysMgr::GetDataSys(int id) const
{
    const auto found = m_systems.find(id);
    return found == m_systems.end() ? nullptr : found->second.get();
}
