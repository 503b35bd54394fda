#pragma once
#include "ShopInfoPage.h"
#include "ShopStaffPage.h"
#include "screens/shop/storeroom/StoragePage.h"
#include <QQuickItem>

// What the pages of a shop show. All but the menu are objects of their own. A page is filled when it is opened.
class ShopBrowserWrapper : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int page MEMBER page NOTIFY pageChanged)
    Q_PROPERTY(QString shopName MEMBER shopName NOTIFY pageChanged)
    Q_PROPERTY(int newDishes MEMBER newDishes NOTIFY menuChanged)
    Q_PROPERTY(ShopInfoPage *info MEMBER info CONSTANT)
    Q_PROPERTY(StoragePage *storage MEMBER storage CONSTANT)
    Q_PROPERTY(ShopStaffPage *staff MEMBER staff CONSTANT)
    // Menu
    Q_PROPERTY(QVariantList menu MEMBER menu NOTIFY menuChanged) // RowGroup of PriceRow
    Q_PROPERTY(QVariantList topDishes MEMBER topDishes NOTIFY menuChanged) // ItemRow
    Q_PROPERTY(bool showsAll MEMBER showsAll NOTIFY menuChanged) // true: all dishes that such a shop could sell
    Q_PROPERTY(bool canPause MEMBER canPause NOTIFY menuChanged) // only where the player works; staff sell every dish
    Q_PROPERTY(bool hasPaused MEMBER hasPaused NOTIFY menuChanged)
    Q_PROPERTY(int sold MEMBER sold NOTIFY menuChanged)
public:
    explicit ShopBrowserWrapper(QQuickItem *parent = nullptr);

    Q_INVOKABLE void ChangePage(int newPage);
    Q_INVOKABLE void RefreshShopDetail();
    Q_INVOKABLE void InitPriceList();
    Q_INVOKABLE void SwitchMenu();
    Q_INVOKABLE void RefreshStorage() { storage->Refresh(); }
    Q_INVOKABLE void SelectStorage(int shelf) { storage->Select(shelf); }
    Q_INVOKABLE void ShowUnlockEffect(int shelf);
    Q_INVOKABLE void RefreshEmployees() { staff->Refresh(); }
    Q_INVOKABLE void ShowChooseEmployee() { staff->RefreshChooser(); }

signals:
    void pageChanged();
    void menuChanged();
    void unlocked(int shelf);

private:
    void RefreshPage();

    int page = 0;
    QString shopName;
    int newDishes = 0;
    ShopInfoPage *const info;
    StoragePage *const storage;
    ShopStaffPage *const staff;
    QVariantList menu;
    QVariantList topDishes;
    bool showsAll = false;
    bool canPause = true;
    bool hasPaused = false;
    int sold = 0;
};
