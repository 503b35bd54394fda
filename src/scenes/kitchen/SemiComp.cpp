#include "SemiComp.h"
#include "DayView.h"
#include "EquipmentComp.h"
#include "KitchenScene.h"
#include "design/Ids.h"
#include "engine/Later.h"
#include "engine/scene/SpriteProvider.h"
#include "kitchen/Equipment.h"
#include "kitchen/KitchenDay.h"
#include "kitchen/Production.h"
#include "shell/App.h"
#include "shell/SoundControl.h"

namespace
{
constexpr qreal foodZ = 302;

QString folder()
{
    return QString("Sprites/%1/Semi/").arg(KitchenDay::shopType());
}
} // namespace

void SemiComp::Initialize(const EquipmentComp &appliance)
{
    m_owner = appliance.Owner();
    setSize(appliance.size());
    m_foodPlace = appliance.FoodPlace();
    emit placed();
    RestAt(appliance.Place(), foodZ);
    pickLayer = FoodLayer;
    listen(this, m_owner->OnFoodChange, [this] {
        KitchenScene *scene = KitchenScene::Instance();
        if (m_owner->curProduction && scene && scene->IsPouredInto(*m_owner))
            Later::call(this, KitchenScene::pourTime, [this] { ShowFood(); });
        else
            ShowFood();
    });
    listen(this, m_owner->OnSauceChange, [this] { ShowFood(); });
    listen(this, m_owner->OnRipe, [this](int level, bool flip) { OnRipe(level, flip); });
    ShowFood();
}

void SemiComp::Forget()
{
    m_owner = nullptr;
}

void SemiComp::ShowFood()
{
    if (!m_owner)
        return;
    const Production *food = m_owner->curProduction.get();
    const bool isThere = food && !m_owner->food.name.isEmpty();
    if (isThere) {
        setObjectName(m_owner->food.name);
        const QString raw = folder() + m_owner->food.name;
        const QString ripe = raw + '_' + QString::number(food->ripeLevel);
        const bool isRipe = food->ripeLevel > 0 && !SpriteProvider::size(ripe).isEmpty();
        ShowAs(isRipe ? ripe : raw, food->sauceType > 0);
        if (!std::exchange(m_shownBefore, true) && m_owner->config->id == GameIds::Appliance::glass)
            App::SndMgr()->Play("snd_new_cup");
    } else {
        m_flipped = false;
    }
    setVisible(isThere);
}

void SemiComp::OnRipe(int level, bool flip)
{
    if (flip)
        m_flipped = level == 1;
    const Production &food = *m_owner->curProduction;
    ShowAs(QString("%1semi_%2_%3").arg(folder(), food.GetUsedIngredientsCombination()).arg(level), food.sauceType > 0);
}

void SemiComp::Tap(QVector2D)
{
    if (m_owner && !KitchenTouch::TapEquipment(*m_owner) && !KitchenTouch::TapFood(*m_owner))
        emit refused();
}

bool SemiComp::CanDrag() const
{
    return m_owner && KitchenTouch::CanPickFood(*m_owner);
}

KitchenTouch::Drop SemiComp::LetGo(const KitchenTouch::Target &target)
{
    return m_owner ? KitchenTouch::DropFood(*m_owner, target) : KitchenTouch::Drop_Back;
}

#include "moc_SemiComp.cpp"
