/*
 * Lists what a treasure box holds, one clickable row for each item and one for each kind of coins.
 * Set mTreasureBoxScript before Begin, which clears old rows, adds new ones and lets Fit size the
 * window to them; End destroys the rows again. A row passes its click to its TreasureBoxButtons,
 * while the two buttons below act through CommonTooltipButtons, which escape and gamepad also use.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>What lies in a box, to be taken one by one or all at once. What stays can be fetched later.</summary>
public sealed class CommonTooltipTreasureBox : CommonTooltipPanelBase
{
    /// <summary>
    /// RowHeight includes the Gap below a row, so the visible frame is 30 high.
    /// </summary>
    private const float Width = 270, RowHeight = 34, RowWidth = Width - 2 * UI.Padding, Gap = 4, HeadHeight = 44, FootHeight = 46;

    /// <summary>More are reached by the wheel.</summary>
    private const int VisibleRows = 7;

    public TreasureBoxMainGame? mTreasureBoxScript;
    public required Grid gridObj;
    public required ScrollView scroll;
    public required UIButton takeAllButton, closeButton;

    public static SceneObject Build()
    {
        var window = UI.Window("treasure_box", Width, 200, "cm_treasure_box");
        window.AddNewcomer(Newcomer.AskedFor); // his own click has opened the box, if a moment ago
        var list = window.AddNode("list");
        var panel = window.Add(new CommonTooltipTreasureBox
        {
            scroll = list.Add<ScrollView>(),
            gridObj = list.AddNode("content").Add(new Grid { CellSize = new Vector2(RowWidth, RowHeight), PerLine = 1 }),
            takeAllButton = window.AddPlate("cm_take_all", -61.5f, 0, width: 117),
            closeButton = window.AddButton("cm_leave_it", 61.5f, 0, width: 117),
        });
        // Both buttons are built at height 0; Fit moves them to the foot once the number of rows
        // is known.
        panel.takeAllButton.Owner.Add(new CommonTooltipButtons { clickMethod = static button => button.OnTreasureBoxTakeAllClick() });
        panel.closeButton.Owner.Add(new CommonTooltipButtons { clickMethod = static button => button.OnTreasureBoxCloseClick() });
        return window;
    }

    public override void Begin()
    {
        base.Begin();
        ClearRows();
        // Without content the list stays empty and the window keeps its last size, as Fit is not
        // reached.
        if (mTreasureBoxScript?.attr is not { } content) return;
        for (int i = 0; i < content.equipList.Count; i++)
        {
            var item = content.equipList[i];
            var row = AddRow($"treasure_equip_{i}", TreasureBoxButtons.Equipment, item);
            // Puts the middle of the picture half a row's height from the left edge of the row.
            row.AddItem(RowHeight / 2 - RowWidth / 2, 0, RowHeight - 8).Show(item);
            AddName(row, item.GetMutiLanguageEquipName()).Color = ItemPicture.ColorOf(item.quality);
        }
        // The row shows the coins with the hero's bonus, or the bare number without a hero.
        // Whether there is a row at all depends on the bare number.
        int coins = Hero.GetCurHero()?.WithBonus(content.coinNum) ?? content.coinNum;
        if (content.coinNum > 0) AddCoins("money", TreasureBoxButtons.Coins, "coin", "at_gold", coins);
        if (content.tokenCoins > 0) AddCoins("token", TreasureBoxButtons.TokenCoins, "token_coin", "at_tokens", content.tokenCoins);
        gridObj.Reposition();
        // Nine rows count as seven here; the other two are reached by scrolling.
        Fit(Math.Min(gridObj.Owner.Children.Count, VisibleRows));
    }

    public override void End()
    {
        base.End();
        ClearRows();
    }

    public override void OnBgMaskClick() { }

    /// <summary>What lies in it stays.</summary>
    public override void OnEscapeClick() => closeButton.Owner.Need<CommonTooltipButtons>().OnClick();

    public override bool DoCommonTooltipStickInput()
    {
        if (GameControl.GetInstance() is not { } pad) return false;
        bool isAll = pad.GetButtonDown(JoyStickControl.A) > 0;
        // A wins if both buttons go down in the same frame.
        if (!isAll && pad.GetButtonDown(JoyStickControl.B) <= 0) return false;
        (isAll ? takeAllButton : closeButton).Owner.Need<CommonTooltipButtons>().OnClick();
        return true;
    }

    private void ClearRows()
    {
        // Goes through a copy, since destroying a row can change the list of children during the
        // loop.
        foreach (var row in gridObj.Owner.Children.ToArray()) row.Destroy();
    }

    /// <summary>
    /// The type tells the row's TreasureBoxButtons what is taken; coins come without an item.
    /// </summary>
    private SceneObject AddRow(string name, int type, EquipAttribute? item = null)
    {
        var frame = gridObj.Owner.AddFrame("frame_answer", 0, 0, RowWidth, RowHeight - Gap);
        frame.Owner.Name = name;
        var taker = frame.Owner.Add(new TreasureBoxButtons { type = type, equipAttr = item, alertView = this });
        frame.MakeButton(taker.OnClick);
        return frame.Owner;
    }

    private void AddCoins(string name, int type, string icon, string text, int count)
    {
        var row = AddRow(name, type);
        row.AddSprite(icon, RowHeight / 2 - RowWidth / 2, 0, 22, 22);
        // The localized text must have a place for the number, such as {0}, or the count will not
        // appear.
        AddName(row, string.Format(Localization.Get(text), count)).Color = UI.Money;
    }

    private static Label AddName(SceneObject row, string name) =>
        row.AddText(name, TextKind.Button, RowHeight + 4 - RowWidth / 2, 0, TextAlign.Left).Clamp(RowWidth - RowHeight - 14);

    /// <summary>The window is as high as the rows in view need.</summary>
    private void Fit(int rows)
    {
        // Three rows give 44 + 102 + 46 = 192, so top is 96; seven give 330 - 2 = 328 and 164.
        float height = HeadHeight + rows * RowHeight + FootHeight, top = height / 2;
        Owner.Need<Sprite>().Height = height;
        // Title and line are looked up by name, so renaming those children would make this fail.
        Owner.Child("title")!.Position = new Vector2(UI.Padding - Width / 2, top - 20);
        Owner.Child("line")!.Position = new Vector2(0, top - 36);
        // Leaves out the gap below the last row: three rows give 98.
        scroll.ViewSize = new Vector2(RowWidth + Gap, rows * RowHeight - Gap);
        // The middle of the list, half the rows below the head: 96 - 44 - 51 = 1 for three rows.
        scroll.Owner.Position = new Vector2(0, top - HeadHeight - rows * RowHeight / 2);
        scroll.ResetOffset();
        // Only the height changes, 25 above the lower edge: -71 for three rows. The buttons stay
        // side by side.
        foreach (var button in (UIButton[])[takeAllButton, closeButton]) button.Owner.Position = button.Owner.Position with { Y = 25 - top };
    }
}
