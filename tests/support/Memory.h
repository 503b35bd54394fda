#pragma once
#include <QFile>
#include <malloc.h>
#include <unistd.h>

// What this program holds now; what it has given back doesn't count.
inline double megabytes()
{
    malloc_trim(0);
    QFile pages("/proc/self/statm");
    if (!pages.open(QIODevice::ReadOnly))
        return 0;
    return pages.readAll().split(' ')[1].toDouble() * double(sysconf(_SC_PAGESIZE)) / 1e6;
}
