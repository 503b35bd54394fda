#pragma once
#include <QStringList>
#include <functional>

namespace Sandbox
{
struct Character;
}
struct SkillConfig;

// Courses for people of the town who work for the player: some days away, and back as somebody a little different.
// Each course takes one at a time.
namespace StaffTraining
{
enum Course {
    Study, // one trait, a level up
    Awakening, // for those without a trait
    Kindness,
    Rivalry,
    Success,
    Calm,
    Potential, // one trait more
    MiddleWay, // forgets all traits
    CourseCount,
};

QString NameOf(int course);
std::vector<Sandbox::Character *> Staff(); // who could go
Sandbox::Character *Trainee(int course); // who is away at it

// Why not, in words; empty when nothing stands against it.
QString WhyAway(const Sandbox::Character &one);
QString WhyNot(const Sandbox::Character &one, int course);

const SkillConfig *NextLevel(int trait); // null: the highest is reached
int PriceOf(const SkillConfig &trait);
int DaysOf(const SkillConfig &trait);

// Pays, and sends the person off; `then` follows.
void Begin(int person, int course, std::function<void()> then);
void BeginStudy(int person, int trait, std::function<void()> then);

QStringList Finish(); // what has come of it, for all who are back since
} // namespace StaffTraining
