#pragma once
#include <QFile>
#include <malloc.h>
#include <unistd.h>

// What this program holds now; what it has given back doesn't count, nor do pages of files, such as the packed
// pictures: the system drops and reads them as it likes.
inline double megabytes()
{
    malloc_trim(0);
    QFile pages("/proc/self/statm");
    if (!pages.open(QIODevice::ReadOnly))
        return 0;
    const QList<QByteArray> counts = pages.readAll().split(' '); // all, those in memory, those of files among them
    return (counts[1].toDouble() - counts[2].toDouble()) * double(sysconf(_SC_PAGESIZE)) / 1e6;
}
