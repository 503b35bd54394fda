#pragma once
#include "data/user/money/Rewards.h"
#include <array>
#include <vector>

struct ChatQuizConfig;

// Three questions, three answers to each, three contestants; the last of them is the player, the others guess.
class QuizShow
{
public:
    static constexpr int questionCount = 3, contestantCount = 3, player = contestantCount - 1;

    QuizShow();
    const ChatQuizConfig &Question() const { return *questions[size_t(asked)]; }
    void Answer(int answer); // the player's, 1 to 3
    void GoOn() { ++asked; } // to the next question
    bool IsOver() const { return asked >= questionCount; }
    bool IsRight(int contestant) const; // with this question
    int Right(int contestant) const; // with all of them
    int Best() const;

    static bool IsPlayedToday(); // on its day, which is over for the player
    static Rewards::Gift PrizeFor(int right);
    // The day's quiz is over, and the player has won this or nothing: saved together.
    static void End(const Rewards::Gift &won = {});

    std::array<std::vector<int>, contestantCount> answers;

private:
    std::vector<const ChatQuizConfig *> questions;
    int asked = 0;
};
