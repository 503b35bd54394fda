#pragma once
#include "HiringFrame.h"

// The talent book: everybody who can ever work for the player, by stars. Opened at one of its four pages.
class PeopleDBFrame : public HiringFrame
{
public:
    explicit PeopleDBFrame(int frameId);

    void Active() override;

protected:
    void RegisterHandlers() override;

private:
    void UseContractMsg(int person);
};

class PeopleDBWrapper : public HiringWrapper
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QVariantList tabs MEMBER tabs NOTIFY changed)
    Q_PROPERTY(int tab MEMBER tab NOTIFY changed)
    Q_PROPERTY(QVariantList people MEMBER people NOTIFY changed) // PersonRow
    Q_PROPERTY(QString contracts MEMBER contracts NOTIFY changed)
    Q_PROPERTY(QVariant person READ Person NOTIFY changed) // HireRow of the person whose page is open; or nothing
public:
    using HiringWrapper::HiringWrapper;
    Q_INVOKABLE void OnSelectedStar(int star);
    Q_INVOKABLE void ShowPeole2Hire(int person);
    void Refresh() override;

private:
    QVariant Person() const;

    QVariantList tabs;
    int tab = 0;
    QVariantList people;
    QString contracts;
    int selected = 0;
};
