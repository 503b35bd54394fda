import QtQuick
import Game

// The player's own person.
PageSheet {
    id: page

    readonly property PlayerPage player: home.player

    caption: "mf_tab4"

    component Value: Card {
        id: box
        property string icon
        property string key
        property string value
        width: (parent.width - 3 * Theme.gap) / 4
        height: 230
        Column {
            anchors.centerIn: parent
            Picture { path: box.icon; width: 90; height: 90; anchors.horizontalCenter: parent.horizontalCenter }
            GameText { text: box.value; anchors.horizontalCenter: parent.horizontalCenter; font { pixelSize: Theme.textTitle; bold: true } }
            GameText { tagged: Ui.text(box.key).trim(); width: box.width - 20; horizontalAlignment: Text.AlignHCenter; fontSizeMode: Text.HorizontalFit; anchors.horizontalCenter: parent.horizontalCenter; color: Theme.inkSoft; font.pixelSize: Theme.textSmall }
        }
    }

    Rectangle { // in the limelight
        width: parent.width
        height: Math.max(620, page.sheetHeight - 450)
        radius: Theme.radius
        clip: true
        gradient: Gradient {
            GradientStop { position: 0; color: "#bfe7f7" }
            GradientStop { position: 1; color: "#fff3d6" }
        }
        Picture {
            anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 60 }
            width: 900
            height: 900
            path: "Sprites/vfx/glow"
        }
        Rectangle { // a spot to stand on
            anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 24 }
            width: 460
            height: 80
            radius: 40
            color: Qt.alpha(Theme.wood, 0.25)
        }
        RoleImage {
            objectName: "playerImg"
            anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 56 }
            height: parent.height - 100
            width: height * 0.69
            person: page.player.person
            emotion: page.player.mood
            transformOrigin: Item.Bottom
            Breathing on scale { running: page.shown }
            Press { msg: "PlayerRoleDetailMsg" }
        }
    }
    GameText { objectName: "lb_playerName"; text: page.player.playerName; anchors.horizontalCenter: parent.horizontalCenter; font { pixelSize: Theme.textTitle; bold: true } }
    Row {
        anchors.horizontalCenter: parent.horizontalCenter
        spacing: 16
        Picture { path: page.player.favouriteFoodPicture; width: 72; height: 72; anchors.verticalCenter: parent.verticalCenter }
        GameText { objectName: "lb_favorite_food"; tagged: page.player.favouriteFood; anchors.verticalCenter: parent.verticalCenter }
    }
    Row {
        width: parent.width
        spacing: Theme.gap
        Value { icon: "Atlas/Common/heart"; key: "mf_charm"; value: page.player.charm }
        Value { icon: "Atlas/Common/icon_item_yoga"; key: "mf_strength"; value: page.player.strength }
        Value { icon: "Atlas/Common/icon_dish"; key: "player_cookScore"; value: page.player.cookScore }
        Value {
            objectName: "ViewFoodExpMsg"
            icon: "Atlas/Common/icon_travel"
            key: "mf_p4_foodExp"
            value: page.player.foodExp
            Picture { visible: page.home.closed.includes(parent.objectName); x: parent.width - width + 8; y: -14; width: 54; height: 54; path: "Atlas/Common/icon_lock" }
            MsgPress { msg: "ViewFoodExpMsg" }
        }
    }
    GameText { visible: text !== ""; text: page.player.training; horizontalAlignment: Text.AlignHCenter; width: parent.width }
}
