import QtQuick
import Game

MainUIFrameWrapper {
    id: view

    z: 5 // below every other screen, also one that was there before

    readonly property int tabsTop: height - 168 - bottomInset

    CafeView { shown: view.openType === 2; home: view }
    MarketView { shown: view.openType === 0; home: view }
    CompanyView { shown: view.openType === 1; home: view }
    PlayerView { shown: view.openType === 3; home: view }
    DecorationView { shown: view.openType === 4; home: view }

    TaskBarView { tasks: view.taskBar; visible: tasks.shown && tasks.task !== "" && !view.cafe.growing; y: view.openType === 2 ? view.tabsTop - 326 : view.tabsTop - height - 14 }

    Rectangle { // the shelf that the tabs stand on
        y: view.tabsTop + 40
        width: parent.width
        height: parent.height - y
        color: Theme.wood
        Rectangle { width: parent.width; height: 10; color: Theme.woodDark; opacity: 0.35 }
    }
    TabStrip {
        id: tabs
        objectName: "tabs"
        large: true
        x: 12
        y: view.tabsTop
        width: parent.width - 2 * x
        current: view.openType
        tabs: view.tabs
        onSelected: index => view.changeType(index)
    }

    Item {
        objectName: "TopArea"
        width: parent.width
        height: 1
    }
    HomeSheets { home: view }
}
