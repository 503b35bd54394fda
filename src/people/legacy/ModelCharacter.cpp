#include "ModelCharacter.h"
#include "FaceExpressionMgr.h"
#include "engine/scene/Items.h"

void CharacterAnimation::PlayAnimation(int type)
{
    if (type >= AnimType_Mood_Satisfied && type <= AnimType_Mood_Sad)
        mood_status = type + 1;
    else if (type == AnimType_Walk || type == AnimType_Stop)
        walk = type == AnimType_Walk;
    else if (type == AnimType_Sit)
        sit = !sit;
    emit animated();
}

void ModelCharacter::componentComplete()
{
    SceneItem::componentComplete();
    bodyAnim = qobject_cast<CharacterAnimation *>(findItem(this, "body"));
    hairAnim = qobject_cast<CharacterAnimation *>(findItem(this, "hair"));
    faceAnim = qobject_cast<FaceExpressionMgr *>(findItem(bodyAnim, "face"));
}

void ModelCharacter::PlayAnimation(int type)
{
    for (CharacterAnimation *part : {bodyAnim.data(), hairAnim.data()})
        if (part)
            part->PlayAnimation(type);
}

void ModelCharacter::SetFace(int expression)
{
    if (faceAnim)
        faceAnim->PlayExpression(expression);
}

#include "moc_ModelCharacter.cpp"
