#pragma once
#include "data/user/gifts/SlotMachine.h"
#include "gui/frames/GUIFrame.h"

// The slot machine of the town. It is played as the one at the events.
class TigerMachineFrame : public GUIFrame
{
public:
    explicit TigerMachineFrame(int frameId);
    static void Play(SlotMachine::Place place); // asks first; the boss says what came of it
    static void BuyTicket();

protected:
    void RegisterHandlers() override;
};
