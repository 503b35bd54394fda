#pragma once
#include "GUIMsgMgr.h"
#include <QPointer>
#include <QQuickItem>
#include <type_traits>

class GUIFrameMgr;
struct UIHelpConfig;

enum ENeedResBarType { eNotNeed, eNeed, eWithoutClander };

// A screen's logic: built once and kept. Its layout is there only while it is requested or shown, and is reached by
// the names of its operations alone.
//
//     TipsFrame::TipsFrame(int frameId) : GUIFrame(frameId) { isModal = true; }
//     void TipsFrame::RegisterHandlers()
//     {
//         On("CloseTipsMsg", [this] { Close(); });
//         On("NextTipMsg", [this](const GUIMsg &msg) { CallWapperFunction("ShowTip", msg._int); });
//     }
//     static const FrameClass<TipsFrame> tips(GUIFrameID::TipsFrame); // in the .cpp: see GUIFrameFact.h
class GUIFrame
{
public:
    explicit GUIFrame(int frameId);
    virtual ~GUIFrame();
    GUIFrame(const GUIFrame &) = delete;

    virtual void Active(); // shows the layout; overrides call it first and then fill their view
    virtual void OnActivated() { } // one frame later
    virtual void DeActive(); // hides it and destroys the layout
    virtual void Update() { } // each frame while shown

    // Calls an operation of the layout's root. Loads and shows the layout if need be, without activating the frame.
    void CallWapperFunction(const char *funName, const QVariant &param = {});

    int ID() const { return id; }
    bool IsActive() const { return active; }
    bool IsModal() const { return isModal; }
    bool NeedFadeBeforeActive() const { return bFadeBeforeActive; }
    bool IgnoreUserInput() const { return ignoreUserInput; }
    void SetIgnoreUserInput(bool ignore);
    QQuickItem *Root() const { return root; } // null without a layout or a window

protected:
    virtual void RegisterHandlers() { } // the place for On and OnAlways; runs once
    // The handler runs while this frame is shown. It takes the message or nothing.
    template <class Handler> void On(const char *msg, Handler handler) { listen(msg, wrap(std::move(handler)), true); }
    // The handler runs whether this frame is shown or not.
    template <class Handler> void OnAlways(const char *msg, Handler handler)
    {
        listen(msg, wrap(std::move(handler)), false);
    }
    QQuickItem *TakeRoot(); // the layout, for one that leaves in its own way
    void Close(); // asks the manager to hide this frame
    GUIFrameMgr &Mgr() const { return *mgr; }

    // Set in the constructor.
    bool isModal = false; // keeps taps from the screens below while shown
    bool haveShowAnimation = true; // off where the layout is a Sheet, which springs up by itself
    bool bFadeBeforeActive = false; // the screen darkens first
    bool needHelpBtn = false;
    ENeedResBarType needResBarType = eNotNeed;

    int currentTabIdx = -1; // where the help list opens

private:
    friend class GUIFrameMgr;
    void registerAt(GUIFrameMgr &manager);
    void TestLoad();
    void addResBar();
    void addHelpButton();
    void listenForHelp();
    void showHelpEntry(const UIHelpConfig &entry);
    void listen(const char *msg, GUIMsgMgr::GUIMsgHandler handler, bool onlyWhileActive);
    template <class Handler> static GUIMsgMgr::GUIMsgHandler wrap(Handler handler)
    {
        if constexpr (std::is_invocable_v<Handler, const GUIMsg &>)
            return handler;
        else
            return [handler = std::move(handler)](const GUIMsg &) mutable { handler(); };
    }

    const int id;
    GUIFrameMgr *mgr = nullptr;
    QPointer<QQuickItem> root;
    QPointer<QQuickItem> helpGroup;
    bool active = false;
    bool ignoreUserInput = false;
};
