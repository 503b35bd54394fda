#pragma once
#include "Character.h"
#include "City.h"

// What the town's people are to each other.
namespace Sandbox
{
struct RelationType {
    enum { enemy, dislike, stranger, acquaintance, friend_, lover, marrage, relative };
};
struct RelationValueForType {
    enum {
        valueForEnemy = 25,
        valueForDislike = 50,
        valueForStanger = 75,
        valueForAcquaintance = 100,
        valueForFriend = 200,
        valueForLover = 350,
        valueForMarrage = 450,
    };
};

struct Relation {
    qint16 c1ID = 0;
    qint16 c2ID = 0;
    qint16 relationship = 0; // from Character::min_relation to max_relation
    quint8 relationType = 0;
    quint8 relationTypeBeforeEnemy = 0;
};
} // namespace Sandbox
