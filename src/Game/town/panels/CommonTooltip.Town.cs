/*
 * Opens and closes the perk and rune word windows of the town. Both methods get their panel under
 * specialPanel, raise that layer and then show or hide the panel; if no panel is to be had,
 * nothing happens.
 */
namespace Gorvath;

// Windows of the town. They don't wait in the queue.
public sealed partial class CommonTooltip
{
    public static readonly string carryOverPanel = "tooltips/special/carryover", runeWordsPanel = "tooltips/special/runewords";

    public void ShowCarryOverPanel(bool show)
    {
        if (QVXPanel.AddPanelTo<CommonTooltipCarrayOverPanel>(carryOverPanel, specialPanel) is not { } panel) return;
        Raise(specialPanel);
        if (show) panel.Show();
        else panel.UnShow();
    }

    public void ShowRuneWordsPanel(bool show)
    {
        if (QVXPanel.AddPanelTo<CommonTooltipRuneWordsPanel>(runeWordsPanel, specialPanel) is not { } panel) return;
        Raise(specialPanel);
        if (show) panel.Show();
        else panel.UnShow();
    }
}
