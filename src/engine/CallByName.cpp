#include "CallByName.h"
#include <QMetaMethod>

bool callByName(QObject *target, const char *name, const QVariant &param)
{
    const int wanted = param.isValid() ? 1 : 0;
    const QMetaObject *meta = target->metaObject();
    for (int i = meta->methodCount() - 1; i >= 0; --i) {
        const QMetaMethod method = meta->method(i);
        if (method.parameterCount() != wanted || method.name() != name)
            continue;
        if (!wanted)
            return method.invoke(target, Qt::DirectConnection);
        QVariant value = param;
        const QMetaType type = method.parameterMetaType(0);
        if (type.id() == QMetaType::QVariant)
            return method.invoke(target, Qt::DirectConnection, Q_ARG(QVariant, value));
        if (value.convert(type))
            return method.invoke(target, Qt::DirectConnection, QGenericArgument(type.name(), value.constData()));
    }
    qWarning("%s has no operation %s", meta->className(), name);
    return false;
}
