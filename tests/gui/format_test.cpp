#include "design/configs/PeopleConfigs.h"
#include "gui/Names.h"
#include "gui/UIUtil.h"
#include "shell/App.h"
#include "shell/StringResMgr.h"
#include "support/HeadlessGame.h"
#include "support/Suite.h"

class FormatTest : public QObject
{
    Q_OBJECT
private slots:
    void numbersAsPlayersReadThem()
    {
        HeadlessGame game(HeadlessGame::Bare);
        App::StringResCtrl()->InitStringConfByJson();

        const std::pair<QString, QString> cases[] = {
            {UIUtil::SecToStr(59.9f), "59"},
            {UIUtil::SecToStr(60), "01:00"},
            {UIUtil::SecToStr(3600), "01:00:00"},
            {UIUtil::SecToStr(-1), "NA"},
            {UIUtil::SecToTimeStr(3600), "1小时"},
            {UIUtil::SecToTimeStr(61), "1分钟1秒"},
            {UIUtil::SecToTimeStr(0), ""},
            {UIUtil::GetCashString(9999), "9,999"},
            {UIUtil::GetCashString(-20000), "-20,000"},
            {UIUtil::GetCashString(10000), "1.0万"},
            {UIUtil::GetCashString(12999), "1.2万"},
            {UIUtil::GetBagItemCategoryName(5), "美食"},
            {UIUtil::GetCharmString(55), "整条街的光"},
            {UIUtil::GetCharacterStatusString(4), "坐牢中"},
            {UIUtil::GetCharacterStatusString(6, 3), "培训中，剩余3天"},
            {UIUtil::GetCharacterStatusString(5, 3), "正常"},
            {UIUtil::GetWeatherString(2), "雪"},
            {UIUtil::GetMonthPoem(12), "寒楚十二月，苍鹰八九毛"},
            {UIUtil::GetMonthPoem(13), ""},
            {UIUtil::GetServiceTimeString(9, 14), "9 AM ~ 14 PM"},
            {UIUtil::GetTitleString(2), "manager"},
            {UIUtil::GetAttributeLevelColor(5), "[C52534]"},
            {UIUtil::GetAttributeLevelColor(6), "[3a3a3a]"},
        };
        for (const auto &[result, expected] : cases)
            QCOMPARE(result, expected);
        QCOMPARE(UIUtil::GetCharmLevel(-15), -1);
    }

    void everyKindOfDishHasItsShop()
    {
        HeadlessGame game;
        const std::pair<int, int> shops[] = {{7, 40003}, {12, 40005}, {21, 40004}, {35, 40003}};
        for (const auto &[category, shop] : shops)
            QCOMPARE(UIUtil::GetDishCategoryShopType(category), shop);
    }

    void skillEffectsNameTheirParameters()
    {
        HeadlessGame game(HeadlessGame::Bare);
        App::StringResCtrl()->InitStringConfByJson();
        App::StringResCtrl()->Add("skillDesc_9", {"+{0}, {1}", "+{0}, {1}", "+{0}, {1}"});
        SkillConfig skill;
        skill.type = 9;
        skill.effectParam1 = -0.15f;
        skill.effectParam2 = 3;
        QCOMPARE(UIUtil::GetManageSkillEffect(skill), "+15%, 3 未开放");
    }

    void devicesWithAndWithoutANotch()
    {
        struct Case {
            UIUtil::Device device;
            bool notch;
            bool homeBar;
        };
        const Case cases[] = {{{}, false, false},
                              {{false, "", "", 0.96}, true, false},
                              {{true, "iPhone12,1", "iOS 14.2"}, true, true},
                              {{true, "iPhone9,1", "iOS 10.3"}, false, false}};
        for (const Case &known : cases) {
            UIUtil::device = known.device;
            QCOMPARE(UIUtil::IsIOSBangScreen(), known.notch);
            QCOMPARE(UIUtil::IsIOSHomeBar(), known.homeBar);
        }
        UIUtil::device = {};
    }

    void narrowLettersHaveMoreRoom()
    {
        constexpr int characters = 4;
        for (const char *name : {"Nguyễn", "O’Brien", "Олег", "ｶﾌｪ"})
            QVERIFY2(Names::RoomFor(name, characters) > characters, name);
        for (const char *name : {"小茶馆", "Café 茶", "김밥집", "𠮷野家"})
            QVERIFY2(Names::RoomFor(name, characters) == characters, name);
        for (const char *name : {"", "  ", "\u200b", "\u3164", "\ufe0f", "\u2800 \u00ad"})
            QVERIFY2(Names::IsBlank(name), name);
        for (const char *name : {"满", " O", "🍵"})
            QVERIFY2(!Names::IsBlank(name), name);
        QVERIFY(Names::CanBeDrawn("O’Brien 茶"));
        QVERIFY(!Names::CanBeDrawn("茶\uf8ff")); // no font of ours has this sign
    }

    void forbiddenWordsCountOnlyOnline()
    {
        HeadlessGame game(HeadlessGame::Bare);
        QVERIFY(!UIUtil::IsContainInvalidNames("admin"));
        App::Game()->bOfflineMode = false;
        QVERIFY(!UIUtil::IsContainInvalidNames("小茶馆"));
        QVERIFY(UIUtil::IsContainInvalidNames("系统管理员"));
    }
};
TEST_SUITE(FormatTest)
#include "format_test.moc"
