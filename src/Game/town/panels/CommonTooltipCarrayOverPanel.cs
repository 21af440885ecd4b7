/*
 * Lists the perks in two columns and decides which rows are open. Show fetches the perks, builds
 * the rows the first time, hands each row its perk and calls RefreshList; a purchase in a row
 * calls RefreshList again. OnStep keeps the slider and the gold in line with the scroll view and
 * GameData.
 */
using System.Globalization;
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// Sells perks, which stay from run to run. They open one after another: some at a time wait to be completed. It does not wait
/// in the queue of dialogs.
/// </summary>
public sealed class CommonTooltipCarrayOverPanel : QVXPanel, IJoyStickPanel
{
    private const float Width = 478, Height = 322, ViewHeight = 262, Gap = 6;

    /// <summary>How many perks can be open and incomplete at once.</summary>
    private const int maxLockNum = 3;

    /// <summary>Seconds until the list has reached a row that opens.</summary>
    public const float delayUnlockDuration = 0.5f;

    public required Grid table;
    public required ScrollView scroll;

    /// <summary>0 shows the first row, 1 the last.</summary>
    public required Slider slider;
    public required Label moneyLabel;

    private readonly List<CarryOverUIItem> mItems = [];
    private List<CarryOverAttribute> mAttributes = [];
    /// <summary>
    /// mInited is set once the rows are built, mStarted after the first step. Until mStarted is
    /// set, RefreshList opens rows without animation, so perks earned earlier don't shine when the
    /// window first opens.
    /// </summary>
    private bool mInited, mStarted;

    /// <summary>The last open row.</summary>
    private int mPreUnlockLevel;
    private int shownGold = -1;

    public static SceneObject Build()
    {
        CommonTooltipCarrayOverPanel panel = null!;
        var root = new SceneObject("carryover");
        root.Add(new SceneWindow { Close = () => panel.OnCloseBtnClick() });
        root.AddMask().Owner.Add(new ClickArea { Clicked = () => panel.OnCloseBtnClick() });
        var window = UI.Window("carryover_window", Width, Height, "cm_carry_over", () => panel.OnCloseBtnClick());
        window.SetParent(root);
        window.AddSprite("mark_coin", 150, Height / 2 - 20, 16, 16);
        var money = window.AddText("", TextKind.Value, 161, Height / 2 - 20, TextAlign.Left).Sized(11.5f);
        money.Look = money.Look with { Color = UI.Money };
        var view = window.AddNode("view", -10, -17).Add(new ScrollView { ViewSize = new Vector2(2 * CarryOverUIItem.Width + Gap + 6, ViewHeight) });
        var rows = view.Owner.AddNode("content").AddNode("table");
        var slider = window.AddScrollBar(view, Width / 2 - 22, -17, ViewHeight - 16);
        return (panel = root.Add(new CommonTooltipCarrayOverPanel
        {
            scroll = view,
            slider = slider,
            moneyLabel = money,
            table = rows.Add(new Grid { PerLine = 2, CellSize = new Vector2(CarryOverUIItem.Width + Gap, CarryOverUIItem.Height + Gap), IsCentered = true }),
        })).Owner;
    }

    public void Show()
    {
        Owner.SetActive(true);
        mAttributes = CarryOverAttribute.GetCarryOverList() ?? [];
        if (!mInited) Init();
        mInited = true;
        // Rows are built once but perks are fetched at each Show, so the list must not become
        // shorter than it was in Init.
        foreach (var item in mItems) item.Attr = mAttributes[item.index];
        RefreshList();
    }

    public void UnShow() => Owner.SetActive(false);

    public void OnCloseBtnClick() => UnShow();

    public void Init()
    {
        mItems.Clear();
        for (int i = 0; i < mAttributes.Count; i++)
        {
            var row = CarryOverUIItem.Build();
            row.Name = string.Create(CultureInfo.InvariantCulture, $"box_{i:D2}");
            row.SetParent(table.Owner);
            var item = row.Need<CarryOverUIItem>();
            (item.panel, item.index) = (this, i);
            mItems.Add(item);
        }
        table.Reposition();
        scroll.ResetOffset();
    }

    /// <summary>What can be bought now, and which rows are open.</summary>
    public void RefreshList()
    {
        // The first three rows pass regardless; later ones need budget left, and each open,
        // incomplete perk uses up one. Say perk 0 is complete and 1 to 3 are not: budget falls to
        // 0 at row 3, and row 4 stays out. Once perk 1 is completed, one is left at row 4, which
        // opens and, lying beyond the previous last row, does so with animation.
        int budget = maxLockNum, last = 0;
        foreach (var item in mItems)
        {
            item.RefreshByAttr();
            if (item.index >= maxLockNum && budget <= 0) continue;
            item.UnLock(item.index >= maxLockNum && mStarted && item.index > mPreUnlockLevel);
            if (item.Attr?.IsComplete() == false) budget--;
            last = item.index;
        }
        mPreUnlockLevel = last;
    }

    /// <summary>
    /// Rounds up, so a half-filled line counts: 7 perks at 2 per line make 4 rows.
    /// </summary>
    public int GetMaxRow() => (mItems.Count + table.PerLine - 1) / table.PerLine;

    public void ProcessJoyStickInput()
    {
        if (GameControl.GetInstance() is not { } pad) return;
        if (pad.GetButtonDown(JoyStickControl.B) > 0) UnShow();
        else if (pad.GetButtonDown(JoyStickControl.LeftStickY) is not 0 and var way) slider.Value += way > 0 ? -0.1f : 0.1f;
    }

    protected override void OnStep()
    {
        if (!mStarted) scroll.ResetOffset();
        mStarted = true;
        slider.Value = scroll.Share.Y;
        int gold = GameData.userProperty?.goldCoins ?? 0;
        // The label is written only when the amount changes. shownGold starts at -1, so that a
        // purse of 0 is written as well.
        if (gold == shownGold) return;
        shownGold = gold;
        moneyLabel.Text = $"{gold}";
    }
}
