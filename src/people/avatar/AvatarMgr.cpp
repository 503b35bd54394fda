#include "AvatarMgr.h"
#include "engine/scene/Items.h"
#include "engine/scene/SceneHost.h"
#include "engine/scene/Template.h"
#include "shell/Logger.h"

void AvatarMgr::GetCharAvatarScene()
{
    if (!CharAvatarSceneGO)
        CharAvatarSceneGO = Template::instantiate("Prefab/Misc/CharAvatarRender", SceneHost::stage());
    if (CharAvatarSceneGO)
        CharAvatarSceneGO->setVisible(true);
}

QQuickItem *AvatarMgr::CreateCharacterAvatar(int type, QQuickItem *place)
{
    QQuickItem *avatar = Template::instantiate("Prefab/Character2D/lirrowChar", place);
    if (!avatar)
        Logger::LogError("cannot find character prefab for " + QString::number(type));
    return avatar;
}

QQuickItem *AvatarMgr::SetAvartarChar(int type, int idx)
{
    if (type < 1) {
        Logger::LogError("Error! SetAvartarChar but type is " + QString::number(type));
        return nullptr;
    }
    GetCharAvatarScene();
    QQuickItem *place = findItem(CharAvatarSceneGO, "CharPlaceHolder" + QString::number(idx + 1));
    if (idx < 0 || idx >= maxAvatars || !place)
        return nullptr;
    destroyItem(CharAvatarGOs[size_t(idx)]);
    CharAvatarGOs[size_t(idx)] = CreateCharacterAvatar(type, place);
    return CharAvatarGOs[size_t(idx)];
}

void AvatarMgr::ClearAvatars()
{
    for (QPointer<QQuickItem> &avatar : CharAvatarGOs)
        destroyItem(avatar);
    CharAvatarGOs = {};
}
