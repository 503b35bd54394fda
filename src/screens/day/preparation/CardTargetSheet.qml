import QtQuick
import Game

// Asks which dish or appliance an item card is for.
ChooserSheet {
    required property InstanceDetailWrapper view

    listName: "cardTargetGrid"
    caption: view.cardTargetCaption
    tint: Theme.secondary
    closeMsg: "CancelCardTargetMsg"
    items: view.cardTargets
    tileMsg: "ClickCardItemMsg"
    marked: view.markedTarget
    takeMsg: "ChooseCardTargetMsg"
}
