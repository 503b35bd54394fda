#include "kitchen_fixture.h"
#include "support/Suite.h"
#include <QTest>

// Every dish of the game, made by taps and drops from the raw ingredients to a served customer.
class DishesTest : public QObject
{
    Q_OBJECT

private slots:
    void fromStartToServing_data()
    {
        QTest::addColumn<int>("shopType");
        QTest::newRow("tea shop") << int(teaShop);
        QTest::newRow("bakery") << int(bakery);
        QTest::newRow("grill") << int(grillShop);
    }

    void fromStartToServing()
    {
        QFETCH(int, shopType);
        ServingDay game(shopType);
        game.open();
        const std::vector<const DishConfig *> menu = game.day().dishesOnMenu;
        QVERIFY(menu.size() >= 20);
        for (const DishConfig *dish : menu)
            for (const bool viaCounter : {false, true})
                for (int sauce = 0; sauce <= dish->acceptSauce; ++sauce)
                    QVERIFY2(isServed(game, *dish, sauce, viaCounter), qPrintable(dish->name));
    }

private:
    static bool isServed(ServingDay &game, const DishConfig &dish, int sauce, bool viaCounter)
    {
        game.day().DoClear();
        game.shop->ingredients.clear();
        for (const int ingredient : Game::GDHolder()->GetDishIngredients(dish.id, true))
            if (!game.shop->HasIngredient(ingredient))
                game.stock(ingredient);
        if (sauce)
            game.stock(34031);
        game.open();
        const auto customer = game.guest(dish.id, sauce);
        SimpleCook cook(game.kitchen());
        for (float time = 0; time < 60 && customer->dishesGot.empty(); time += 0.5f) {
            if (!viaCounter || !cook.PutOnCounter(dish, sauce))
                if (!cook.CookNext(dish, sauce) && (!viaCounter || game.kitchen().FindDish(dish.id)))
                    cook.Serve(*customer, dish, sauce);
            game.seconds(0.5f);
        }
        return customer->dishesGot.size() == 1 && customer->dishesGot[0]->config == &dish
            && customer->dishesGot[0]->sauce == sauce && game.counts().GetDishesBurned() == 0;
    }
};

TEST_SUITE(DishesTest)
#include "dishes_test.moc"
