#include "GUIFrameMgr.h"
#include "GUIFrameID.h"
#include "Layout.h"
#include "engine/scene/Items.h"
#include "engine/scene/SceneHost.h"
#include "engine/scene/Tween.h"
#include <algorithm>

namespace
{
bool has(const std::vector<int> &ids, int id)
{
    return std::find(ids.begin(), ids.end(), id) != ids.end();
}
} // namespace

GUIFrameMgr::GUIFrameMgr()
{
    msgMgr.RegisterHandler("SettingUIMsg", this, [this](const GUIMsg &) { Active(GUIFrameID::SettingsUIFrame); });
}

GUIFrameMgr::~GUIFrameMgr()
{
    destroyItem(darkScreen); // its fade would call back
}

void GUIFrameMgr::Register(std::unique_ptr<GUIFrame> frame)
{
    if (!frame || IsRegister(frame->ID()))
        return;
    frame->registerAt(*this);
    frameDic[frame->ID()] = std::move(frame);
}

void GUIFrameMgr::UnRegister(int id)
{
    const auto found = frameDic.find(id);
    if (found == frameDic.end())
        return;
    for (std::vector<int> *ids : {&activeList, &activeQueue, &deActiveQueue, &justActivedList})
        std::erase(*ids, id);
    if (found->second->IsActive())
        found->second->DeActive();
    frameDic.erase(found);
}

GUIFrame *GUIFrameMgr::GetFrame(int id) const
{
    const auto found = frameDic.find(id);
    return found == frameDic.end() ? nullptr : found->second.get();
}

void GUIFrameMgr::Active(int id)
{
    frameIdToActive = id;
    const GUIFrame *frame = GetFrame(id);
    if (frame && frame->NeedFadeBeforeActive())
        FadeInDarkScreen();
    else
        doActive();
}

void GUIFrameMgr::doActive()
{
    const int id = std::exchange(frameIdToActive, 0);
    if (id <= 0)
        return;
    GUIFrame *frame = GetFrame(id);
    if (!frame) {
        qWarning("not registered frame: %d", id);
        return;
    }
    if (has(deActiveQueue, id)) { // shown and asked to hide: it comes back with a fresh layout
        std::erase(deActiveQueue, id);
        std::erase(activeList, id);
        frame->DeActive();
    }
    if (IsActive(id))
        return;
    activeQueue.push_back(id);
    frame->TestLoad();
}

void GUIFrameMgr::DeActive(int id)
{
    if (!IsRegister(id))
        qWarning("not registered frame %d", id);
    else if (!has(activeList, id))
        std::erase(activeQueue, id);
    else if (!has(deActiveQueue, id))
        deActiveQueue.push_back(id);
}

void GUIFrameMgr::DeActiveAll()
{
    deActiveQueue = activeList;
}

bool GUIFrameMgr::IsActive(int id) const
{
    return has(activeList, id) || has(activeQueue, id);
}

bool GUIFrameMgr::IsOnlyActive(int id) const
{
    return activeList.size() == 1 && activeList.front() == id;
}

bool GUIFrameMgr::IsLatestActived(int id) const
{
    return !activeList.empty() && activeList.back() == id;
}

void GUIFrameMgr::StoreFrame()
{
    for (int id : activeList) {
        FrameNeedRestore.push_back(id);
        DeActive(id);
    }
}

bool GUIFrameMgr::AcitveRestore()
{
    const std::vector<int> ids = std::exchange(FrameNeedRestore, {});
    for (int id : ids)
        Active(id);
    return !ids.empty();
}

void GUIFrameMgr::FadeInDarkScreen()
{
    if (!darkScreen)
        darkScreen = SceneHost::uiRoot() ? Layout::open("UI/template/BlackScreen", Layout::Dark) : nullptr;
    if (!darkScreen) {
        doActive();
        return;
    }
    constexpr double duration = 0.2;
    Tween::run(darkScreen, Tween::Alpha, 0.0, 1.0, duration, {}, [this] {
        doActive();
        Tween::run(darkScreen, Tween::Alpha, 1.0, 0.0, duration, {}, [this] {
            destroyItem(darkScreen);
            darkScreen = nullptr;
        });
    });
}

void GUIFrameMgr::Update()
{
    for (int id : std::exchange(justActivedList, {}))
        if (GUIFrame *frame = GetFrame(id))
            frame->OnActivated();
    if (applyQueues())
        refreshInput();
    msgMgr.Update();
    const std::vector<int> shown = activeList;
    for (int id : shown)
        if (GUIFrame *frame = GetFrame(id))
            frame->Update();
}

// Frames may ask for changes while they come and go. The lists are complete before the first of them hears of it, so
// that such a request waits for the next time and none is lost.
bool GUIFrameMgr::applyQueues()
{
    const std::vector<int> coming = std::exchange(activeQueue, {});
    activeList.insert(activeList.end(), coming.begin(), coming.end());
    justActivedList = coming;
    for (int id : coming)
        GetFrame(id)->Active();

    const std::vector<int> going = std::exchange(deActiveQueue, {});
    std::erase_if(activeList, [&going](int id) { return has(going, id); });
    for (int id : going)
        GetFrame(id)->DeActive();
    return !coming.empty() || !going.empty();
}

void GUIFrameMgr::refreshInput()
{
    const auto isModal = [this](int id) { return GetFrame(id)->IsModal(); };
    const bool anyModal = std::any_of(activeList.begin(), activeList.end(), isModal);
    for (int id : activeList)
        GetFrame(id)->SetIgnoreUserInput(anyModal && !isModal(id));
}

void GUIFrameMgr::Shutdown()
{
    for (int id : std::exchange(activeList, {}))
        GetFrame(id)->DeActive();
    frameDic.clear();
    msgMgr.Shutdown();
}

int GUIFrameMgr::AdjuestedScreenHeight() const
{
    const QQuickItem *uiRoot = SceneHost::uiRoot();
    return uiRoot ? qRound(uiRoot->height() / Layout::pixelsPerUnit) : 1136;
}
