#include "LookPicture.h"
#include "engine/Resources.h"
#include "engine/SpriteProvider.h"
#include "people/BodyParts.h"
#include "shell/Logger.h"
#include <QCache>
#include <QPainter>
#include <QPainterPath>
#include <QQuickWindow>
#include <QSGImageNode>

namespace
{
constexpr double canvasHeight = 1000;
constexpr double pixelsPerShift = 100;

QImage partPicture(const QString &path)
{
    static QCache<QString, QImage> cache(24 * 1024); // KB
    if (const QImage *known = cache.object(path))
        return *known;
    auto picture = std::make_unique<QImage>(Resources::picture(path));
    picture->convertTo(QImage::Format_ARGB32_Premultiplied);
    const QImage result = *picture;
    cache.insert(path, picture.release(), result.sizeInBytes() / 1024);
    return result;
}
} // namespace

LookPicture::LookPicture(QQuickItem *parent)
    : SceneItem(parent)
{
    setFlag(ItemHasContents);
    connect(this, &LookPicture::framingChanged, this, &LookPicture::redraw);
}

QStringList LookPicture::pictures() const
{
    if (!m_whole.isEmpty())
        return {m_whole};
    QStringList all;
    for (const Drawn &layer : m_layers)
        if (!layer.picture.isEmpty())
            all << layer.picture;
    return all;
}

void LookPicture::drawLook(const rolePartsNew::BodyPartParam &look, bool male)
{
    using namespace rolePartsNew;
    m_whole.clear();
    drawPart(Clothes, EBodyPart::body, look.body, male);
    drawPart(Face, EBodyPart::head, look.face, male);
    drawPart(Hair, EBodyPart::hair, look.hair, male);
    drawPart(Eyes, EBodyPart::eye, look.eye, male, look.eyeOffsetY);
    drawPart(Eyebrows, EBodyPart::eyebow, look.eyeBow, male, look.eyebowOffsetY);
    drawPart(Mouth, EBodyPart::mouth, look.mouth, male, look.mouthOffsetY);
    drawPart(Glasses, EBodyPart::glass, look.glass, male);
    drawPart(Hat, EBodyPart::hat, look.hat, male);
    drawPart(Earrings, EBodyPart::earing, look.earing, male);
    m_hasLook = true;
    redraw();
}

void LookPicture::drawPart(Layer layer, int part, int index, bool male, double shift)
{
    m_layers[layer] = {};
    if (layer == Hair)
        m_layers[RearHair] = {};
    const rolePartsNew::rolePartInfo *variant = rolePartsNew::GetResInfo(part, index, male);
    if (!variant) {
        const QString &name = rolePartsNew::PartsDB(male)[part].name;
        Logger::LogError(QStringLiteral("cannot find resInfo for %1 with index %2").arg(name).arg(index));
        return;
    }
    place(layer, variant->resName, QPointF(variant->offsetX, variant->offsetY - shift * pixelsPerShift));
    if (layer == Hair)
        place(RearHair, variant->resName2, QPointF(variant->offsetX2, variant->offsetY2));
    if (layer == Clothes)
        m_bodyWidth = SpriteProvider::size(variant->resName).width() + 2 * variant->offsetX;
}

void LookPicture::place(Layer layer, const QString &picture, QPointF corner)
{
    if (picture.isEmpty())
        return;
    const QSizeF size = SpriteProvider::size(picture);
    if (size.isEmpty())
        Logger::LogError("cannot load texture for " + picture);
    else
        m_layers[layer] = {picture, picture, corner + QPointF(size.width(), size.height()) / 2};
}

void LookPicture::drawWhole(const QString &picture)
{
    m_whole = picture;
    redraw();
}

void LookPicture::drawEmotion(int emotion)
{
    constexpr int bored = 1; // shows in the eyebrows alone
    drawExpression(Eyebrows, emotion);
    drawExpression(Eyes, emotion == bored ? 0 : emotion);
    drawExpression(Mouth, emotion == bored ? 0 : emotion);
    redraw();
}

void LookPicture::drawExpression(Layer layer, int emotion)
{
    static const char *const endings[] = {"", "_emo1", "_emo1", "_emo1", "_emo2"};
    Drawn &drawn = m_layers[layer];
    if (drawn.base.isEmpty())
        return Logger::LogError("无法更新表情");
    if (emotion < 0 || emotion >= int(std::size(endings)))
        return Logger::LogError("不支持的表情:" + QString::number(emotion));
    const QString picture = drawn.base + endings[emotion];
    if (SpriteProvider::size(picture).isEmpty())
        Logger::LogError("cannot load sprite for " + picture);
    else
        drawn.picture = picture;
}

void LookPicture::setMirrored(bool mirrored)
{
    m_isMirrored = mirrored;
    update();
}

void LookPicture::redraw()
{
    m_isStale = true;
    update();
}

void LookPicture::geometryChange(const QRectF &now, const QRectF &before)
{
    SceneItem::geometryChange(now, before);
    if (now.size() != before.size())
        redraw();
}

QRectF LookPicture::frame() const
{
    constexpr double bust = 570;
    const double width = m_whole.isEmpty() ? m_bodyWidth : SpriteProvider::size(m_whole).width();
    return m_framing == Figure ? QRectF(0, 0, width, canvasHeight) : QRectF((width - bust) / 2, 95, bust, bust);
}

QImage LookPicture::compose(QSize size) const
{
    const QRectF part = frame();
    QImage image(part.size().toSize(), QImage::Format_ARGB32_Premultiplied);
    image.fill(Qt::transparent);
    QPainter painter(&image);
    painter.setRenderHint(QPainter::Antialiasing);
    painter.translate(-part.topLeft());
    if (m_whole.isEmpty()) {
        for (const Drawn &layer : m_layers)
            if (!layer.picture.isEmpty()) {
                const QImage picture = partPicture(layer.picture);
                painter.drawImage(layer.centre - QPointF(picture.width(), picture.height()) / 2, picture);
            }
    } else {
        painter.drawImage(0, 0, partPicture(m_whole));
    }
    if (m_framing == Portrait) {
        QPainterPath outside;
        outside.addRect(part.adjusted(-1, -1, 1, 1));
        outside.addEllipse(part);
        painter.setCompositionMode(QPainter::CompositionMode_Clear);
        painter.fillPath(outside, Qt::black);
    }
    painter.end();
    return size.width() < image.width() ? image.scaled(size, Qt::IgnoreAspectRatio, Qt::SmoothTransformation) : image;
}

QSGNode *LookPicture::updatePaintNode(QSGNode *old, UpdatePaintNodeData *)
{
    if (size().isEmpty() || frame().isEmpty()) {
        delete old;
        m_isStale = true;
        return nullptr;
    }
    auto *node = static_cast<QSGImageNode *>(old);
    if (!node) {
        node = window()->createImageNode();
        node->setOwnsTexture(true);
        node->setFiltering(QSGTexture::Linear);
        node->setMipmapFiltering(QSGTexture::Linear);
        m_isStale = true;
    }
    if (std::exchange(m_isStale, false)) {
        const QSizeF box = frame().size().scaled(size(), Qt::KeepAspectRatio);
        const QImage image = compose((box * window()->effectiveDevicePixelRatio()).toSize());
        node->setTexture(window()->createTextureFromImage(image, QQuickWindow::TextureHasMipmaps));
        node->setRect(QRectF(QPointF((width() - box.width()) / 2, height() - box.height()), box));
    }
    node->setTextureCoordinatesTransform(m_isMirrored ? QSGImageNode::MirrorHorizontally : QSGImageNode::NoTransform);
    return node;
}
