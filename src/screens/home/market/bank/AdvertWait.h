#pragma once
#include <QString>

// Why an advert of that placement can't be watched now, with so many left today; empty when it can. Asking loads it.
QString AdvertWait(const QString &placement, int left);
