#include "data/company_fixture.h"
#include "shell/StringResMgr.h"
#include "support/Suite.h"
#include "support/TestTown.h"
#include <QTest>
#include <set>

using Sandbox::CharacterStatus;
using Sandbox::CityBlock;
using Sandbox::CityBuilding;
using Place = Sandbox::CityBuildingType;

// The plan of the town: streets, buildings and who lives in them.
class TownPlanTest : public QObject
{
    Q_OBJECT

private slots:
    void streetsAndBuildings()
    {
        constexpr int rows = 28, columns = 5;
        CityBlock block;
        block.blockID = 3;
        block.CreateRoads(rows, columns);
        std::map<std::pair<int, int>, int> places;
        for (const CityBuilding &road : block.buildings) {
            QVERIFY(road.isRoad && road.x <= columns && road.y <= rows && road.blockID == 3);
            QCOMPARE(road.IsShifted(), road.y % 2 == 0); // the same grid as that of the buildings
            const int sum = road.y + 2 * road.x + road.iii, difference = road.y - 2 * road.x - road.iii;
            const bool falls = sum % 6 == 3, rises = (difference + 600) % 6 == 1;
            QVERIFY(falls || rises);
            if (road.buildingType == CityBuilding::crossing)
                QVERIFY(falls && rises);
            ++places[{road.x, road.y}];
        }
        const size_t roads = block.buildings.size();
        block.CreateBuildings(rows, columns);
        int order = rows * columns;
        for (size_t i = roads; i < block.buildings.size(); ++i) {
            const CityBuilding &one = block.buildings[i];
            QVERIFY(!places.contains({one.x, one.y}));
            QCOMPARE(one.sortingOrder, order--);
            QCOMPARE(one.IsShifted(), one.y % 2 == 0);
            const bool isEdge = one.x < 1 || one.x > columns - 2 || one.y < 2 || one.y > rows - 3;
            QCOMPARE(one.buildingType <= Place::woods, isEdge);
        }
        QVERIFY(block.buildings.size() - roads > 50);
    }

    void residents()
    {
        Small::Company company;
        TestTown town(company.world, 30, 30);
        CityBlock &block = *company.world.GetCityByID(0)->GetBlockByID(1);
        std::map<int, int> inHouse;
        for (const int id : block.residentList) {
            const int home = company.world.GetCharacterByID(id)->homeLocation.buildingID;
            QVERIFY(home < 0 || block.buildings[size_t(home)].IsHouse());
            ++inHouse[home];
        }
        QVERIFY(inHouse.size() > 3);
        for (const auto &[house, people] : inHouse)
            QVERIFY(house < 0 || people <= 3);

        std::set<int> met;
        for (int i = 0; i < 200; ++i)
            met.insert(block.GetRandomResidentId(company.world));
        QVERIFY(met.size() > 10 && !met.contains(-1));
        for (const int id : block.residentList)
            company.world.GetCharacterByID(id)->specialStatus = CharacterStatus::travel;
        QCOMPARE(block.GetRandomResidentId(company.world), -1);
        QCOMPARE(CityBlock().GetRandomResidentId(company.world), -1);
    }

    void kinds()
    {
        Small::Company company;
        App::StringResCtrl()->InitStringConfByJson();
        QVERIFY(CityBuilding::IsBlockOnlyBuilding(Place::plaza) && !CityBuilding::IsDatingBuilding(Place::plaza));
        QVERIFY(!CityBuilding::IsBlockOnlyBuilding(Place::cafe2) && CityBuilding::IsDatingBuilding(Place::cafe2));
        QVERIFY(CityBuilding::IsCommonBuilding(Place::villa) && !CityBuilding::IsCommonBuilding(Place::mall));
        CityBuilding cafe{.buildingType = Place::cafe1};
        const QString keeper = cafe.GetOwnerType();
        cafe.bIdleForPlayerUse = true;
        QVERIFY(cafe.GetOwnerType() != keeper);
    }
};

TEST_SUITE(TownPlanTest)
#include "town_plan_test.moc"
