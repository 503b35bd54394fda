#pragma once
#include "day/Settlement.h"
#include "gui/frames/GUIFrame.h"

// What an advert or diamonds can still change of a day that is over. The day's result makes this offer on the way home;
// at home it waits for those who closed the game before they had answered.
class DayOfferFrame : public GUIFrame
{
public:
    explicit DayOfferFrame(int frameId);
    void Active() override;
    static int PriceOfGoal(); // in diamonds

    Settlement rewards; // of that day

protected:
    void RegisterHandlers() override;
    virtual void OnAdvert() { } // it begins now, and may be closed early
    virtual void OnTaken(Settlement::Offer offer, bool isPaid); // or watched an advert for
    virtual void OnDeclined();

private:
    void Take(bool isPaid);
    void AskForDiamonds();
    void PayDiamonds();
};

class DayOfferWrapper : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool goal MEMBER goal NOTIFY changed) // else it is the income
    Q_PROPERTY(int goalPrice READ GoalPrice CONSTANT)
public:
    Q_INVOKABLE void Init();

signals:
    void changed();

private:
    static int GoalPrice() { return DayOfferFrame::PriceOfGoal(); }

    bool goal = false;
};
