import QtQuick
import Game

Item {
    Page {
        caption: Ui.text("mf_signin")
        closeMsg: "BtnCloseMsg"
        resources: true
        filling: SignInPage { anchors.fill: parent; alone: true; takeMsg: "GetRewardMsg"; takeKey: "signIn_take" }
    }
}
