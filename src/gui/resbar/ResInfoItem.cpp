#include "ResInfoItem.h"
#include "data/DataSysUser.h"
#include "data/PlayerEvents.h"
#include "design/UIFormat.h"
#include "engine/Listen.h"
#include "shell/Game.h"

ResInfoItem::ResInfoItem(QQuickItem *parent)
    : SceneItem(parent)
{
    listen(this, PlayerEvents::resources, [this] { emit changed(); });
}

QString ResInfoItem::cash()
{
    return Game::User() ? "[i]" + UIUtil::GetCashString(Game::PlayerRecord().myCompany.TotalCash()) + "[-]" : QString();
}

QString ResInfoItem::rep()
{
    return Game::User() ? "[i]" + UIUtil::Grouped(Game::PlayerRecord().mana) + "[-]" : QString();
}

#include "moc_ResInfoItem.cpp"
