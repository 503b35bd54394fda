#pragma once
#include <vector>

struct PBViewEmployee;
struct PBViewShop;
struct PeopleConfig;
struct SkillConfig;

// What the people in a shop's staff slots can do.
namespace StaffSkills
{
const PeopleConfig *person(const PBViewEmployee &employee); // null, with a log line, when the design has none
std::vector<const SkillConfig *> of(const PBViewEmployee &employee);
// Of all who work today; one entry for each person and skill.
std::vector<const SkillConfig *> atWork(const PBViewShop &shop);
std::vector<const SkillConfig *> atWork(const PBViewShop &shop, int effectType);
std::vector<const SkillConfig *> ofAvailable(const PBViewShop &shop); // with those whose mood keeps them from it
bool counts(const SkillConfig &skill, const PBViewShop &shop); // half of them need a day that the player runs
int sum(const PBViewShop &shop, int effectType); // of the first parameters, each a whole number
} // namespace StaffSkills
