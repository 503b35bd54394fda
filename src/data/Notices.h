#pragma once
#include <QString>
#include <functional>

// What the rules have to say to the player. They don't know how it is shown: gui fills in the speaker at start, and
// without one nothing is said.
namespace Notices
{
using Then = std::function<void()>;

// A question finds no ear while another one is open: nothing that is already done may hang on its answer.
struct Question {
    QString text; // all texts in the player's language
    Then yes;
    Then no; // with neither this nor a label for it there is one button
    QString yesLabel;
    QString noLabel;
    QString title;
    int coins = 0; // what a yes costs, shown beside it
    int diamonds = 0;
    QString secondLabel; // another way to say yes
    Then second;
};

class Speaker
{
public:
    virtual ~Speaker() = default;
    virtual void say(const QString &text) = 0;
    virtual void cheer(const QString &text) = 0;
    virtual void announce(const QString &text) = 0;
    virtual void ask(Question question) = 0;
    virtual void tell(int script, int person, Then then) = 0;
    virtual void open(int screen) = 0;
    virtual void close(int screen) = 0;
};
inline Speaker *speaker = nullptr;

// A short remark; replaces the one before.
inline void say(const QString &text)
{
    if (speaker)
        speaker->say(text);
}
// Something was reached; waits for the one before.
inline void cheer(const QString &text)
{
    if (speaker)
        speaker->cheer(text);
}
// A line of news across the screen; waits for the one before.
inline void announce(const QString &text)
{
    if (speaker)
        speaker->announce(text);
}
inline void ask(Question question)
{
    if (speaker)
        speaker->ask(std::move(question));
}
inline void ask(const QString &text, Then yes, Then no)
{
    Question question{.text = text, .yes = std::move(yes), .no = std::move(no)};
    if (!question.no)
        question.no = [] { };
    ask(std::move(question));
}
// Has one button; `then` runs when it was pressed.
inline void inform(const QString &text, Then then = {})
{
    ask({.text = text, .yes = std::move(then)});
}
// Somebody of the story speaks.
inline void tell(int script, int person, Then then)
{
    if (speaker)
        speaker->tell(script, person, std::move(then));
}
// Screens by their number (gui/frames/GUIFrameID.h names them).
inline void open(int screen)
{
    if (speaker)
        speaker->open(screen);
}
inline void close(int screen)
{
    if (speaker)
        speaker->close(screen);
}
} // namespace Notices
