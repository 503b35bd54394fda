import Game

WalkingRole {
    width: 283
    height: 415
}
