// The game's calendar: twelve months of GameConfig::maxDaysPerMonth days, all counted from 1.
#include "data/world/SandboxWorld.h"
#include "design/GameConfig.h"
#include "shell/StringResMgr.h"

namespace
{
using Sandbox::Date;

QString text(const char *key)
{
    return StringResMgr::GetMutiText(key);
}

QString yearText(Date date)
{
    return text("cn_number") + QString::number(date.year) + text("year");
}

QString monthText(Date date)
{
    return QString::number(date.month) + text("month");
}

QString dayText(Date date)
{
    return QString::number(date.day) + text("day");
}

QString dateText(Date date)
{
    return yearText(date) + monthText(date) + dayText(date);
}

int weekDayOf(Date date)
{
    return (date.day + GameConfig::maxDaysPerMonth * (date.month + 12 * date.year - 13)) % 7;
}
} // namespace

namespace Sandbox
{
int Date::DaysOf2Dates(Date d1, Date d2)
{
    const int months = (d1.year - d2.year) * 12 + d1.month - d2.month;
    return d1.day + months * GameConfig::maxDaysPerMonth - d2.day;
}

Date World::Tomorrow() const
{
    if (day < GameConfig::maxDaysPerMonth)
        return {year, month, day + 1};
    return month < 12 ? Date{year, month + 1, 1} : Date{year + 1, 1, 1};
}

int World::WeekDay() const
{
    return weekDayOf(Today());
}

int World::WeekDayOfNext() const
{
    return weekDayOf(Tomorrow());
}

int World::GetDateTimeNumber() const
{
    return year * 10000 + month * 100 + day;
}

int World::GetCurrentSeason() const
{
    return (month + 2) / 3;
}

QString World::GetDateTimeString() const
{
    return dateText(Today());
}

QString World::GetLastDateTimeString() const
{
    return dateText(LastDate());
}

QString World::GetNextDateTimeString() const
{
    return dateText(Tomorrow());
}

QString World::GetYearMonthString() const
{
    return yearText(Today()) + monthText(Today());
}

QString World::GetYearString() const
{
    return yearText(Today());
}

QString World::GetMonthDayString() const
{
    return monthText(Today()) + dayText(Today());
}

QString World::GetWeekHolidayString(bool bLastDay) const
{
    const int weekDay = bLastDay ? weekDayOf(LastDate()) : WeekDay();
    return text("week") + StringResMgr::GetMutiText("cn_week" + QString::number(weekDay));
}

QString World::GetDaysBeforeString(Date d) const
{
    const int days = Date::DaysOf2Dates(Today(), d);
    const int months = days / GameConfig::maxDaysPerMonth;
    if (days == 0)
        return "今天";
    if (days == 1)
        return "昨天";
    if (months < 1)
        return QString::number(days) + "天前";
    return months < 12 ? QString::number(months) + "月前" : QString::number(months / 12) + "年前";
}
} // namespace Sandbox
