#include "CheckSkillDetailFrame.h"
#include "data/Texts.h"
#include "design/GameDesignHolder.h"
#include "design/UIFormat.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/frames/ids/Goods.h"
#include "gui/pieces/DishRows.h"
#include "shell/Game.h"

static const FrameClass<CheckSkillDetailFrame> skillDetail(GUIFrameID::ShopCheckSkillDetail);

CheckSkillDetailFrame::CheckSkillDetailFrame(int frameId)
    : GUIFrame(frameId)
{
    isModal = true;
    haveShowAnimation = false;
}

void CheckSkillDetailFrame::RegisterHandlers()
{
    On("BtnCloseCheckSkillDetailMsg", [this] { Close(); });
    On("ViewDishDetailMsg", [this](const GUIMsg &msg) { Mgr().Active(GUIFrameID::ShopCheckDishDetail, msg._int); });
}

void CheckSkillDetailFrame::Active()
{
    GUIFrame::Active();
    CallWapperFunction("RefreshUI", StartPage());
}

void CheckSkillDetailWrapper::RefreshUI(int id)
{
    const SkillConfig *skill = Game::GDHolder()->GetSkillConfig(id);
    if (!skill)
        return;
    name = skill->Name();
    if (skill->IsManageSkill()) // cooking skills have no levels
        name += " Lv" + QString::number(skill->level);
    about = skill->IsManageSkill() ? UIUtil::GetManageSkillEffect(*skill)
                                   : Texts::Get(skill->bPlayerCanLearn ? "skill_dishes" : "skill_dishesNo");
    makesDishes = !skill->IsManageSkill();
    dishes.clear();
    for (const int dish : skill->dishes)
        if (const DishConfig *config = Game::GDHolder()->GetDishConfig(dish))
            dishes << DishRow::Of(*config);
    emit changed();
}

#include "moc_CheckSkillDetailFrame.cpp"
