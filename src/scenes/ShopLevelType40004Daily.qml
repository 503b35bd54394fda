import Game

ShopDay {
    shopType: 40004
}
