import QtQuick
import Game

BattleResultFrameWrapper {
    id: view

    // A part of the result: comes with its step.
    component Part: Item {
        id: part
        property int step
        readonly property bool shown: view.currentShowStep >= step
        width: parent.width
        opacity: shown ? 1 : 0
        scale: shown ? 1 : 0.8
        Behavior on opacity { NumberAnimation { duration: Theme.swift } }
        Behavior on scale { NumberAnimation { duration: Theme.calm; easing.type: Easing.OutBack } }
    }

    Rectangle {
        anchors.fill: parent
        gradient: Gradient {
            GradientStop { position: 0; color: Theme.woodDark }
            GradientStop { position: 1; color: Theme.night }
        }
    }
    Sunburst { anchors.horizontalCenter: parent.horizontalCenter; y: 40; width: 1300; height: 1300; opacity: view.congrats ? 0.5 : 0.2 }
    MouseArea { anchors.fill: parent; objectName: "NextStepMsg"; onClicked: GuiMsg.send("NextStepMsg") }

    Column {
        id: content
        x: Theme.margin
        y: 70
        width: parent.width - 2 * x
        spacing: 26

        TitleRibbon { objectName: "lb_caption"; anchors.horizontalCenter: parent.horizontalCenter; text: view.caption }

        Part { // what was earned
            objectName: "step3Group"
            step: 1
            height: 190
            Picture { id: coin; x: parent.width / 2 - money.contentWidth / 2 - width - 10; anchors.verticalCenter: money.verticalCenter; width: 120; height: 120; path: "Atlas/Common/coin" }
            GameText {
                id: money
                objectName: "lb_moneyEarned"
                width: parent.width
                height: 130
                leftPadding: 70
                horizontalAlignment: Text.AlignHCenter
                tagged: view.moneyEarned
                outlined: true
                color: Theme.gold
                font { pixelSize: Theme.textHuge; bold: true }
            }
            Rectangle {
                objectName: "newRecordGroup"
                visible: view.newRecord && !view.counting
                anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom }
                width: record.implicitWidth + 60
                height: 58
                radius: 29
                color: Theme.rose
                GameText { id: record; anchors.centerIn: parent; key: "battleResult_record"; color: Theme.inkOnColor; font.bold: true }
            }
        }
        Part {
            objectName: "step1Group"
            step: 2
            height: figures.height
            ResultFigures { id: figures; width: parent.width; figures: view.figures }
        }
        Part {
            objectName: "step2Group"
            step: 3
            height: 400
            ScrollArea {
                anchors.fill: parent
                Grid {
                    objectName: "dishProficencyGrid"
                    width: parent.width
                    columns: 2
                    spacing: 14
                    Repeater {
                        model: view.dishes
                        DishSoldRow {
                            required property var modelData
                            width: 497
                            sold: modelData
                        }
                    }
                }
            }
        }
        Part {
            objectName: "step4Group"
            step: 4
            height: goals.height
            Column {
                id: goals
                width: parent.width
                spacing: 14
                GameText { objectName: "conditionCaptionLabel"; width: parent.width; horizontalAlignment: Text.AlignHCenter; tagged: view.conditionCaption; outlined: true; font { pixelSize: Theme.textLarge; bold: true } }
                Repeater {
                    model: view.conditionItems
                    LevelConditionRow {
                        required property var modelData
                        width: goals.width
                        goal: modelData
                    }
                }
            }
        }
    }

    Item { // the way home
        objectName: "returnBtnGO"
        visible: view.returnBtn
        anchors { left: parent.left; right: parent.right; bottom: parent.bottom; margins: Theme.margin }
        height: 300
        GameText { objectName: "lb_maid"; width: parent.width; horizontalAlignment: Text.AlignHCenter; wrapMode: Text.Wrap; tagged: view.maid; outlined: true }
        MsgButton { anchors { bottom: parent.bottom; horizontalCenter: parent.horizontalCenter } msg: "BtnReturnFromBattleMsg"; text: view.returnBtnLabel; width: 640; height: 150 }
    }

    ResultOffer {
        objectName: "adv2GetGoalGroup"
        visible: view.adv2GetGoalGroup
        caption: Ui.text("battleResult_offerGoal")
        text: Ui.text("battleResult_offerGoalText")
        picture: "Atlas/Common/star"
        advert: view.adv2GetGoalBtn
        diamonds: true
    }
    ResultOffer {
        objectName: "adv2AddCoinGroup"
        visible: view.adv2AddCoinGroup
        caption: Ui.text("battleResult_offerCoins")
        text: Ui.text("battleResult_offerCoinsText")
        picture: "Atlas/Common/coin"
    }
}
