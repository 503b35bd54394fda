#include "LookDrawing.h"
#include "engine/files/Resources.h"
#include <QCache>
#include <QMutex>
#include <QPainter>
#include <QPainterPath>

namespace
{
QImage partPicture(const QString &path)
{
    static QMutex mutex;
    static QCache<QString, QImage> cache(24 * 1024); // KB
    {
        const QMutexLocker lock(&mutex);
        if (const QImage *known = cache.object(path))
            return *known;
    }
    QImage picture(Resources::picture(path));
    picture.convertTo(QImage::Format_ARGB32_Premultiplied);
    const QMutexLocker lock(&mutex);
    cache.insert(path, new QImage(picture), picture.sizeInBytes() / 1024);
    return picture;
}
} // namespace

QImage LookDrawing::paint(QSize size) const
{
    QImage image(frame.size().toSize(), QImage::Format_ARGB32_Premultiplied);
    image.fill(Qt::transparent);
    QPainter painter(&image);
    painter.setRenderHint(QPainter::Antialiasing);
    painter.translate(-frame.topLeft());
    for (const Part &part : parts) {
        const QImage picture = partPicture(part.picture);
        painter.drawImage(part.centre - QPointF(picture.width(), picture.height()) / 2, picture);
    }
    if (isMasked) {
        painter.setCompositionMode(QPainter::CompositionMode_SourceIn);
        painter.fillRect(frame, QColor(0x8a, 0x6a, 0x54));
    }
    if (!window.isEmpty()) {
        QPainterPath outside;
        outside.addRect(frame.adjusted(-1, -1, 1, 1));
        outside.addEllipse(window);
        painter.setCompositionMode(QPainter::CompositionMode_Clear);
        painter.fillPath(outside, Qt::black);
    }
    painter.end();
    return size.width() < image.width() ? image.scaled(size, Qt::IgnoreAspectRatio, Qt::SmoothTransformation) : image;
}
