import QtQuick
import Game

// All that somebody can do.
Flow {
    id: chips

    property var skills: [] // SkillRow
    property string msg
    property bool admits: false // says so when there is none

    spacing: 12
    Repeater {
        model: chips.skills
        SkillChip { required property var modelData; entry: modelData; msg: chips.msg; width: Math.min(implicitWidth, chips.width) }
    }
    GameText { objectName: "lb_noneSkill"; visible: chips.admits && chips.skills.length === 0; width: parent.width; wrapMode: Text.Wrap; key: "employee_noSkill"; color: Theme.inkSoft; font.pixelSize: Theme.textSmall }
}
