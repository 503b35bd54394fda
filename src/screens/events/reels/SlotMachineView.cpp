#include "SlotMachineView.h"
#include "data/PlayerEvents.h"
#include "data/records/PBViewUser.h"
#include "data/user/gifts/SlotMachine.h"
#include "engine/Listen.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/frames/ids/Goods.h"
#include "shell/Game.h"
#include <utility>

SlotMachineView::SlotMachineView(QQuickItem *parent)
    : SceneItem(parent)
    , stake(SlotMachine::stake)
{
}

void SlotMachineView::componentComplete()
{
    SceneItem::componentComplete();
    listen(this, PlayerEvents::news, [this] { Refresh(); });
    Refresh();
}

void SlotMachineView::onUpdate(double)
{
    const bool isOpen = Game::GUIFrameMgr()->IsActive(GUIFrameID::BargainFrame);
    if (std::exchange(isPlayed, isOpen) != isOpen)
        emit changed();
}

void SlotMachineView::Refresh()
{
    const PBViewUser &user = Game::PlayerRecord();
    prizes.clear();
    for (int matches = 1; matches <= 3; ++matches)
        prizes << SlotMachine::PrizeFor(matches, isInTown ? SlotMachine::InTown : SlotMachine::AtEvents);
    tickets = user.tigerMachineTickets;
    won = user.tigerMachineTodayRewards;
    emit changed();
}

#include "moc_SlotMachineView.cpp"
