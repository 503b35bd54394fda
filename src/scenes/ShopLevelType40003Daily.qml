import Game

ShopDay {
    shopType: 40003
}
