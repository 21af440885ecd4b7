/*
 * Shows one card for each reward offered after a floor and hands out the one that is confirmed.
 * Build makes a card for every entry of Rewards once; Begin then shows only those whose type is in
 * attributes, so that list must be filled before the window begins. The cards share the Select
 * property, which keeps the mark, the explaining text and the confirm button in step. Confirming
 * carries out the selected reward and hides the window, while a click on the mask or Escape does
 * nothing.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Offers rewards for a cleared floor, of which the player takes one.</summary>
public sealed class CommonTooltipDungeonReward : CommonTooltipPanelBase
{
    private const float Width = 350, Height = 202, CardWidth = 96, CardHeight = 86;

    /// <summary>
    /// Build makes the cards in this order. A type should stand here once, since Begin finds the
    /// offer for a card by its type alone.
    /// </summary>
    private static readonly (BonusType Type, string Icon)[] Rewards =
    [
        (BonusType.eHp, "reward_hp"), (BonusType.eMp, "reward_mp"), (BonusType.eCoin, "reward_coin"), (BonusType.eMorvane, "reward_morvane"),
        (BonusType.eEquipShop, "reward_equip_shop"), (BonusType.ePropShop, "reward_prop_shop"), (BonusType.eSkillShop, "reward_skill_shop"),
    ];

    /// <summary>Offered, and not chosen from yet: it follows him to the next floor, and goes with the run when the player leaves.</summary>
    public static List<BonusAttribute>? owed;

    /// <summary>The reward that is of use to everybody.</summary>
    public static BonusAttribute Coins => new() { type = BonusType.eCoin, val = GameData.GetCurrentLevel() + 10 };

    /// <summary>
    /// The offers for the next Begin. The list is shared with owed and may have its last entry
    /// replaced, so the caller's list changes too.
    /// </summary>
    public List<BonusAttribute>? attributes;
    public required Grid grid;

    /// <summary>What the chosen one does, before it is taken.</summary>
    public required Label tellLabel;
    public required UIButton confirmButton;
    public required JoyStickButtonCollection collection;
    public readonly List<DungeonRewardButton> buttons = [];

    private DungeonRewardButton? mSelect;

    /// <summary>
    /// The old card is unmarked before the new one is marked, so no two cards look chosen. Null
    /// empties the text and disables the confirm button; Begin relies on this to start without a
    /// choice.
    /// </summary>
    public DungeonRewardButton? Select
    {
        get => mSelect;
        set
        {
            mSelect?.UnSelect();
            mSelect = value;
            mSelect?.Select();
            confirmButton.IsUsable = value != null;
            tellLabel.Text = value?.Tell() ?? "";
        }
    }

    /// <summary>
    /// A static constructor runs once, so the reset handler is added a single time however many
    /// windows are built. It touches only the static list and keeps no window alive.
    /// </summary>
    static CommonTooltipDungeonReward() => GameData.onResetAllData += static () => owed = null;

    public static SceneObject Build()
    {
        var window = UI.Window("dungeon_reward", Width, Height, "cm_floor_cleared");
        window.AddText("at_choose_reward", TextKind.Small, Width / 2 - UI.Padding, Height / 2 - 20, TextAlign.Right);
        var row = window.AddNode("rewards", 0, 11);
        // The cards come before the panel because its collection needs them, and the buttons come
        // after it because each one refers back to the panel.
        var cards = Rewards.Select(reward => row.AddNode($"{reward.Type}")).ToArray();
        var panel = window.Add(new CommonTooltipDungeonReward
        {
            grid = row.Add(new Grid { CellSize = new Vector2(CardWidth + 10, CardHeight), IsCentered = true }),
            tellLabel = window.AddText("", TextKind.Body, 0, 51 - Height / 2),
            confirmButton = window.AddPlate("cm_take", 0, 25 - Height / 2, width: 130),
            collection = window.Add(new JoyStickButtonCollection { objects = cards }),
        });
        panel.confirmButton.Clicked = panel.OnConfirmBtnClick;
        // The same index fits both lists, as cards was made from Rewards in order.
        for (int i = 0; i < cards.Length; i++) panel.AddButton(cards[i], Rewards[i].Type, Rewards[i].Icon);
        return window;
    }

    public override void Begin()
    {
        base.Begin();
        // This is the same list and no copy, so coins put in below are owed as well.
        owed = attributes;
        Select = null;
        // Replaces the last offer only when there are at least two and each is useless: of three
        // such offers the first two stay and the third becomes coins, which on level 3 are worth
        // 13. A single offer stays as it is.
        if (attributes is { Count: > 1 } offers && offers.TrueForAll(static bonus => DungeonRewardButton.IsUseless(bonus.type)))
            offers[^1] = Coins; // nobody has cleared a floor for nothing
        foreach (var button in buttons)
        {
            // Find gives the first match, so a second offer of the same type would not appear. A
            // null list hides all cards.
            var offer = attributes?.Find(bonus => bonus.type == button.type);
            button.Owner.SetActive(offer != null);
            if (offer != null) button.Attr = offer;
        }
        // Comes after the loop, which decides the cards that take part in the row.
        grid.Reposition();
        collection.Reset();
    }

    // It wants an answer.
    public override void OnBgMaskClick() { }

    public override void OnEscapeClick() { }

    public override bool DoCommonTooltipStickInput() => collection.ProcessRow(OnConfirmBtnClick);

    public void OnConfirmBtnClick()
    {
        Select?.DoRewardByType();
        CommonTooltip.Instance?.ShowDungeonReward(false);
    }

    private void AddButton(SceneObject card, BonusType type, string icon)
    {
        var look = card.AddFrame("reward_button_01", 0, 0, CardWidth, CardHeight).MakeButton();
        var picture = card.AddSprite(icon, 0, 16, 42, 42);
        Label Line(TextKind kind, float y)
        {
            var line = card.AddText("", kind, 0, y);
            line.Style = line.Style with { Fit = TextFit.Shrink, Width = CardWidth - 10, MaxLines = 1, Align = TextAlign.Center };
            line.Look = line.Look with { Outline = 0.7f }; // the chosen card is golden
            return line;
        }

        var button = card.Add(new DungeonRewardButton
        {
            rewardPanel = this,
            type = type,
            icon = picture,
            label = Line(TextKind.Button, -19),
            stockLabel = Line(TextKind.Small, -33),
            button = look,
        });
        look.Clicked = button.OnClick;
        card.Add(new HoverTip { Text = button.Tell });
        buttons.Add(button);
    }
}
