#pragma once
#include <QQuickPaintedItem>

// Draws a sector of a picture, clockwise from the top.
class RadialFill : public QQuickPaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString path MEMBER m_path NOTIFY changed)
    Q_PROPERTY(qreal amount MEMBER m_amount NOTIFY changed) // 0..1

public:
    explicit RadialFill(QQuickItem *parent = nullptr);
    void paint(QPainter *painter) override;

signals:
    void changed();

private:
    QString m_path;
    qreal m_amount = 0;
};
