#include "AvatarMgr.h"
#include "design/configs/PeopleConfigs.h"
#include "engine/scene/Items.h"
#include "engine/scene/SceneHost.h"
#include "engine/scene/Template.h"
#include "gui/DebugAction.h"
#include "roleImageNew.h"
#include "shell/Logger.h"

static const DebugAction speaker{"People",
                                 "Speaker",
                                 [](const QString &typed) {
                                     const QStringList words = typed.split(' ');
                                     AvatarMgr::SetAvartarChar(words.value(0).toInt(), 0, words.value(1).toInt(),
                                                               words.value(2, "-1").toInt());
                                 },
                                 {.typed = "11001 4 0"}}; // id, expression, feedback
static const DebugAction silence{"People", "Silence", [](const QString &) { AvatarMgr::ClearAvatars(); }};

void AvatarMgr::GetCharAvatarScene()
{
    if (!CharAvatarSceneGO)
        CharAvatarSceneGO = Template::instantiate("Prefab/Misc/CharAvatarRender", SceneHost::stage());
    if (CharAvatarSceneGO)
        CharAvatarSceneGO->setVisible(true);
}

QQuickItem *AvatarMgr::CreateCharacterAvatar(int type, QQuickItem *place)
{
    QQuickItem *avatar = Template::instantiate("Prefab/Character2D/lirrowChar", place, {{"peopleId", type}});
    if (!avatar)
        Logger::LogError("cannot find character prefab for " + QString::number(type));
    return avatar;
}

QQuickItem *AvatarMgr::SetAvartarChar(int type, int idx, int expression, int feedback)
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
    QQuickItem *avatar = CreateCharacterAvatar(type, place);
    CharAvatarGOs[size_t(idx)] = avatar;
    if (avatar) {
        avatar->setProperty("emotion", expression);
        avatar->setProperty("feedback", feedback);
    }
    return avatar;
}

QQuickItem *AvatarMgr::CreateCharacter(const PeopleConfig &person, QQuickItem *parent)
{
    QQuickItem *figure = Template::instantiate("Prefab/Character2D/" + person.modelName, parent);
    if (auto *role = qobject_cast<roleImageNew *>(findItem(figure, "role")))
        role->SetBodyParts(person.bodyParam, person.gender);
    return figure;
}

void AvatarMgr::ClearAvatars()
{
    for (QPointer<QQuickItem> &avatar : CharAvatarGOs)
        destroyItem(avatar);
    CharAvatarGOs = {};
}
