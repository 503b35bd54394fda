// Steps that live from day to day at home, and find their way there.
#include "Owner.h"
#include "Screen.h"
#include "Script.h"
#include "data/world/SandboxWorld.h"
#include "engine/device/TimeSource.h"
#include "shell/Game.h"
#include "support/DailyRound.h"
#include <QDir>
#include <QFile>

Script::Answer Script::days(const Step &step)
{
    constexpr double look = 0.7;
    constexpr int looksAtHome = 5; // news may be on its way
    if (isTouching())
        return {Answer::Acting, {}};
    if (m_owner && DailyRound::IsCooking())
        m_owner->LookAtGoal();
    const QString pace = step.words.value(2, "0.5");
    if (pace == "touch" && DailyRound::IsCooking())
        return serve();
    if (!m_round)
        m_round = std::make_shared<DailyRound>(pace.toFloat());
    m_round->Update(float(TimeSource::delta()));
    if (m_time - m_touched < look)
        return {Answer::Acting, {}};
    m_touched = m_time;
    const QString button = m_round->Next([this](const char *name) { return aim(name).state == Answer::Finished; });
    m_calm = button == "StartRunShopMsg" ? m_calm + 1 : 0;
    if (m_calm > 0 && m_calm < looksAtHome)
        return {Answer::Acting, {}};
    if (m_calm > 0 && step.words[0] == "live" && beginErrand())
        return {Answer::Acting, {}};
    if (button == "StartRunShopMsg" && std::exchange(m_today, Game::World()->Today()) != Game::World()->Today()
        && m_mornings++ == step.words[1].toInt()) {
        m_round.reset();
        m_today = {};
        m_mornings = 0;
        return {};
    }
    if (!button.isEmpty()) {
        m_from = m_aim;
        touch();
    }
    if (!button.isEmpty() || DailyRound::IsCooking() || (step.words[0] == "live" && tapAnyCloser()))
        m_waited = 0;
    return {Answer::Missing, "there is no way on"};
}

bool Script::beginErrand()
{
    if (!m_owner)
        m_owner = std::make_shared<Owner>();
    QList<Step> errand = stepsOf(m_owner->NextErrand());
    if (errand.isEmpty())
        note(m_owner->Diary());
    for (Step &step : errand)
        step.isErrand = true;
    for (qsizetype i = errand.size(); i > 0; --i)
        m_steps.insert(m_at, errand[i - 1]);
    m_calm = 0;
    beginStep();
    return !errand.isEmpty();
}

void Script::giveUpErrand(const QString &why)
{
    note("given up: " + m_steps[m_at].text + ": " + why);
    if (m_options.shots != ".")
        shot({0, {}, {"shot", QString("given-up-%1").arg(m_mornings)}});
    while (m_steps[m_at].isErrand)
        ++m_at;
    beginStep();
}

void Script::note(const QString &line) const
{
    if (m_options.shots == ".") // nobody asked for pictures
        return;
    QDir().mkpath(m_options.shots);
    QFile diary(QDir(m_options.shots).filePath("diary.txt"));
    if (diary.open(QIODevice::Append))
        diary.write(line.toUtf8() + '\n');
}

// Whatever somebody who is lost taps to get away.
bool Script::tapAnyCloser()
{
    for (const QString &name : Screen::names())
        if ((name.contains("close", Qt::CaseInsensitive) || name.contains("cancel", Qt::CaseInsensitive)
             || name == "mf_tab3")
            && aim(name).state == Answer::Finished) {
            m_from = m_aim;
            touch();
            return true;
        }
    return false;
}

Script::Answer Script::perhaps(const Step &step)
{
    constexpr double look = 0.6;
    const bool isThere = m_acted > 0 || aim(step.rest(1)).state == Answer::Finished;
    if (!isThere)
        return {m_waited > look ? Answer::Finished : Answer::Acting, {}};
    return tap(step);
}

Script::Answer Script::calm(const Step &)
{
    constexpr double look = 1.2;
    if (isTouching())
        return {Answer::Acting, {}};
    for (const char *notice : {"EvtSpeedUpDialogMsg", "BtnCloseMsg"})
        if (aim(notice).state == Answer::Finished) {
            m_from = m_aim;
            touch();
            return {Answer::Acting, {}};
        }
    const bool isQuiet = !find("UnlockNotification(Clone)"); // which can't be closed at once
    return {isQuiet && m_time - std::max(m_touched, m_begun) > look ? Answer::Finished : Answer::Acting, {}};
}

Script::Answer Script::seek(const Step &step)
{
    constexpr double rest = 0.8; // for the list to come back from its end
    if (isTouching() || m_time - m_touched < rest)
        return {Answer::Acting, {}};
    const QString name = step.rest(1);
    const Answer found = aim(name);
    const QQuickItem *item = find(name);
    if (item && item->boundingRect().isEmpty())
        return found;
    const qsizetype number = name.lastIndexOf('_') + 1;
    for (int before = name.mid(number).toInt() - 1; !item && before >= 0; --before) // a long list makes its rows late
        item = find(name.left(number) + QString::number(before));
    const QQuickItem *list = item;
    while (list && !list->inherits("QQuickFlickable"))
        list = list->parentItem();
    if (list && list->property("moving").toBool()) // a touch would only stop it
        return {Answer::Acting, {}};
    if (found.state == Answer::Finished || !list)
        return found;
    const QPointF middle = list->mapRectToScene(list->boundingRect()).center();
    const QPointF way = middle - item->mapRectToScene(item->boundingRect()).center();
    const auto reach = [](double distance, double length) { return std::clamp(distance, -length * 0.4, length * 0.4); };
    const bool isSideways = list->property("contentWidth").toDouble() > list->width() + 1;
    m_from = middle;
    m_aim =
        middle + (isSideways ? QPointF(reach(way.x(), list->width()), 0) : QPointF(0, reach(way.y(), list->height())));
    m_isSwiping = true;
    touch();
    return {Answer::Missing, found.what};
}
