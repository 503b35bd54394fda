#include "content/ItemRules.h"
#include "content/ProgressRules.h"
#include "content/ShopRules.h"
#include "content/StoryRules.h"
#include "content/TextRules.h"
#include "content/WritingRules.h"
#include <QTest>
#include <cstdio>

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
    for (const auto &rules : {WritingRules::all, KitchenRules::all, ShopRules::all, PeopleRules::all, ItemRules::all,
                              StoryRules::all, ProgressRules::all, TextRules::all})
        for (const Rule &rule : rules)
            QTest::newRow(rule.name) << reinterpret_cast<void *>(rule.run);
}

void ContentTest::holds()
{
    QFETCH(void *, rule);
    Check check(content);
    reinterpret_cast<void (*)(Check &)>(rule)(check);
    for (const QString &problem : check.problems)
        std::printf("  %s\n", qPrintable(problem));
    QCOMPARE(check.problems.size(), 0);
}

QTEST_GUILESS_MAIN(ContentTest)
#include "content_test.moc"
