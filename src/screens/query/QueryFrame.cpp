#include "QueryFrame.h"
#include "data/Texts.h"
#include "design/GameConfig.h"
#include "design/GameDesignHolder.h"
#include "gui/UIUtil.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/ids/Services.h"
#include "online/WebRequestMgr.h"
#include "screens/login/LoginState.h"
#include "shell/Game.h"
#include "shell/SysUtil.h"

static const FrameClass<QueryFrame> query(GUIFrameID::QueryFrame);

namespace
{
void upload(const std::vector<int> &answers)
{
    WebRequestMgr::Post(GameConfig::surveyServerURL + "pellorysubmit",
                        {{"list", '[' + SysUtil::IntListToString(answers) + ']'}},
                        [](const WebRequestMgr::Reply &reply) {
                            reply.HasFailed() ? qWarning("the answers did not arrive: %lld", reply.status)
                                              : qInfo("Form upload complete!");
                        });
}
} // namespace

QueryFrame::QueryFrame(int frameId)
    : GUIFrame(frameId)
{
    haveShowAnimation = false;
}

void QueryFrame::RegisterHandlers()
{
    On("BtnNextMsg", [this] { HandleBtnNextMsg(); });
    On("selectAnswer", [this](const GUIMsg &msg) { CallWapperFunction("RefreshAnswer", msg._int); });
    On("BtnTryCloseMsg", [] { Leave("query_quit"); });
    OnTop("BtnCloseMsg", [this] { HandleBtnCloseMsg(); });
}

void QueryFrame::Active()
{
    GUIFrame::Active();
    allQuestions.clear();
    for (const QueryConfig *question : Game::GDHolder()->GetAllQueryQuestions())
        allQuestions.push_back(*question);
    answers.assign(allQuestions.size(), none);
    curQuizId = 0;
    if (allQuestions.empty())
        Leave("query_thanks");
    else
        CallWapperFunction("ShowNextQuestion");
}

void QueryFrame::HandleBtnNextMsg()
{
    if (answers[size_t(curQuizId - 1)] == none)
        UIUtil::ShowToast(Texts::Get("query_choose"));
    else
        CallWapperFunction("ShowNextQuestion");
}

void QueryFrame::HandleBtnCloseMsg()
{
    upload(answers);
    Leave("query_thanks");
}

void QueryFrame::Leave(const char *farewell)
{
    UIUtil::ShowCommonDialog(Texts::Get(farewell), LoginState::Return);
}

void QueryWrapper::ShowNextQuestion()
{
    const auto &all = QueryFrame::allQuestions;
    if (QueryFrame::curQuizId >= int(all.size()))
        return;
    const QueryConfig &next = all[size_t(QueryFrame::curQuizId++)];
    question = Texts::Get(next.quizText);
    answers.clear();
    for (const QString &answer : next.answers)
        answers << Texts::Get(answer);
    chosen = QueryFrame::none;
    counted = QStringLiteral("%1 / %2").arg(QueryFrame::curQuizId).arg(all.size());
    isLast = QueryFrame::curQuizId == int(all.size());
    emit changed();
}

void QueryWrapper::RefreshAnswer(int answerId)
{
    if (answerId < 0 || answerId >= answers.size())
        return;
    chosen = QueryFrame::answers[size_t(QueryFrame::curQuizId - 1)] = answerId;
    emit changed();
}

#include "moc_QueryFrame.cpp"
