#include "Game.h"
#include "App.h"
#include "EventMgr.h"
#include "GameStateMgr.h"
#include "LogicSceneMgr.h"

struct Game::Managers {
    ::EventMgr eventMgr;
    ::GameStateMgr gameStMgr;
    ::LogicSceneMgr logicSceneMgr;
};

Game::Game()
    : m(std::make_unique<Managers>())
{
}

Game::~Game() = default;

void Game::Start()
{
    m->logicSceneMgr.Start();
    InitState();
}

void Game::InitState() { }

void Game::Update()
{
    if (GameState *state = m->gameStMgr.ActiveState())
        state->Update();
    m->logicSceneMgr.Update();
    m->eventMgr.Update();
}

void Game::LateUpdate()
{
    m->logicSceneMgr.LateUpdate();
}

void Game::ShutDown()
{
    m->gameStMgr.ShutDown();
    m->logicSceneMgr.ShutDown();
    m->eventMgr.Shutdown();
}

GameStateMgr *Game::GameStateMgr()
{
    return App::Game() ? &App::Game()->m->gameStMgr : nullptr;
}

LogicSceneMgr *Game::LogicSceneMgr()
{
    return App::Game() ? &App::Game()->m->logicSceneMgr : nullptr;
}

EventMgr *Game::EventMgr()
{
    return App::Game() ? &App::Game()->m->eventMgr : nullptr;
}

GUIFrameMgr *Game::GUIFrameMgr()
{
    return nullptr;
}

CubePrefabMgr *Game::CubePrefabMgr()
{
    return nullptr;
}

DataSysMgr *Game::DataMgr()
{
    return nullptr;
}

GameDesignHolder *Game::GDHolder()
{
    return nullptr;
}

NewbieGuideMgr *Game::NewbieGuideMgr()
{
    return nullptr;
}

Sandbox::World *Game::World()
{
    return nullptr;
}

Market *Game::Market()
{
    return nullptr;
}

IAPMgr *Game::PurchaseMgr()
{
    return nullptr;
}

bool Game::IsIAPEnabled()
{
    return App::Game() && App::Game()->bIAPEnabled;
}

bool Game::SkipAdv()
{
    return false;
}

DataSysUser *Game::User()
{
    return nullptr;
}

DataSysShop *Game::ShopData()
{
    return nullptr;
}
