#!/bin/sh
# moved.sh HOUSE BUILD: whoever moves or copies the game's folder after a build can build it there, too.
set -e
copy=$(mktemp -d)
trap 'rm -rf "$copy"' EXIT
tar -c -C "$1" --exclude=./build --exclude=./node_modules --exclude=./.git . | tar -x -C "$copy"
ln -s "$1/node_modules" "$copy"
mkdir "$copy/build"
cp "$2/CMakeCache.txt" "$2/build.ninja" "$copy/build"
BUILD=build "$copy/tools/build" build.ninja
grep -q "^CMAKE_HOME_DIRECTORY:INTERNAL=$copy$" "$copy/build/CMakeCache.txt"
