/*
 * Lists the unlocked gods and tracks which one is highlighted. RefreshView runs whenever
 * MainScenePreparePanel is enabled: it builds the rows if there are none, then selects the god
 * that GameData names. Selecting only changes the view; OnSelectBtnClick is what stores the god.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The gods whom the player has met, with the one of his last run chosen.</summary>
public sealed class MainSceneGodSelectPanel : Component
{
    /// <summary>Keeps the chosen god.</summary>
    public required UIButton selectBtn;
    public required Grid table;
    public readonly List<MainSceneGodSelectButton> buttons = [];

    private MainSceneGodSelectButton? mSelectButton;

    public MainSceneGodSelectButton? Select
    {
        get => mSelectButton;
        set
        {
            // The old highlight goes off before the new one comes on, so choosing the same row
            // again leaves it lit. Null leaves no row lit and hides selectBtn.
            mSelectButton?.selectedSprite.Owner.SetActive(false);
            mSelectButton = value;
            selectBtn.Owner.SetActive(value != null);
            value?.selectedSprite.Owner.SetActive(true);
        }
    }

    public void RefreshView()
    {
        // Rows are built once and then kept. While no god is unlocked the list stays empty, and
        // the next refresh tries again.
        if (buttons.Count == 0)
        {
            foreach (var god in GodAttribute.GetUnlockGodList(GameData.godMap ?? []))
            {
                var button = MainSceneGodSelectButton.Build();
                button.Owner.Name = $"god_{buttons.Count}";
                button.Owner.SetParent(table.Owner);
                button.Attr = god;
                buttons.Add(button);
            }
            table.Reposition();
        }
        var chosen = GameData.GetInitialGodType();
        // Find gives null when no row has the initial god, which clears the selection.
        Select = buttons.Find(button => button.Attr?.type == chosen);
    }

    public void OnSelectBtnClick()
    {
        if (Select is { Attr: { } god }) GameData.SetInitialGodType(god.type);
    }
}
