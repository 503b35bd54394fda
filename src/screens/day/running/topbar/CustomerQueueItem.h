#pragma once
#include <QQuickItem>

// The badge of a queue: how many wait, and the face of the next one.
class CustomerQueueItem : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString text MEMBER m_text NOTIFY refreshed)
    Q_PROPERTY(int count MEMBER m_count NOTIFY refreshed)
    Q_PROPERTY(int firstCustomer MEMBER m_firstCustomer NOTIFY refreshed) // a person of the design tables; -1: nobody

public:
    using QQuickItem::QQuickItem;
    void RefreshUI(int count, int firstCustomerID);

signals:
    void refreshed();

private:
    QString m_text;
    int m_count = 0;
    int m_firstCustomer = -1;
};
