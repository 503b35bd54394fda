#include "RadialFill.h"
#include "engine/files/Resources.h"
#include <QPainter>
#include <QPixmapCache>

namespace
{
QPixmap load(const QString &path)
{
    QPixmap picture;
    if (!QPixmapCache::find(path, &picture)) {
        picture.load(Resources::picture(path));
        QPixmapCache::insert(path, picture);
    }
    return picture;
}
} // namespace

RadialFill::RadialFill(QQuickItem *parent)
    : QQuickPaintedItem(parent)
{
    connect(this, &RadialFill::changed, this, [this] { update(); });
}

void RadialFill::paint(QPainter *painter)
{
    const QPixmap picture = load(m_path);
    if (picture.isNull() || m_amount <= 0)
        return;
    constexpr int fullCircle = 360 * 16;
    QBrush brush(picture);
    brush.setTransform(QTransform::fromScale(width() / picture.width(), height() / picture.height()));
    painter->setRenderHints(QPainter::Antialiasing | QPainter::SmoothPixmapTransform);
    painter->setPen(Qt::NoPen);
    painter->setBrush(brush);
    painter->drawPie(boundingRect(), fullCircle / 4, -int(m_amount * fullCircle));
}

#include "moc_RadialFill.cpp"
