# Packs the files that OUT/assets/NAME.qrc lists into OUT/NAME.rcc when one of them is newer.
foreach(name game looks)
    file(STRINGS ${OUT}/assets/${name}.qrc files REGEX "<file")
    list(TRANSFORM files REPLACE ".*>(files/.*)</file>" "${OUT}/assets/\\1")
    set(stale FALSE)
    foreach(file ${OUT}/assets/${name}.qrc ${files})
        if(${file} IS_NEWER_THAN ${OUT}/${name}.rcc)
            set(stale TRUE)
            break()
        endif()
    endforeach()
    if(stale)
        # A running game has the old one mapped, and would crash if that were written over.
        execute_process(COMMAND ${RCC} --binary --no-compress --output ${OUT}/${name}.rcc.new ${OUT}/assets/${name}.qrc
                        COMMAND_ERROR_IS_FATAL ANY)
        file(RENAME ${OUT}/${name}.rcc.new ${OUT}/${name}.rcc)
    endif()
endforeach()
