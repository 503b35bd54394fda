#pragma once

enum DataSysID { DS_NO = 0, DS_USER_SETTING = 10, DS_USER = 11, DS_PLAYBACKDATA = 12, DS_Shop = 13 };

// A part of the player's live data, found by its id in the DataSysMgr.
class DataSys
{
public:
    explicit DataSys(int id)
        : m_id(id)
    {
    }
    DataSys(const DataSys &) = delete;
    virtual ~DataSys() = default;

    int ID() const { return m_id; }
    bool IsActive() const { return m_active; }
    virtual void Active() { m_active = true; }
    virtual void DeActive() { m_active = false; }
    virtual void Release() { }
    virtual void Update() { }

private:
    int m_id;
    bool m_active = false;
};
