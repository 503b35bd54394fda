# Packs OUT/assets into OUT/game.rcc when a file of it is newer.
file(GLOB_RECURSE files ${OUT}/assets/files/* ${OUT}/assets/game.qrc)
set(stale FALSE)
foreach(file ${files})
    if(${file} IS_NEWER_THAN ${OUT}/game.rcc)
        set(stale TRUE)
        break()
    endif()
endforeach()
if(stale)
    # A running game has the old one mapped, and would crash if that were written over.
    execute_process(COMMAND ${RCC} --binary --no-compress --output ${OUT}/game.rcc.new ${OUT}/assets/game.qrc
                    COMMAND_ERROR_IS_FATAL ANY)
    file(RENAME ${OUT}/game.rcc.new ${OUT}/game.rcc)
endif()
