#include "GuiMsg.h"
#include "GUIFrameMgr.h"
#include "shell/Game.h"

GuiMsg *GuiMsg::create(QQmlEngine *, QJSEngine *)
{
    static GuiMsg instance;
    QJSEngine::setObjectOwnership(&instance, QJSEngine::CppOwnership);
    return &instance;
}

void GuiMsg::send(const QString &name, const QVariant &value, int index, bool on) const
{
    if (!Game::GUIFrameMgr())
        return;
    GUIMsg msg(name);
    msg._index = index;
    msg._bool = on;
    const int kind = value.typeId();
    if (kind == QMetaType::Bool) {
        msg._bool = value.toBool();
    } else if (kind == QMetaType::QString) {
        msg._string = value.toString();
    } else {
        msg._int = value.toInt();
        msg._long = value.toLongLong();
        msg._float = value.toFloat();
    }
    Game::GUIFrameMgr()->GUIMsgMgr().SendMsg(std::move(msg));
}

#include "moc_GuiMsg.cpp"
