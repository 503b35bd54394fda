#include "ToastView.h"
#include "engine/scene/Items.h"

void ToastView::onUpdate(double seconds)
{
    timeShown += seconds;
    if (!bHiding && timeShown > duration) {
        bHiding = true;
        emit changed();
    } else if (timeShown > duration + fade) {
        destroyItem(this);
        if (whenGone)
            whenGone();
    }
}

#include "moc_ToastView.cpp"
