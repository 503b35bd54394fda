#include "RoomDecoMgr.h"
#include "data/company/Rooms.h"
#include "engine/Later.h"
#include "screens/home/MainUIFrameWrapper.h"
#include "shell/App.h"
#include "shell/SoundControl.h"

RoomDecoMgr::RoomDecoMgr(QQuickItem *parent)
    : SceneItem(parent)
{
    get = this;
}

RoomDecoMgr::~RoomDecoMgr()
{
    if (get == this)
        get = nullptr;
}

void RoomDecoMgr::SwitchRoom(int roomIdx)
{
    room = roomIdx;
    owned = Rooms::PiecesOwned(room);
    emit changed();
}

void RoomDecoMgr::ShowNewDeco()
{
    constexpr double wayAndRest = 1.5;
    const auto look = [this](int piece) {
        lookedAt = piece;
        emit lookedAtChanged();
        if (MainUIFrameWrapper *home = MainUIFrameWrapper::Shown())
            home->Decoration()->ShowBuyDecoBtn(piece < 0);
    };
    SwitchRoom(room);
    look(owned - 1);
    App::SndMgr()->Play("snd_upgrade");
    Later::call(this, wayAndRest, [look] { look(-1); });
}
