// The game's calendar: twelve months of GameConfig::maxDaysPerMonth days, all counted from 1.
#include "Calendar.h"
#include "data/Texts.h"
#include "data/world/SandboxWorld.h"
#include "design/GameConfig.h"

namespace
{
using Sandbox::Date;

QString dateText(const Date &date)
{
    return Sandbox::Written("date_full", date);
}

QString ago(const char *form, int number)
{
    return Texts::Get(form, {QString::number(number)});
}

int weekDayOf(Date date)
{
    return (date.day + GameConfig::maxDaysPerMonth * (date.month + 12 * date.year - 13)) % 7;
}
} // namespace

namespace Sandbox
{
QString Written(const QString &key, const Date &date)
{
    const QString month = QString::number(date.month);
    return Texts::Get(key,
                      {QString::number(date.year), month, QString::number(date.day), Texts::Get("month_" + month)});
}

QString DayKey(const Date &date)
{
    return QString::number(date.year * 10000 + date.month * 100 + date.day);
}

QString WrittenDay(const QString &dayKey)
{
    bool isDay = false;
    const int number = dayKey.toInt(&isDay);
    return isDay ? dateText({number / 10000, number / 100 % 100, number % 100}) : dayKey;
}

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

QString World::GetDateTimeString(Date date)
{
    return dateText(date);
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
    return Written("date_yearMonth", Today());
}

QString World::GetYearString() const
{
    return Written("date_year", Today());
}

QString World::GetMonthDayString() const
{
    return Written("date_monthDay", Today());
}

QString World::GetWeekHolidayString(bool bLastDay) const
{
    const int weekDay = bLastDay ? weekDayOf(LastDate()) : WeekDay();
    return (Texts::Get("week") + Texts::Get("cn_week" + QString::number(weekDay))).trimmed();
}

QString World::GetDayString() const
{
    return Texts::Get("date_withWeek", {GetDateTimeString(), GetWeekHolidayString(false)});
}

QString World::GetDaysBeforeString(Date d) const
{
    const int days = Date::DaysOf2Dates(Today(), d);
    const int months = days / GameConfig::maxDaysPerMonth;
    if (days == 0)
        return Texts::Get("ago_today");
    if (days == 1)
        return Texts::Get("ago_yesterday");
    if (months < 1)
        return ago("ago_days", days);
    return months < 12 ? ago("ago_months", months) : ago("ago_years", months / 12);
}
} // namespace Sandbox
