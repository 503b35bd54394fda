#include "content/Rules.h"
#include "support/Suite.h"
#include <QTest>
#include <cstdio>

// The game's content as it is: each row of the test is one rule, its messages name table, row and fault.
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
    QTest::addColumn<Rule>("rule");
    for (const Rule &rule : allRules())
        QTest::newRow(rule.name) << rule;
}

void ContentTest::holds()
{
    QFETCH(Rule, rule);
    Check check(content);
    rule.run(check);
    for (const QString &problem : check.problems)
        std::printf("  %s\n", qPrintable(problem));
    QCOMPARE(check.problems.size(), 0);
}

TEST_SUITE(ContentTest)
#include "content_test.moc"
