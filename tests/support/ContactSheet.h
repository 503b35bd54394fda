#pragma once
#include <QImage>
#include <QPainter>

// Pictures side by side, each under its name; every 24 make a file FOLDER/sheet_NAME_1.png, 2 and so on.
class ContactSheet
{
public:
    ContactSheet(QString folder, QString name)
        : folder(std::move(folder))
        , name(std::move(name))
    {
    }
    ~ContactSheet() { write(); }

    void add(const QString &caption, const QImage &picture)
    {
        constexpr int columns = 8, rows = 3, width = 360, gap = 12, line = 34;
        const int height = width * picture.height() / picture.width();
        if (page.isNull()) {
            page = QImage(gap + columns * (width + gap), gap + rows * (height + line + gap), QImage::Format_RGB32);
            page.fill(0x403a36);
        }
        const QPoint at(gap + count % columns * (width + gap), gap + count / columns * (height + line + gap));
        QPainter painter(&page);
        painter.setPen(Qt::white);
        painter.drawText(QRect(at, QSize(width, line)), Qt::AlignVCenter, caption);
        painter.drawImage(at + QPoint(0, line),
                          picture.scaled(width, height, Qt::IgnoreAspectRatio, Qt::SmoothTransformation));
        painter.end();
        if (++count == columns * rows)
            write();
    }

private:
    void write()
    {
        if (count > 0)
            page.save(QStringLiteral("%1/sheet_%2_%3.png").arg(folder, name).arg(++pages));
        page = {};
        count = 0;
    }

    QString folder;
    QString name;
    QImage page;
    int count = 0;
    int pages = 0;
};
