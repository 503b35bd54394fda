#include "Ui.h"
#include "data/Texts.h"
#include "design/UIFormat.h"
#include "engine/Markup.h"
#include "engine/device/Pointer.h"
#include "engine/scene/SpriteProvider.h"
#include "gui/Taps.h"
#include "shell/App.h"
#include "shell/SoundControl.h"

namespace
{
// A Text looks for a link under each touch. If there is none, it rejects the touch, even one that its Press has
// accepted, and the item beneath gets it. This filter hides the touch from the Text, so that the Press keeps it.
class TextTouch : public QObject
{
    bool eventFilter(QObject *, QEvent *event) override
    {
        const bool isTouch = event->type() == QEvent::MouseButtonPress;
        if (isTouch)
            event->ignore();
        return isTouch;
    }
};
} // namespace

Ui *Ui::create(QQmlEngine *, QJSEngine *)
{
    static Ui instance;
    QJSEngine::setObjectOwnership(&instance, QJSEngine::CppOwnership);
    return &instance;
}

QString Ui::text(const QString &key, const QStringList &values) const
{
    return Texts::Get(key, values);
}

QString Ui::grouped(int number) const
{
    return UIUtil::Grouped(number);
}

QString Ui::markup(const QString &text) const
{
    return ::markup(text);
}

QUrl Ui::picture(const QString &path, const QColor &tint) const
{
    return path.isEmpty() ? QUrl() : QUrl(SpriteProvider::url(path, tint));
}

void Ui::reportTap(const QString &object) const
{
    Taps::happened(object);
}

void Ui::keepTouch(QQuickItem *text) const
{
    static TextTouch touch;
    text->installEventFilter(&touch);
}

void Ui::holdList() const
{
    if (QQuickItem *list = Pointer::caughtList())
        list->grabMouse();
}

void Ui::playSound(const QString &name) const
{
    if (SoundControl *sounds = App::SndMgr())
        sounds->Play(name);
}

#include "moc_Ui.cpp"
