import QtQuick
import Game

// Who shall take the free place?
ChooserSheet {
    required property ShopStaffPage staff

    caption: Ui.text("shop_chooseStaff")
    closeMsg: "CancelChooseEmployeeMsg"
    tint: Theme.secondary
    listName: "allEmployeeGrid"
    columns: 2
    items: staff.people
    tile: PersonCard { msg: "SelectEmployeeMsg" }
    empty: Ui.text("shop_noStaff")
    hint: staff.aboutChosen
    hintHeight: 130
    takeMsg: "DecideAssignEmployeeMsg"
    takeable: staff.chosen >= 0
}
