import QtQuick
import Game

// Surname and given name, two characters each.
Item {
    id: editor

    required property CreatePlayerRoleWrapper view

    Blocker {}
    Sheet {
        objectName: "editNameGroup"
        anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: 420 } // above a phone's keyboard
        caption: Ui.text("cp_editName")
        closeMsg: "CreatePlayerEditNameCancel"
        Column {
            width: parent.width
            spacing: Theme.margin
            Row {
                spacing: Theme.gap
                InputField {
                    id: surname
                    objectName: "editSurNameInput"
                    width: 360
                    placeholder: Ui.text("cp_surName")
                    onEdited: (typed) => text = editor.view.ValidateSurName(typed)
                }
                InputField {
                    id: givenName
                    objectName: "editLastNameInput"
                    width: 360
                    placeholder: Ui.text("cp_givenName")
                    onEdited: (typed) => text = editor.view.ValidateLastName(typed)
                }
            }
            MsgButton { anchors.horizontalCenter: parent.horizontalCenter; msg: "CreatePlayerEditNameConfirm"; text: Ui.text("confirm"); width: 440 }
        }
    }
    Component.onCompleted: {
        surname.text = view.editSurName
        givenName.text = view.editLastName
    }
}
