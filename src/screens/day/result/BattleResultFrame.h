#pragma once
#include "day/Settlement.h"
#include "gui/frames/GUIFrame.h"

// The result of a business day: shows it step by step, makes one offer, and leads home.
class BattleResultFrame : public GUIFrame
{
public:
    explicit BattleResultFrame(int frameId);
    void Active() override;

    Settlement rewards; // of the day on the screen

protected:
    void RegisterHandlers() override;

private:
    void HandlerBtnReturnMsg();
    bool MakeOffer(); // true: the player has to answer first
    void Adv2GetGoalConfirm();
    void CloseOffer();
    void DoAdv2GetGoalOk();
    void Mana2GetGoalConfirm();
    void OnConfirmBuyPoint();
    void OnUseManaDone4BuyPoint();
    void SwitchToBuildMode();

    bool bAdv2GetGoalHandled = false; // the offer was answered
    bool bAdv2GetCoin = false; // it is the doubled income, not the missed goal
    bool bReturning = false;
};
