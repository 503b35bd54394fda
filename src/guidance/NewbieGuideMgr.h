#pragma once
#include "data/Deeds.h"
#include <QString>

// Leads new players by the hand. There are no guides yet: none ever runs, so every click is free.
class NewbieGuideMgr
{
public:
    NewbieGuideMgr()
    {
        Lessons::wanted = true;
        Lessons::running = Lessons::fromHelp = Lessons::onlyTalk = false;
    }

    bool &bEnable = Lessons::wanted;
    int CurrentNewbieGuideGid = 0;
    int ActiveIndex = -1;

    void Update() { }
    bool IsDoingGuide() const { return Lessons::running; }
    bool IsDongGuideOfExclusiveClick() const { return Lessons::onlyTalk; }
    bool IsDongGuideOfExclusiveDrag() const { return false; }
    bool IsGuideDone(int) const { return false; }

    void ActiveGuides(int) { }
    void Check2ActivateGuide(int, int = -1) { }
    bool CheckNewBieGuide(const QString &) { return false; }
    bool CheckNewbieGuide(const QString &, int) { return false; }
    void NextStep() { }
    void FinishWholeGuides() { }
};
