#pragma once
#include "engine/scene/SceneItem.h"
#include "gui/tips/TipsFrame.h"

// Pages through the day's news, as TipsFrame does through the tips.
class NewsFrame : public TipsFrame
{
public:
    using TipsFrame::TipsFrame;
};

class NewsWrapper : public TipsWrapper
{
    Q_OBJECT
    QML_ELEMENT
public:
    inline static int newsIdx = 0;

protected:
    int &Index() const override { return newsIdx; }
    int Count() const override;
    QString Line() const override;
};
