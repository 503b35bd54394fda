#pragma once

struct PBViewShop;

// The browser of the player's shops: what other screens ask of it.
class ShopBrowserFrame
{
public:
    enum Page { storagePage = 2, operationPage = 3 };
    inline static int startPageIndex = 0; // the page to open with
    inline static PBViewShop *currentSelectedShop = nullptr;
};
