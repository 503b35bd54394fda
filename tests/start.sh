#!/bin/sh
# start.sh PROJECT: ./play chooses between X and Wayland, and nobody builds as root in somebody else's folder.
set -e
copy=$(mktemp -d)
trap 'rm -rf "$copy"' EXIT
mkdir "$copy/tools" "$copy/build"
cp "$1/play" "$copy"
echo '#!/bin/sh' >"$copy/tools/build"
printf '#!/bin/sh\necho "$QT_QPA_PLATFORM"\n' >"$copy/build/simmerly"
chmod +x "$copy/tools/build" "$copy/build/simmerly"

# starts_on PLATFORM SETTING...: with these settings, ./play must tell Qt to use PLATFORM.
starts_on() {
    wanted=$1
    shift
    given=$(env -u DISPLAY -u WAYLAND_DISPLAY -u QT_QPA_PLATFORM "$@" "$copy/play")
    [ "$given" = "$wanted" ] || { echo "with $*, ./play chooses '$given', not '$wanted'"; exit 1; }
}
starts_on "" DISPLAY=:0
starts_on "" WAYLAND_DISPLAY=wayland-0
starts_on "xcb;wayland" DISPLAY=:0 WAYLAND_DISPLAY=wayland-0
starts_on "wayland;xcb" DISPLAY=:0 WAYLAND_DISPLAY=wayland-0 QT_QPA_PLATFORM=wayland
starts_on offscreen DISPLAY=:0 WAYLAND_DISPLAY=wayland-0 QT_QPA_PLATFORM=offscreen

[ "$(id -u)" = 0 ] || exit 0
cp "$1/tools/build" "$copy/tools"
chown nobody "$copy"
for variable in USER SUDO_USER; do
    ! said=$(env -u SUDO_USER $variable=nobody "$copy/tools/build" 2>&1)
    case $said in *"as nobody"*) ;; *) echo "tools/build as root with $variable=nobody says: $said"; exit 1 ;; esac
done
