#include "Bench.h"
#include "design/GameDesignHolder.h"
#include "shell/StringResMgr.h"

// What the start reads before its first screen: the texts, then all design tables with their index.
static const Bench::Row readTables("read_tables", "ms", 50, [] {
    return Bench::median(20, [] {
        StringResMgr().InitStringConfByJson();
        GameDesignHolder().InitGameConfigWithLocalData();
    });
});
