#pragma once
#include <QMap>
#include <QString>
#include <set>

// What a sensible owner sees to at home before the shop opens: one errand after another, each as steps of a walk.
class Owner
{
public:
    QString NextErrand(); // empty: nothing is left for today

    void LookAtGoal(); // while the shop is open

    QString Diary(); // a line of figures, and what is new since the last one

private:
    static std::set<QString> Possessions(); // and what the town offers

    std::set<QString> m_had;
    std::set<QString> m_tried; // today
    QMap<int, QString> m_goals; // of the last days, and how far one came
    int m_day = 0;
};
