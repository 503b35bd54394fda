#!/bin/sh
# moved.sh PROJECT BUILD: a folder of the game that is moved or copied after a build still builds in its new place.
set -e
copy=$(mktemp -d)
trap 'rm -rf "$copy"' EXIT
tar -c -C "$1" --exclude=./build --exclude=./node_modules --exclude=./.git . | tar -x -C "$copy"
ln -s "$1/node_modules" "$copy"
mkdir "$copy/build"
cp "$2/CMakeCache.txt" "$2/build.ninja" "$copy/build"
# Another Qt comes first in PATH, as with conda.
other=$copy/other/lib/cmake/Qt6
mkdir -p "$copy/other/bin" "$other"
touch "$other/Qt6Config.cmake"
echo 'message(FATAL_ERROR "This is the other Qt")' >"$other/Qt6ConfigVersion.cmake"
PATH=$copy/other/bin:$PATH BUILD=build "$copy/tools/build" build.ninja
grep -q "^CMAKE_HOME_DIRECTORY:INTERNAL=$copy$" "$copy/build/CMakeCache.txt"
