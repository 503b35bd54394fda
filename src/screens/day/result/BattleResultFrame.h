#pragma once
#include "DayOfferFrame.h"

// The result of a business day: shows it step by step, makes one offer, and leads home.
class BattleResultFrame : public DayOfferFrame
{
public:
    using DayOfferFrame::DayOfferFrame;
    void Active() override;

protected:
    void RegisterHandlers() override;

private:
    void OnAdvert() override { CallWapperFunction("HideOffer"); }
    void OnTaken(Settlement::Offer offer, bool isPaid) override;
    void OnDeclined() override;
    void HandlerBtnReturnMsg();
    bool MakeOffer(); // true: the player has to answer first
    void SwitchToBuildMode();

    bool bReturning = false;
};
