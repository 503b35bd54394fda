#pragma once
class GameStateMgr;

namespace GameStateFactory
{
void Build(GameStateMgr &mgr); // registers every state of the game
}
