#pragma once
#include <QMap>
#include <QString>

// Hears what the device answers to the login. Calls to the device go to NativeSide; adverts are AdsMgr's.
class JavaBridge
{
public:
    JavaBridge();
    ~JavaBridge();
    JavaBridge(const JavaBridge &) = delete;

private:
    using Values = QMap<QString, QString>;
    static void onEvent(const QString &function, const Values &values);

    int subscription;
};
