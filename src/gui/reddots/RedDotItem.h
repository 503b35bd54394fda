#pragma once
#include "engine/scene/SceneItem.h"
#include <functional>

// Counts what is new of one kind; RedDot is its look. It is there only while there is something new, and counts again
// by itself when the player's data says so (PlayerEvents). What a kind counts is said by RedDotSource.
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

signals:
    void counted();

protected:
    void onStart() override;

private:
    QString Text() const;

    DataType dataSrc = CustomerMsg;
    int number = 0;
};

// Beside the feature that knows, one constant:
//     static const RedDotSource bag(RedDotItem::BagItem, [] { return int(...); }, [] { /* it was looked at */ });
struct RedDotSource {
    using Count = std::function<int()>; // asked only while there is a player
    using Read = std::function<void()>;
    RedDotSource(RedDotItem::DataType kind, Count count, Read read = {});
    static int count(RedDotItem::DataType kind); // 0 when nobody knows
};
