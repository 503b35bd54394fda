#pragma once
#include <QString>

struct MainTaskConfig;
struct DailyTaskConfig;

// The ways that the buttons of tasks and jobs show, one after the other: each is begun from another shop, where there
// is one, and ends where the task can be done.
class Ways
{
public:
    bool Begin(); // the next one; false: all were gone
    void Leave() { m_name.clear(); }
    QString Name() const { return m_name; } // of the task; empty: it was left
    QString Spot() const { return m_spot; } // what does it; empty: it is done by now
    QString Fault() const; // of the end of its way

private:
    void Begin(const MainTaskConfig &task);
    void Begin(const DailyTaskConfig &job);

    size_t m_next = 0;
    QString m_name;
    QString m_spot;
    int m_task = 0;
    int m_shop = 0;
};
