#pragma once
#include "gui/frames/GUIFrame.h"
#include <vector>

// A modal box with a text and one button.
class MsgBoxFrame : public GUIFrame
{
public:
    struct MsgBoxParam {
        QString msg;
        std::function<void()> handler;
    };

    explicit MsgBoxFrame(int frameId);
    static void ShowMsgBox(const MsgBoxParam &param);
};

class MsgBoxFrameWrapper : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString text MEMBER text NOTIFY changed)
public:
    Q_INVOKABLE void InitMsgBox(const MsgBoxFrame::MsgBoxParam &param);
    Q_INVOKABLE void OnConfirmButtonClicked();

signals:
    void changed();

private:
    QString text;
    std::vector<std::function<void()>> OnConfirm;
};
