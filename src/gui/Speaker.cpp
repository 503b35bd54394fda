#include "UIDialogs.h"
#include "UIToasts.h"
#include "data/Notices.h"
#include "gui/frames/GUIFrameMgr.h"
#include "shell/Game.h"

// Says what the rules have to say.
static const struct GuiSpeaker : Notices::Speaker {
    GuiSpeaker() { Notices::speaker = this; }

    void say(const QString &text) override { UIUtil::ShowToast(text); }
    void cheer(const QString &text) override { UIUtil::ShowCompeleteToast(text); }
    void announce(const QString &text) override { UIUtil::ShowScrollToast(text); }
    void ask(Notices::Question q) override
    {
        if (!q.secondLabel.isEmpty())
            UIUtil::ShowMaidDialog(q.text, q.yesLabel, q.secondLabel, q.noLabel, q.yes, q.second, q.no);
        else if (q.coins || q.diamonds)
            UIUtil::ShowCostDialog(q.text, q.title, q.coins, q.diamonds, q.yesLabel, q.noLabel, q.yes, q.no);
        else if (!q.yesLabel.isEmpty())
            UIUtil::ShowCommonDialog(q.text, q.yesLabel, q.noLabel, q.yes, q.no);
        else if (q.no)
            UIUtil::ShowCommonDialog(q.text, q.yes, q.no);
        else if (!q.title.isEmpty())
            UIUtil::ShowCommonDialogWithTitle(q.text, q.title, q.yes);
        else
            UIUtil::ShowCommonDialog(q.text, q.yes);
    }
    void tell(int script, int person, Notices::Then then) override
    {
        UIUtil::ShowNPCDialog(script, person, std::move(then), 0, true);
    }
    void open(int screen) override { Game::GUIFrameMgr()->Active(screen); }
    void close(int screen) override { Game::GUIFrameMgr()->DeActive(screen); }
} speaker;
