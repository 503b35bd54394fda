import Game

DayOfferWrapper {
    id: view

    ResultOffer {
        caption: Ui.text(view.goal ? "battleResult_offerGoal" : "battleResult_offerCoins")
        text: Ui.text(view.goal ? "dayOffer_goal" : "dayOffer_coins")
        picture: view.goal ? "Atlas/Common/star" : "Atlas/Common/coin"
        diamonds: view.goal ? view.goalPrice : 0
    }
}
