#include "Tween.h"
#include "Pose.h"
#include <QRectF>

namespace
{
std::vector<Tween *> &allTweens()
{
    static std::vector<Tween *> tweens;
    return tweens;
}

QVector4D toVector(const QVariant &value)
{
    switch (value.typeId()) {
    case QMetaType::QPointF:
    case QMetaType::QPoint: {
        const QPointF point = value.toPointF();
        return QVector4D(QVector2D(point));
    }
    case QMetaType::QVector2D:
        return QVector4D(value.value<QVector2D>());
    case QMetaType::QVector3D:
        return QVector4D(value.value<QVector3D>());
    case QMetaType::QVector4D:
        return value.value<QVector4D>();
    case QMetaType::QRectF:
    case QMetaType::QRect: {
        const QRectF rect = value.toRectF();
        return QVector4D(rect.x(), rect.y(), rect.width(), rect.height());
    }
    default: {
        const float number = value.toFloat();
        return QVector4D(number, number, number, number);
    }
    }
}

QVariant currentValue(QQuickItem *item, Tween::Kind kind)
{
    switch (kind) {
    case Tween::Position:
        return item->position();
    case Tween::Scale:
        return item->scale();
    case Tween::Alpha:
        return item->opacity();
    case Tween::Value:
        break;
    }
    return 0.0;
}

void show(QQuickItem *item, Tween::Kind kind, const QVector4D &value)
{
    switch (kind) {
    case Tween::Position:
        item->setPosition(value.toPointF());
        break;
    case Tween::Scale:
        Pose::setScale(item, value.x(), value.y());
        break;
    case Tween::Alpha:
        item->setOpacity(value.x());
        break;
    case Tween::Value:
        break;
    }
}
} // namespace

QPointF Tween::pointOn(const QList<QPointF> &path, double progress)
{
    double length = 0;
    for (int i = 1; i < path.size(); ++i)
        length += QLineF(path[i - 1], path[i]).length();
    double left = length * progress;
    for (int i = 1; i < path.size(); ++i) {
        const QLineF piece(path[i - 1], path[i]);
        if (left < piece.length())
            return piece.pointAt(qMax(0., left / piece.length()));
        left -= piece.length();
    }
    return path.last();
}

Tween::Tween(QObject *parent)
    : QObject(parent)
{
    allTweens().push_back(this);
}

Tween::~Tween()
{
    std::replace(allTweens().begin(), allTweens().end(), this, static_cast<Tween *>(nullptr));
}

Tween &Tween::on(QQuickItem *item, Kind kind)
{
    for (Tween *tween : allTweens())
        if (tween && tween->kind == kind && tween->item() == item)
            return *tween;
    auto *made = new Tween(item);
    made->kind = kind;
    return *made;
}

Tween &Tween::run(QQuickItem *item, Kind kind, const QVariant &from, const QVariant &to, double duration, QPointF key,
                  std::function<void()> whenFinished)
{
    Tween &tween = on(item, kind);
    tween.forgetCallbacks();
    tween.from = from;
    tween.to = to;
    tween.duration = duration;
    tween.keys.clear();
    if (!key.isNull())
        tween.keys.append(key);
    tween.restart();
    if (whenFinished)
        tween.whenFinished(item, std::move(whenFinished));
    return tween;
}

Tween &Tween::moveTo(QQuickItem *item, Kind kind, const QVariant &to, double duration)
{
    Tween &tween = on(item, kind);
    tween.from = currentValue(item, kind);
    tween.to = to;
    tween.duration = duration;
    tween.restart();
    if (duration <= 0) {
        tween.apply(1);
        tween.stop();
    }
    return tween;
}

void Tween::update(double seconds)
{
    // Callbacks may make and delete tweens, so the list is walked by index; new ones start in the next frame.
    const size_t count = allTweens().size();
    for (size_t i = 0; i < count; ++i)
        if (Tween *tween = allTweens()[i]; tween && tween->m_playing)
            tween->advance(seconds);
    std::erase(allTweens(), nullptr);
}

void Tween::play(bool forward)
{
    m_forward = forward;
    m_playing = true;
}

void Tween::reset()
{
    m_progress = 0;
    m_waited = 0;
    apply(0);
}

void Tween::restart()
{
    reset();
    play();
}

void Tween::stop()
{
    m_playing = false;
}

void Tween::apply(double progress)
{
    const double way = curve(progress);
    const QVector4D start = toVector(from);
    const QVector4D value = start + (toVector(to) - start) * float(way);
    if (QQuickItem *shown = item())
        show(shown, kind, value);
    if (step)
        step(value);
}

void Tween::whenFinished(QObject *receiver, std::function<void()> callback)
{
    m_callbacks.push_back({++m_lastCallback, receiver, std::move(callback)});
}

void Tween::forgetCallbacks()
{
    m_callbacks.clear();
}

QQuickItem *Tween::item() const
{
    return m_target ? m_target.data() : qobject_cast<QQuickItem *>(parent());
}

void Tween::setTarget(QQuickItem *target)
{
    m_target = target;
}

double Tween::curve(double progress) const
{
    QPointF before(0, 0);
    for (const QPointF &key : keys) {
        if (progress < key.x())
            return before.y()
                + (key.y() - before.y()) * ease.valueForProgress((progress - before.x()) / (key.x() - before.x()));
        before = key;
    }
    if (before.x() >= 1)
        return before.y();
    return before.y() + (1 - before.y()) * ease.valueForProgress((progress - before.x()) / (1 - before.x()));
}

void Tween::advance(double seconds)
{
    if (m_waited < delay) {
        m_waited += seconds;
        if (m_waited < delay)
            return;
        seconds = m_waited - delay;
    }
    const double part = duration > 0 ? seconds / duration : 1;
    m_progress += m_forward ? part : -part;
    const bool over = m_forward ? m_progress >= 1 : m_progress <= 0;
    m_progress = qBound(0., m_progress, 1.);
    const QPointer<Tween> self = this;
    apply(m_progress);
    if (self && over)
        finish();
}

void Tween::finish()
{
    m_playing = false;
    const QPointer<Tween> self = this;
    const std::vector<Callback> now = m_callbacks;
    for (const Callback &callback : now) {
        const bool known =
            std::any_of(m_callbacks.begin(), m_callbacks.end(), [&](const Callback &c) { return c.id == callback.id; });
        if (known && callback.receiver)
            callback.call();
        if (!self)
            return;
    }
    emit finished();
}

#include "moc_Tween.cpp"
