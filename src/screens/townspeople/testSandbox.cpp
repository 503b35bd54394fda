#include "testSandbox.h"
#include "CommandRows.h"
#include "data/Texts.h"
#include "data/world/SandboxWorld.h"
#include "data/world/town/Town.h"
#include "engine/Random.h"
#include "shell/Clock.h"
#include "shell/Game.h"

using Sandbox::Character;

void testSandbox::onStart()
{
    Random::seed(int(Clock::Now().ticks));
    Game::SetWorld(std::make_unique<Sandbox::World>());
    Game::World()->Create();
    if (settle)
        settle(*Game::World());
    if (const Sandbox::City *town = Game::World()->GetCityByID(0)) {
        city = town->cityName;
        for (const auto &block : town->blockList)
            blocks << block->blockName;
    }
    emit changed();
}

void testSandbox::ShowBlock(int index)
{
    residents = Game::World()->GetCityByID(0)->blockList.at(size_t(index))->residentList;
    people.clear();
    for (const int id : residents)
        if (const Character *one = Game::World()->GetCharacterByID(id))
            people << one->GetFullName() + ' ' + one->GetGenderString() + ' '
                    + Texts::Get("person_age", {QString::number(one->bornAge)});
    emit changed();
}

void testSandbox::ShowCharacter(int index)
{
    const Character *one = Game::World()->GetCharacterByID(residents.at(size_t(index)));
    if (!one)
        return;
    words = {one->GetMarrageString(), one->GetLookingString() + ' ' + one->GetCharmString(),
             one->GetDispositionString() + ' ' + one->GetGoodnessString()};
    if (const Character *spouse = one->Spouse())
        words << Texts::Get(one->gender == 1 ? "person_husband" : "person_wife", {spouse->GetFullName()});
    needs = {RowGroup{Texts::Get("social_dating"), CommandRows::PlacesForDate(*one)},
             RowGroup{Texts::Get("social_teach"), CommandRows::DishesToTeach(*one)}};
    for (const auto &[id, relation] : one->relations)
        if (const Character *other = Game::World()->GetCharacterByID(id)) {
            needs << RowGroup{other->GetFullName(), CommandRows::WishesFor(*one, *other)};
            break;
        }
    emit changed();
}

#include "moc_testSandbox.cpp"
