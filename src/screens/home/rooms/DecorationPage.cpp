#include "DecorationPage.h"
#include "RoomDecoMgr.h"
#include "data/DataSysUser.h"
#include "data/Texts.h"
#include "data/company/rooms/Rooms.h"
#include "design/GameDesignHolder.h"
#include "design/UIFormat.h"
#include "shell/Game.h"
#include <cmath>

QString DecorationPage::EffectOf(int room)
{
    const DataSysUser &data = *Game::User();
    const PBViewUser &user = *data.viewUser;
    if (room == Rooms::Workroom)
        return Texts::Get("mf_p5_workroom_limit", {QString::number(data.GetMaxOfflineFoodExp())});
    if (room == Rooms::Kitchen)
        return Texts::Get("mf_p5_kitchen_limit", {QString::number(data.GetMaxOfflineProficency())});
    return Texts::Get("mf_p5_recovery", {QString::number(std::round(user.steminaRecoveryPerHour * 10) / 10.0)}) + '\n'
        + Texts::Get("mf_p5_energyLimit") + QString::number(user.additionalMaxStemina);
}

void DecorationPage::Refresh()
{
    const DataSysUser &data = *Game::User();
    const DecoConfig *next = Rooms::NextPiece();
    room = data.viewUser->currentRoomIdx;
    rooms.clear();
    for (int i = 0; i < Rooms::Count; ++i)
        rooms << QVariantMap{{"name", UIUtil::GetRoomName(i)},
                             {"icon", RoomDecoMgr::PictureOf(i, 0)},
                             {"share", Rooms::DecoPercent(i)},
                             {"open", data.IsRoomUnlocked(i)}};
    percent = QString::number(std::round(Rooms::DecoPercent(room) * 1000) / 10) + '%';
    effect = EffectOf(room);
    nextRoom = next ? next->room : -1;
    nextPicture = next ? RoomDecoMgr::PictureOf(next->room, next->goIndex) : QString();
    cost = next ? next->cost : 0;
    emit changed();
    kitchen.RefreshKitchenWorking();
}

void DecorationPage::ShowBuyDecoBtn(bool bShow)
{
    buying = bShow;
    emit buyingChanged();
}

void DecorationPage::clickDecoEffect()
{
    help = !help;
    emit helpChanged();
}

void DecorationPage::Update()
{
    const QString &now = Game::User()->SteminaRecoverString();
    if (std::exchange(steminaRecoveryTime, now) != now)
        emit staminaChanged();
    kitchen.UpdateProgress();
}

#include "moc_DecorationPage.cpp"
