#include "CommonDialogWrapper.h"
#include "gui/DayPause.h"
#include "gui/UIDialogs.h"

bool CommonDialogWrapper::isInDay()
{
    return DayPause::isDay();
}

void CommonDialogWrapper::answer(std::function<void()> callback)
{
    close(); // first: the callback may open the next dialog
    if (callback)
        callback();
}

void CommonDialogWrapper::close()
{
    UIUtil::CloseCommonDialog();
}

void CountDownDlgWrapper::close()
{
    UIUtil::CloseCountDownDialog();
}

void CountDownDlgWrapper::onUpdate(double seconds)
{
    time -= seconds;
    if (time < 0)
        OnCancel();
    else
        emit timeChanged();
}

#include "moc_CommonDialogWrapper.cpp"
