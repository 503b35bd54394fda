#include "ProgressWrapper.h"
#include "kitchen/Equipment.h"
#include "kitchen/Ingredient.h"
#include "kitchen/Production.h"
#include <cmath>

namespace
{
constexpr double steps = 72; // of a lap: finer ones cannot be seen
constexpr int lowStock = 3;
} // namespace

void ProgressWrapper::Show(Equipment *equipment)
{
    m_equipment = equipment;
}

void ProgressWrapper::Show(Ingredient *ingredient)
{
    m_ingredient = ingredient;
    if (!ingredient)
        return;
    listen(this, ingredient->OnCountChange, [this] { RefreshCount(); });
    RefreshCount();
}

void ProgressWrapper::RefreshCount()
{
    if (!m_ingredient)
        return;
    const bool isCounted = m_ingredient->config->Consumable();
    m_low = isCounted && m_ingredient->count <= lowStock;
    m_name = m_ingredient->Name();
    m_count = isCounted ? m_ingredient->count : -1;
    SetText(isCounted ? m_ingredient->Name() + "X" + QString::number(m_ingredient->count) : m_ingredient->Name());
}

void ProgressWrapper::SetText(const QString &text)
{
    m_text = text;
    emit textChanged();
}

void ProgressWrapper::SetRatio(float ratio)
{
    const bool isGreen = ratio <= 1;
    const qreal amount = std::round((isGreen ? ratio : ratio - 1) * steps) / steps;
    if (isGreen == m_bGreen && amount == m_amount)
        return;
    m_bGreen = isGreen;
    m_amount = amount;
    emit ratioChanged();
}

void ProgressWrapper::onUpdate(double)
{
    if (m_equipment && m_equipment->curProduction)
        SetRatio(m_equipment->curProduction->TimeRatio());
    else if (m_ingredient && m_ingredient->IsDelivering())
        SetRatio(m_ingredient->DeliveryRatio());
}

#include "moc_ProgressWrapper.cpp"
