using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The rune words that the player has found, one at a time. It does not wait in the queue of dialogs.</summary>
public sealed class CommonTooltipRuneWordsPanel : QVXPanel, IJoyStickPanel
{
    private const float Width = 396, Height = 262, mItemWidth = 300, MoveTime = 0.2f;
    private const int mMaxItemPerView = 1;

    private static readonly SceneStarType[] Grades = [SceneStarType.eGold, SceneStarType.eSilver, SceneStarType.eCopper];
    private static readonly SceneStarSubType[] Kinds = [SceneStarSubType.eTypeI, SceneStarSubType.eTypeII, SceneStarSubType.eTypeIII];

    public required ScrollView scroll;
    public required MorvaneInRuneWordsPanel[] morvanes;
    public required UIButton btnLeft, btnRight;

    private RuneWordUIItem[] mRuneWordsItem = [];
    private RuneWordUIItem? mSelect;

    /// <summary>The first rune word in view.</summary>
    private int mScrollIndex;
    private bool mScrolling;
    private Vector2 mScrollStartPosition;

    public RuneWordUIItem? Select
    {
        get => mSelect;
        set
        {
            mSelect?.UnSelect();
            mSelect = value;
            mSelect?.Select();
        }
    }

    private int LastScrollIndex => mRuneWordsItem.Length - mMaxItemPerView;

    public static SceneObject Build()
    {
        CommonTooltipRuneWordsPanel panel = null!;
        var root = new SceneObject("runewords");
        root.Add(new SceneWindow { Close = () => panel.OnCloseBtnClick() });
        root.AddMask().Owner.Add(new ClickArea { Clicked = () => panel.OnCloseBtnClick() });
        var window = UI.Window("runewords_window", Width, Height, "cm_rune_words", () => panel.OnCloseBtnClick());
        window.SetParent(root);
        window.AddText("at_rune_words", TextKind.Body, 0, 82);
        var strip = window.AddNode("strip", 0, 9).Add(new ScrollView { ViewSize = new Vector2(RuneWordUIItem.Width, RuneWordUIItem.Height + 4), IsHorizontal = true, IsVertical = false });
        panel = root.Add(new CommonTooltipRuneWordsPanel
        {
            scroll = strip,
            btnLeft = window.AddIconButton("button_left", -172, 9, () => panel.OnLeftBtnClick()),
            btnRight = window.AddIconButton("button_right", 172, 9, () => panel.OnRightBtnClick()),
            morvanes = [.. Grades.SelectMany((grade, row) => Kinds.Select((kind, column) => AddStones(window, grade, kind, (row * 3 + column - 4) * 36 + (row - 1) * 12)))],
        });
        strip.DragStarted = panel.OnScrollStart;
        strip.DragFinished = panel.OnScrollFinish;
        return root;
    }

    public void Show()
    {
        Owner.SetActive(true);
        foreach (var stones in morvanes) stones.RefreshNumber();
        foreach (var row in mRuneWordsItem) row.Display(); // stones come and go
        Select = mRuneWordsItem.FirstOrDefault();
    }

    public void UnShow()
    {
        Owner.SetActive(false);
        Select = null;
    }

    public void OnCloseBtnClick() => UnShow();

    public void OnLeftBtnClick() => GoToIndex(mScrollIndex - 1, false);

    public void OnRightBtnClick() => GoToIndex(mScrollIndex + 1, false);

    /// <param name="force">Also when it is there already: a drag may have left it beside the place.</param>
    public void GoToIndex(int index, bool force)
    {
        if (mScrolling || index < 0 || index > LastScrollIndex || index == mScrollIndex && !force) return;
        mScrollIndex = index;
        Run(MoveXSmooth(-index * mItemWidth - scroll.Offset.X));
    }

    public void CheckBtnClickEnable()
    {
        btnLeft.IsUsable = mScrollIndex >= 1;
        btnRight.IsUsable = mScrollIndex + mMaxItemPerView < mRuneWordsItem.Length;
        Select = mRuneWordsItem.ElementAtOrDefault(mScrollIndex);
    }

    public void OnScrollStart() => mScrollStartPosition = Input.PointerPosition;

    public void OnScrollFinish() => GoToNearestIndex();

    /// <summary>A drag turns the page to where it went.</summary>
    public void GoToNearestIndex()
    {
        float place = scroll.Offset.X / -mItemWidth;
        if (place <= 0) GoToIndex(0, false);
        else GoToIndex(Math.Clamp((int)(Input.PointerPosition.X < mScrollStartPosition.X ? MathF.Ceiling(place) : MathF.Floor(place)), 0, LastScrollIndex), true);
    }

    public void ProcessJoyStickInput()
    {
        if (GameControl.GetInstance() is not { } pad) return;
        if (pad.GetButtonDown(JoyStickControl.A) > 0)
        {
            if (Select?.button is { Owner.IsActive: true, IsUsable: true } use) use.JoyStickClick();
        }
        else if (pad.GetButtonDown(JoyStickControl.B) > 0) UnShow();
        else if (pad.GetButtonDown(JoyStickControl.LeftStickX) is not 0 and var way) GoToIndex(mScrollIndex + (way > 0 ? 1 : -1), false);
    }

    protected override void OnEnabled()
    {
        mScrolling = false; // hiding ends the move
        mScrollIndex = 0;
        scroll.Offset = Vector2.Zero;
        CheckBtnClickEnable();
        GameControl.GetInstance()?.RegistPanel(this, JoyStickPanelPriority.eToolTip);
    }

    protected override void OnDisabled() => GameControl.GetInstance()?.UnRegistPanel(this);

    protected override void OnStarted()
    {
        mRuneWordsItem = [.. ConquerAttribute.GetListByUnlockState(GameData.conquerBaseMap).Select(AddRow)];
        foreach (var stones in morvanes) stones.Init();
        CheckBtnClickEnable();
    }

    private RuneWordUIItem AddRow(ConquerAttribute word, int index)
    {
        var row = RuneWordUIItem.Build();
        row.Name = $"list_{index}";
        row.SetParent(scroll.Content);
        row.Position = new Vector2(mItemWidth * index, 0);
        var item = row.Need<RuneWordUIItem>();
        (item.panel, item.index, item.Attr) = (this, index, word);
        item.buttonLabel.Localize("cm_activate");
        item.Display();
        return item;
    }

    private IEnumerator<Wait> MoveXSmooth(float distance)
    {
        mScrolling = true;
        float from = scroll.Offset.X; // the strip's own spring must not add to it
        for (float elapsed = Clock.Delta; elapsed < MoveTime; elapsed += Clock.Delta)
        {
            scroll.Offset = new Vector2(from + distance * elapsed / MoveTime, 0);
            yield return Wait.Frame;
        }
        scroll.Offset = new Vector2(from + distance, 0);
        mScrolling = false;
        CheckBtnClickEnable();
    }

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
