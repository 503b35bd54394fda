#pragma once
#include "GUIFrame.h"
#include "GUIFrameBuilder.h"
#include <map>
#include <memory>
#include <vector>

// Owns every frame by id. Requests to show and hide are queued and applied once per Update; a frame that was shown
// hears OnActivated one Update later.
class GUIFrameMgr
{
public:
    GUIFrameMgr();
    ~GUIFrameMgr();

    void Register(std::unique_ptr<GUIFrame> frame);
    void UnRegister(int id);
    GUIFrame *GetFrame(int id) const;
    template <class Frame> Frame *Get(int id) const { return static_cast<Frame *>(GetFrame(id)); }
    bool IsRegister(int id) const { return GetFrame(id); }

    void Active(int id);
    void DeActive(int id);
    void DeActiveAll();
    bool IsActive(int id) const; // shown or about to be
    bool IsOnlyActive(int id) const;
    bool IsLatestActived(int id) const;
    void StoreFrame(); // hides all frames and remembers them
    bool AcitveRestore(); // shows them again

    void FadeInDarkScreen(); // to dark and back; a frame waiting for the dark is shown in between

    void Update();
    void Shutdown();

    int AdjuestedScreenHeight() const; // of "UI Root", in units of a design 640 wide

    ::GUIMsgMgr &GUIMsgMgr() { return msgMgr; }
    const ::GUIFrameBuilder &GUIFrameBuilder() const { return frameBuilder; }
    ::GUIFrameBuilder &GUIFrameBuilder() { return frameBuilder; }

private:
    void doActive();
    bool applyQueues();
    void refreshInput();

    // Declared before the frames, which unsubscribe when they go.
    ::GUIMsgMgr msgMgr;
    ::GUIFrameBuilder frameBuilder;
    std::map<int, std::unique_ptr<GUIFrame>> frameDic;

    std::vector<int> activeList; // shown frames, the latest last
    std::vector<int> activeQueue;
    std::vector<int> deActiveQueue;
    std::vector<int> justActivedList;
    std::vector<int> FrameNeedRestore;
    int frameIdToActive = 0;
    QPointer<QQuickItem> darkScreen;
};
