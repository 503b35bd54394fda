// gui_tests screens_test [function...]: runs one suite of the room's tests.
#include "Suite.h"
#include <QGuiApplication>
#include <QLoggingCategory>
#include <QtQml/qqmlextensionplugin.h>
#include <cstdio>

Q_IMPORT_QML_PLUGIN(GamePlugin)

int main(int argc, char *argv[])
{
    QGuiApplication app(argc, argv);
    QLoggingCategory::setFilterRules("game.dev.warning=true"); // errors of the game's code
    QStringList arguments = app.arguments();
    const QString name = arguments.size() > 1 ? arguments.takeAt(1) : QString();
    const auto suite = Suites::all().find(name);
    if (suite != Suites::all().end())
        return suite->second(arguments);
    std::puts("Name one of these suites:");
    for (const auto &[each, run] : Suites::all())
        std::printf("  %s\n", qPrintable(each));
    return 2;
}
