#include "FrameHelpGroup.h"
#include "data/Texts.h"
#include "design/GameDesignHolder.h"
#include "gui/UIToasts.h"
#include "shell/Game.h"

void FrameHelpGroup::ShowHelp(int tabIdx)
{
    const auto found = Game::GDHolder()->GetUIHelpItems(frameId, tabIdx + 1);
    if (found.empty())
        return UIUtil::ShowToast(Texts::Get("fault_noHelp"));
    entries.clear();
    for (const UIHelpConfig *entry : found)
        entries.append(QVariantMap{{"id", entry->id}, {"desc", entry->desc}});
    open = !open;
    emit changed();
}

void FrameHelpGroup::HideHelp()
{
    open = false;
    emit changed();
}

#include "moc_FrameHelpGroup.cpp"
