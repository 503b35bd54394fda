import QtQuick
import Game

// The dish or appliance that a card is for.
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
