#pragma once
#include "engine/scene/SceneItem.h"
#include <functional>

struct PBViewShop;

// Counts what is new of one kind; RedDot is its look. It is there only while there is something new.
class RedDotItem : public SceneItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(DataType dataSrc MEMBER dataSrc)
    Q_PROPERTY(QString text READ Text NOTIFY counted)
public:
    enum DataType {
        CustomerMsg,
        PhoneMsg,
        NewDish,
        Achieve1,
        Achieve2,
        Achieve3,
        NewDishLearned,
        AchieveAll,
        QuizContestOpen,
        Mail,
        News,
        MailAndNews,
        BagItem,
        NewDishAndNewBagItem,
        NewFood,
        SignIn,
    };
    Q_ENUM(DataType)

    using SceneItem::SceneItem;
    Q_INVOKABLE void RefreshNumber();
    Q_INVOKABLE void OnRead();

    // Told by the screens that know: the shop browser's choice (null: none) and the news not yet read.
    inline static std::function<PBViewShop *()> selectedShop;
    inline static std::function<int()> unreadNews;

signals:
    void counted();

protected:
    void onStart() override { RefreshNumber(); }

private:
    QString Text() const;

    DataType dataSrc = CustomerMsg;
    int number = 0;
};
