#include "QuizContestFrame.h"
#include "data/PlayerEvents.h"
#include "data/Texts.h"
#include "data/records/PBViewUser.h"
#include "data/user/WhoIs.h"
#include "design/GameDesignHolder.h"
#include "engine/Later.h"
#include "gui/UIUtil.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/frames/ids/Common.h"
#include "gui/frames/ids/Events.h"
#include "gui/pieces/BagRows.h"
#include "shell/App.h"
#include "shell/SoundControl.h"

static const FrameClass<QuizContestFrame> quizContest(GUIFrameID::QuizContestFrame);

namespace
{
constexpr int welcome = 9201;
constexpr int guests[] = {18001, 18002};

QString letter(int answer)
{
    return answer > 0 ? QString(QChar('A' + answer - 1)) : QString();
}
} // namespace

QuizContestFrame::QuizContestFrame(int frameId)
    : GUIFrame(frameId)
{
    isModal = true;
    haveShowAnimation = false;
}

QuizContestWrapper *QuizContestFrame::View() const
{
    return qobject_cast<QuizContestWrapper *>(Root());
}

void QuizContestFrame::After(double seconds, Then then)
{
    Later::call(Root(), seconds, std::move(then));
}

void QuizContestFrame::RegisterHandlers()
{
    On("ChatAnswerMsg", [this](const GUIMsg &msg) { Answer(msg._int); });
    On("ExitMsg", [this] {
        if (isEnded)
            return Quit();
        UIUtil::ShowCommonDialog(
            Texts::Get("contest_quitAsk"), [this] { Quit(); }, [] {});
    });
}

void QuizContestFrame::Active()
{
    GUIFrame::Active();
    quiz.emplace();
    isAsked = isEnded = false;
    App::SndMgr()->PlayBkMusic("snd_bgm_battle1");
}

void QuizContestFrame::OnActivated()
{
    Tell(welcome, GameIds::foodAssociation, [this] { ShowContestant(0); });
}

void QuizContestFrame::DeActive()
{
    GUIFrame::DeActive();
    App::SndMgr()->PlayBkMusic("snd_bgm_1");
}

void QuizContestFrame::ShowContestant(int number)
{
    if (number == QuizShow::contestantCount)
        return ShowQuestion();
    Tell(Texts::Get("dlg_quiz_peopleNumber", {QString::number(number + 1)}), GameIds::foodAssociation, [this, number] {
        const PeopleConfig *person = WhoIs(number == QuizShow::player ? GameIds::myself : guests[number]);
        if (View() && person) {
            QuizContestant &contestant = View()->people[size_t(number)];
            contestant.person = PersonLook::Of(*person);
            contestant.name = person->Name();
            contestant.score = Texts::Get("contest_points", {"0"});
            contestant.isShown = true;
            emit View()->changed();
        }
        ShowContestant(number + 1);
    });
}

void QuizContestFrame::ShowQuestion()
{
    const int number = int(quiz->answers[QuizShow::player].size()) + 1;
    Tell(Texts::Get("dlg_quiz_quizNumber", {QString::number(number)}), GameIds::foodAssociation, [this] {
        isAsked = true;
        if (!View())
            return;
        const ChatQuizConfig &question = quiz->Question();
        View()->question = question.QuizText();
        View()->answers = {question.Answer1(), question.Answer2(), question.Answer3()};
        View()->correct = View()->chosen = 0;
        for (QuizContestant &contestant : View()->people)
            contestant.answer = contestant.mark = QString();
        emit View()->changed();
    });
}

void QuizContestFrame::Answer(int answer)
{
    if (!std::exchange(isAsked, false))
        return;
    quiz->Answer(answer);
    if (View()) {
        for (size_t i = 0; i < View()->people.size(); ++i)
            View()->people[i].answer = letter(quiz->answers[i].back());
        View()->chosen = answer;
        emit View()->changed();
    }
    After(1, [this] {
        Tell(Texts::Get("dlg_quiz_correntAnswer") + letter(quiz->Question().GetCorrectAnswer()),
             GameIds::foodAssociation, [this] { ShowResult(); });
    });
}

void QuizContestFrame::ShowResult()
{
    if (View()) {
        View()->correct = quiz->Question().GetCorrectAnswer();
        for (int i = 0; i < QuizShow::contestantCount; ++i) {
            QuizContestant &contestant = View()->people[size_t(i)];
            contestant.mark = quiz->IsRight(i) ? "√" : "X";
            contestant.score = Texts::Get("contest_points", {QString::number(10 * quiz->Right(i))});
        }
        emit View()->changed();
    }
    App::SndMgr()->Play(quiz->IsRight(QuizShow::player) ? "snd_goal_completed" : "snd_error");
    After(1.5, [this] {
        quiz->GoOn();
        if (!quiz->IsOver())
            return ShowQuestion();
        const int best = quiz->Best();
        Tell(Texts::Get("dlg_quiz_result" + QString::number(best + 1)), GameIds::foodAssociation, [this, best] {
            if (best == 0)
                return ShowEnd();
            Tell(Texts::Get("dlg_quiz_givePrize"), GameIds::foodAssociation, [this] { ShowPrizes(); });
        });
    });
}

void QuizContestFrame::ShowPrizes()
{
    const int right = quiz->Right(QuizShow::player);
    const Rewards::Gift mine = QuizShow::PrizeFor(right);
    if (View()) {
        for (int i = 0; i < QuizShow::contestantCount; ++i)
            View()->people[size_t(i)].prize =
                BagRows::Reward(i == QuizShow::player ? mine : QuizShow::PrizeFor(quiz->Right(i)));
        View()->question.clear();
        emit View()->changed();
    }
    isEnded = true;
    QuizShow::End(mine);
    After(1.5, [this, right] {
        Tell(Texts::Get("qc_dlg_" + QString::number(right + 1)), GameIds::myself, [this] { ShowEnd(); });
    });
}

void QuizContestFrame::ShowEnd()
{
    if (!std::exchange(isEnded, true))
        QuizShow::End();
    Tell(Texts::Get("dlg_quiz_bye"), GameIds::foodAssociation, [this] { Quit(); });
}

void QuizContestFrame::Quit()
{
    Close();
    PlayerEvents::news();
    PlayerEvents::newDay(); // removes the poster of a finished quiz
    if (!Mgr().IsActive(GUIFrameID::EventEntranceFrame) && !Mgr().IsActive(GUIFrameID::MainUIFrame))
        Mgr().Active(GUIFrameID::MainUIFrame);
}

QVariantList QuizContestWrapper::Contestants() const
{
    QVariantList list;
    for (const QuizContestant &contestant : people)
        list << QVariant::fromValue(contestant);
    return list;
}

#include "moc_QuizContestFrame.cpp"
