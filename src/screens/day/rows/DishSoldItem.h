#pragma once
#include <QColor>
#include <QMetaType>
#include <QString>

struct DishConfig;
namespace Sandbox
{
struct DishLearned;
}

// A dish that was sold in a day, as the result shows it: DishSoldRow { sold: modelData }.
struct DishSoldItem {
    Q_GADGET
    Q_PROPERTY(int dishId MEMBER dishId)
    Q_PROPERTY(QString dishName MEMBER dishName)
    Q_PROPERTY(QString lb_count MEMBER lb_count)
    Q_PROPERTY(int count MEMBER count)
    Q_PROPERTY(QString dishIcon MEMBER dishIcon)
    Q_PROPERTY(QColor bg MEMBER bg) // by its rareness
    Q_PROPERTY(QColor percentFg MEMBER percentFg)
    Q_PROPERTY(int level MEMBER level) // of the player's proficiency
    Q_PROPERTY(bool levelUp MEMBER levelUp)

public:
    void Init(const DishConfig &cfg, int sold, const Sandbox::DishLearned &dishLearnStatus, bool bLevelUp);

    int dishId = 0;
    QString dishName;
    QString lb_count;
    int count = 0;
    QString dishIcon;
    QColor bg;
    QColor percentFg;
    int level = 0;
    bool levelUp = false;
};
