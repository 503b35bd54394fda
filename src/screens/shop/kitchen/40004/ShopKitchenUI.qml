import Game

KitchenPage {}
