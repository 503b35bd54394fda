#include "PBViewEmployee.h"
#include "data/Notices.h"
#include "data/Texts.h"
#include "data/records/PBViewUser.h"
#include "design/GameDesignHolder.h"
#include "shell/Game.h"
#include <algorithm>

namespace
{
// The part of an attribute that the mood adds is cut to whole points.
int withMood(int value, float coef)
{
    return value + int(float(value) * coef);
}
} // namespace

QString PBViewEmployee::DesignedName(int characterId)
{
    const PeopleConfig *person = characterId > 0 ? Game::GDHolder()->GetPeopleConfig(characterId) : nullptr;
    if (!person || person->type == PeopleConfig::townsperson)
        return person ? person->name : QString();
    return Texts::Get("people_" + QString::number(characterId));
}

bool PBViewEmployee::CanWork() const
{
    return !bSuspend && daysLeft2Recover <= 0;
}

bool PBViewEmployee::IsWorking() const
{
    return CanWork() && GetMoodLevel() != refusing;
}

bool PBViewEmployee::StartVocation(int days)
{
    if (!CanWork()) {
        Notices::say(Texts::Get("sys_hint_vocationNotNow"));
        return false;
    }
    daysLeft2Recover = days;
    return true;
}

void PBViewEmployee::ChangeSalary(int delta)
{
    current_salary += delta;
}

void PBViewEmployee::UpgradeSkill(int idx, int newLevel)
{
    skillLevel.at(idx) = newLevel;
}

bool PBViewEmployee::HasMood() const
{
    return !temp && characterId != 0;
}

int PBViewEmployee::GetMoodLevel() const
{
    if (!HasMood())
        return normal;
    return curMood > 45 ? high : curMood > 20 ? normal : curMood > 10 ? bad : refusing;
}

float PBViewEmployee::GetMoodEffectCoef() const
{
    static constexpr float coefs[] = {-1, -0.5f, 0, 1};
    return coefs[GetMoodLevel()];
}

void PBViewEmployee::IncreaseMaxMood(int delta)
{
    maxMood += delta;
}

void PBViewEmployee::ChangeMood(int delta)
{
    if (!HasMood())
        return;
    const int before = GetMoodLevel();
    curMood = std::min(std::max(curMood + delta, 0), maxMood);
    if (GetMoodLevel() > before)
        Game::PlayerRecord().bForceRegenerateInstance = true;
}

int PBViewEmployee::GetRealCharm() const
{
    if (characterId <= 0)
        return Game::PlayerRecord().myRole.charm;
    const PeopleConfig *person = Game::GDHolder()->GetPeopleConfig(characterId);
    return person ? withMood(person->charm, GetMoodEffectCoef()) : 0;
}

int PBViewEmployee::GetRealStrength() const
{
    if (characterId <= 0)
        return Game::PlayerRecord().myRole.strength;
    const PeopleConfig *person = Game::GDHolder()->GetPeopleConfig(characterId);
    return person ? withMood(person->strength, GetMoodEffectCoef()) : 0;
}

int PBViewEmployee::CompareMood(const PBViewEmployee &a, const PBViewEmployee &b)
{
    if (a.characterId == 0 || b.characterId == 0) // the player comes last
        return b.characterId - a.characterId;
    return a.curMood - b.curMood;
}
