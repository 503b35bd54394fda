import Game

ShopDay {
    shopType: 40005
}
