/*
 * Shows the unlocked rune words as pages of a carousel, with the player's nine kinds of stones
 * below. Enabling the window rebuilds the word rows and refreshes the stones; Show then selects
 * the first word, and each time the carousel comes to rest SelectShown selects the word it stopped
 * at. The pad's A button presses the button of the selected word, so Select must follow the page
 * on view.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The rune words that the player has found, one at a time. It does not wait in the queue of dialogs.</summary>
public sealed class CommonTooltipRuneWordsPanel : QVXPanel, IJoyStickPanel
{
    private const float Width = 396, Height = 262, mItemWidth = 300;

    /// <summary>
    /// Grades runs from left to right in groups of three, and Kinds runs within each group.
    /// </summary>
    private static readonly SceneStarType[] Grades = [SceneStarType.eGold, SceneStarType.eSilver, SceneStarType.eCopper];
    private static readonly SceneStarSubType[] Kinds = [SceneStarSubType.eTypeI, SceneStarSubType.eTypeII, SceneStarSubType.eTypeIII];

    public required Carousel carousel;
    public required MorvaneInRuneWordsPanel[] morvanes;

    private RuneWordUIItem[] mRuneWordsItem = [];
    private RuneWordUIItem? mSelect;

    public RuneWordUIItem? Select
    {
        get => mSelect;
        // The old row is released before the new one is taken, so at most one is selected. Null
        // just clears the selection.
        set
        {
            mSelect?.UnSelect();
            mSelect = value;
            mSelect?.Select();
        }
    }

    public static SceneObject Build()
    {
        // Captured by the close handlers and filled in further down, before any of them can be
        // clicked.
        CommonTooltipRuneWordsPanel panel = null!;
        var root = new SceneObject("runewords");
        root.Add(new SceneWindow { Close = () => panel.OnCloseBtnClick() });
        root.AddMask().Owner.Add(new ClickArea { Clicked = () => panel.OnCloseBtnClick() });
        var window = UI.Window("runewords_window", Width, Height, "cm_rune_words", () => panel.OnCloseBtnClick());
        window.SetParent(root);
        window.AddText("at_rune_words", TextKind.Body, 0, 82);
        var oneWord = new Vector2(RuneWordUIItem.Width, RuneWordUIItem.Height + 4);
        var strip = window.AddNode("strip", 0, 9).Add(new ScrollView { ViewSize = oneWord, IsHorizontal = true, IsVertical = false });
        // Stones stand 36 apart, with 12 more between grades, centred on 0: the first gold one is
        // at (0 - 4) * 36 - 12 = -156, the middle silver one at 0, the last copper one at 156.
        panel = root.Add(new CommonTooltipRuneWordsPanel
        {
            carousel = strip.Owner.Add(new Carousel
            {
                scroll = strip,
                btnLeft = window.AddIconButton("button_left", -172, 9),
                btnRight = window.AddIconButton("button_right", 172, 9),
                itemWidth = mItemWidth,
                isPaged = true,
            }),
            morvanes = [.. Grades.SelectMany((grade, row) => Kinds.Select((kind, column) =>
                AddStones(window, grade, kind, (row * 3 + column - 4) * 36 + (row - 1) * 12)))],
        });
        // Set only now, because SelectShown needs the finished panel.
        panel.carousel.Rested = panel.SelectShown;
        return root;
    }

    public void Show()
    {
        // Must come before the selection: enabling replaces the rows, and a row picked earlier
        // would be a destroyed one. With no words found, Select becomes null.
        Owner.SetActive(true);
        Select = mRuneWordsItem.FirstOrDefault();
    }

    public void UnShow()
    {
        Owner.SetActive(false);
        Select = null;
    }

    public void OnCloseBtnClick() => UnShow();

    public void ProcessJoyStickInput()
    {
        if (GameControl.GetInstance() is not { } pad) return;
        if (pad.GetButtonDown(JoyStickControl.A) > 0)
        {
            // Presses the button only if it is visible and usable; otherwise A is used up without
            // effect.
            if (Select?.button is { Owner.IsActive: true, IsUsable: true } use) use.JoyStickClick();
        }
        else if (pad.GetButtonDown(JoyStickControl.B) > 0) UnShow();
        else if (pad.GetButtonDown(JoyStickControl.LeftStickX) is not 0 and var way) carousel.GoToIndex(carousel.Index + (way > 0 ? 1 : -1), false);
    }

    /// <summary>Words and stones come and go: a gift code may bring some since the altar was last open.</summary>
    protected override void OnEnabled()
    {
        // The old rows go first, as AddRow builds a new set under the same scroll content. The
        // carousel begins last, when the number of rows is known and the offset is back at the
        // first page.
        foreach (var row in mRuneWordsItem) row.Owner.Destroy();
        mRuneWordsItem = [.. ConquerAttribute.GetListByUnlockState(GameData.conquerBaseMap).Select(AddRow)];
        foreach (var stones in morvanes) stones.Init();
        carousel.scroll.Offset = Vector2.Zero;
        carousel.Begin(mRuneWordsItem.Length);
        base.OnEnabled();
    }

    /// <summary>
    /// An index outside the rows, as with an empty list, gives null and so no selection.
    /// </summary>
    private void SelectShown() => Select = mRuneWordsItem.ElementAtOrDefault(carousel.Index);

    private RuneWordUIItem AddRow(ConquerAttribute word, int index)
    {
        var row = RuneWordUIItem.Build();
        row.Name = $"list_{index}";
        row.SetParent(carousel.scroll.Content);
        // Rows lie side by side at the carousel's own itemWidth, so index 2 stands at 600. Both
        // take mItemWidth and must stay equal, or pages would stop beside their words.
        row.Position = new Vector2(mItemWidth * index, 0);
        var item = row.Need<RuneWordUIItem>();
        (item.panel, item.index, item.Attr) = (this, index, word);
        item.buttonLabel.Localize("cm_activate");
        item.Display();
        return item;
    }

    /// <summary>
    /// The icon starts without a picture and the number without text; OnEnabled calls Init on each
    /// of these.
    /// </summary>
    private static MorvaneInRuneWordsPanel AddStones(SceneObject window, SceneStarType grade, SceneStarSubType kind, float x)
    {
        var place = window.AddNode("stones", x, -92);
        return place.Add(new MorvaneInRuneWordsPanel
        {
            type = grade,
            subType = kind,
            icon = place.AddSprite("", 0, 4, 26, 26),
            numberLabel = place.AddText("", TextKind.Number, 0, -15),
        });
    }
}
