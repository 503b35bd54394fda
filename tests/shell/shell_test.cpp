#include "support/HeadlessGame.h"
#include <QtTest>

class ShellTest : public QObject
{
    Q_OBJECT
private slots:
    void starts()
    {
        HeadlessGame game(HeadlessGame::Bare);
        game.run(1);
    }
};
QTEST_MAIN(ShellTest)
#include "shell_test.moc"
