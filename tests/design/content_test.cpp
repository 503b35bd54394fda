#include "content/KitchenRules.h"
#include "early_links.h"
#include <QTest>

// The tables against each other. Each row of the test is one rule; its messages name table, row and fault.
class ContentTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase();
    void holds_data();
    void holds();

private:
    Content content;
};

void ContentTest::initTestCase()
{
    try {
        content = Content::Load();
    } catch (const DesignError &error) {
        QFAIL(error.what());
    }
}

void ContentTest::holds_data()
{
    QTest::addColumn<void *>("rule");
    for (const Rule &rule : KitchenRules::all)
        QTest::newRow(rule.name) << reinterpret_cast<void *>(rule.run);
}

void ContentTest::holds()
{
    QFETCH(void *, rule);
    Check check(content);
    reinterpret_cast<void (*)(Check &)>(rule)(check);
    QVERIFY2(check.problems.isEmpty(), qPrintable('\n' + check.problems.join('\n')));
}

QTEST_GUILESS_MAIN(ContentTest)
#include "content_test.moc"
