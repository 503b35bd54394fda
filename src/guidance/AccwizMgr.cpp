#include "AccwizMgr.h"
#include "AccwizFrame.h"
#include "NewbieGuideBlock.h"
#include "engine/scene/Items.h"
#include "engine/scene/SceneHost.h"
#include "gui/frames/GUIFrameID.h"
#include "gui/frames/GUIFrameMgr.h"
#include "shell/Game.h"
#include "shell/Logger.h"
#include "shell/StringResMgr.h"

namespace
{
AccwizFrame *screen()
{
    return Game::GUIFrameMgr()->Get<AccwizFrame>(GUIFrameID::AccwizFrame);
}
} // namespace

void Accwiz::Enter() const
{
    QQuickItem *target = visibleItemAt(SceneHost::uiRoot(), m_targetName);
    if (!target) {
        Logger::Log("can not find target transform " + m_targetName);
        return;
    }
    NewbieGuideBlock::ScrollTo(*target);
    screen()->ShowUI(*target, StringResMgr::GetMutiText(m_text));
}

AccwizMgr &AccwizMgr::Instance()
{
    static AccwizMgr wizard;
    return wizard;
}

AccwizMgr::AccwizMgr()
{
    const QString shop = "ShopBrowserUI(Clone)/";
    const std::pair<int, Accwiz> hints[] = {
        {AccwizType::eTest, {"ReviewCompanyUIFrame(Clone)/ShopDetail/Employees/Sprite", "mainUI_text_14"}},
        {AccwizType::eTest, {"ReviewCompanyUIFrame(Clone)/ShopDetail/Menu/Sprite", "mainUI_text_15"}},
        {AccwizType::eTest, {"ReviewCompanyUIFrame(Clone)/ShopContainer/Panel/Sprite", "mainUI_text_14"}},
        {AccwizType::eAdjustCustomerQueue, {shop + "btnQueue", "点击这里"}},
        {AccwizType::eCheckStarRule, {shop + "hint", "点击这里"}},
        {AccwizType::eSwitchShop, {shop + "BtnSelectShopMsg", "点这里切换店铺"}},
        {AccwizType::eSwitchShop, {shop + "btnPlaySelf", "点这里亲自经营"}},
        {AccwizType::eSetting, {"PlayerRoleDetailUI(Clone)/SettingUIMsg", "点击这里"}},
        {AccwizType::eViewAllPossibleDishes, {shop + "btnAllDishes", "点击这里切换显示信息"}},
    };
    for (const auto &[type, hint] : hints)
        Register(type, hint);
}

void AccwizMgr::Register(int type, const Accwiz &hint)
{
    m_accwizDataDic[type].push_back(hint);
}

void AccwizMgr::StartAccwiz(int type)
{
    const auto found = m_accwizDataDic.find(type);
    if (found == m_accwizDataDic.end())
        return;
    m_currentAccwizList = found->second;
    ActiveCurrentAccwiz(0);
}

void AccwizMgr::ActiveCurrentAccwiz(size_t index)
{
    m_currentAccwizIdx = index;
    if (index < m_currentAccwizList.size())
        m_currentAccwizList[index].Enter();
    else
        EndAccwiz();
}

void AccwizMgr::NextStep()
{
    ActiveCurrentAccwiz(m_currentAccwizIdx + 1);
}

void AccwizMgr::EndAccwiz()
{
    screen()->HideUI();
}
