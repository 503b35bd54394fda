import QtQuick
import Game

// The gallery's page of all shops, dishes and ingredients.
Rectangle {
    width: 1080
    height: 1920
    color: Theme.paper

    WholeTables { id: tables }
    Row {
        x: 40
        y: 30
        spacing: 20
        DishCard { entry: tables.card(52001); width: 490 }
        SkillChip { anchors.verticalCenter: parent.verticalCenter; entry: tables.chip(52001) }
    }
    ItemList {
        anchors { fill: parent; margins: 30; topMargin: 190 }
        columns: 4
        groups: [{ title: "dishes " + tables.dishes.length, rows: tables.dishes }, { title: "ingredients " + tables.ingredients.length, rows: tables.ingredients }]
        row: ItemTile {}
        header: Column {
            width: parent ? parent.width - 14 : 0 // as the rows
            spacing: 14
            Repeater { model: tables.shops; ShopRow { required property var modelData; entry: modelData; width: parent.width } }
        }
    }
}
