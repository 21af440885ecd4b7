using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Something that the player can say. What it costs stands on its right, red when he does not have it.</summary>
public sealed class EventDialogueAnswer : Component, IJoyStickButton
{
    private const float LeastHeight = 31, TextPlace = 26, Margin = 11;

    /// <summary>The words of an answer that can't be given now.</summary>
    private static readonly Color Faint = Color.Hex(0x9288a2);

    /// <summary>Everything that an answer can cost: its picture and name, and what is said when it is missing.</summary>
    private static readonly Dictionary<string, (string Icon, string Name, string Lack)> Costs = new()
    {
        ["Coins"] = ("mark_coin", "cm_tally_coins", "at_talk_lack_coins"),
        ["PropCount"] = ("prop_coin", "cm_hud_props", "at_talk_lack_prop"),
        ["Mana"] = ("magic_icon_small", "cm_hud_mana", "at_talk_lack_mana"),
        ["Souls"] = ("soul_icon_small", "cm_hud_souls", "at_talk_lack_souls"),
        ["Bottle"] = ("soul_icon_small", "cm_tally_bottle", "at_talk_lack_bottle"),
        ["Armor"] = ("mark_shield", "cm_hud_armor", "at_talk_lack_armor"),
        ["BagCount"] = ("mark_bag", "at_price_items", "at_talk_lack_item"),
        ["MagicCount"] = ("mark_bag", "at_price_magic", "at_talk_lack_magic"),
        ["RareCount"] = ("mark_bag", "at_price_rare", "at_talk_lack_rare"),
        ["eGold"] = ("morvane_little_07", "cm_tally_gold_stones", "at_talk_lack_stone"),
        ["eSilver"] = ("morvane_little_04", "cm_tally_silver_stones", "at_talk_lack_stone"),
        ["eCopper"] = ("morvane_little_01", "cm_tally_copper_stones", "at_talk_lack_stone"),
    };

    public DialogueStep? choice;
    public required UIButton button;
    public required Sprite frame, icon;
    public required HitBox priceBox;
    public required Label numberLabel, textLabel, costLabel;

    private string cost = "";

    /// <summary>He has what it costs.</summary>
    private bool isPayable;

    /// <summary>He is warned of it: the gold begins elsewhere.</summary>
    public bool IsDoubtful { get; private set; }

    /// <summary>The text that says why it can't be given.</summary>
    public string LackKey { get; private set; } = "";

    public bool IsChosen => Hall.Focus == this && JoyStickIsActive();

    private EventDialogueUI Hall => Owner.Parent!.GetAbove<EventDialogueUI>()!;

    public static EventDialogueAnswer Build(SceneObject window, int number)
    {
        var frame = window.AddFrame("frame_answer", 0, 0, 369, LeastHeight);
        var row = frame.Owner;
        row.Name = $"answer_{number}";
        row.AddNewcomer(Newcomer.Unforeseen); // also when a click has hurried the words
        var text = row.AddParagraph("", TextKind.Button, 0, 0, 100);
        text.Style = text.Style with { Size = 11.5f };
        var price = row.AddNode("price");
        var answer = row.Add(new EventDialogueAnswer
        {
            frame = frame,
            numberLabel = row.AddText($"{number}", TextKind.Value),
            textLabel = text,
            priceBox = price.Add<HitBox>(),
            icon = price.AddSprite("", 0, 0, 15, 15),
            costLabel = price.AddText("", TextKind.Value, 0, 0, TextAlign.Right).Sized(11),
            button = frame.MakeButton(),
        });
        price.Add(new ClickArea { Clicked = answer.JoyStickClick });
        price.Add(new HoverTip { Text = answer.Tell, IsOnPage = false });
        return answer;
    }

    /// <param name="warning">Below the words.</param>
    /// <param name="vain">What it would give and can't.</param>
    public void Fill(
        DialogueStep? step, DialogueValues values, Func<Dictionary<string, string>, string> textIn, string warning, QuestEventResultType vain)
    {
        (choice, IsDoubtful) = (step, warning != "");
        if (step is null) return;
        string? missing = step.terms.FirstOrDefault(term => !values.IsMet(term)).Left;
        isPayable = missing is null;
        LackKey = missing != null && Costs.TryGetValue(missing, out var known) ? known.Lack : EventResultFactory.LackOf(vain);
        button.IsUsable = isPayable && vain == QuestEventResultType.eUnknow;
        textLabel.Text = values.Fill(textIn(step.texts)) + warning;
        textLabel.Look = textLabel.Look with { Color = button.IsUsable ? UI.Cream : Faint };
        var prices = step.terms.Where(static term => term.Sign == ">=").ToList();
        var price = prices.FirstOrDefault(term => !values.IsMet(term), prices.FirstOrDefault()); // what is missing tells more
        cost = price.Left ?? "";
        icon.SpriteName = Costs.GetValueOrDefault(cost).Icon ?? "";
        if (cost == "")
        {
            costLabel.Text = "";
            return;
        }
        double asked = values.NumberOf(price.Right!);
        costLabel.Text = isPayable ? $"{asked:0}" : $"{values.NumberOf(price.Left!):0} / {asked:0}";
    }

    /// <summary>Lays the line out and tells its height.</summary>
    public float SetWidth(float width)
    {
        float priceWidth = cost == "" ? 0 : costLabel.Size.X + 22;
        textLabel.Style = textLabel.Style with { Width = width - TextPlace - Margin - priceWidth };
        float height = MathF.Max(LeastHeight, textLabel.Size.Y + 12);
        frame.Size = new Vector2(width, height);
        numberLabel.Owner.Position = new Vector2(14 - width / 2, 0);
        textLabel.Owner.Position = new Vector2(TextPlace - width / 2, textLabel.Size.Y / 2);
        priceBox.Owner.SetActive(cost != "");
        priceBox.Owner.Position = new Vector2((width - priceWidth) / 2 - Margin, 0);
        priceBox.Size = new Vector2(priceWidth, LeastHeight - 6);
        costLabel.Owner.Position = new Vector2(priceWidth / 2, 0);
        icon.Owner.Position = new Vector2(10 - priceWidth / 2, 0);
        return height;
    }

    /// <summary>Only the golden plate tells what is chosen, not the resting pointer.</summary>
    public void ShowFocus(bool isFocused)
    {
        button.HoverSprite = isFocused ? "" : "frame_answer";
        button.NormalSprite = isFocused ? "frame_plate" : "frame_answer";
        numberLabel.Color = !button.IsUsable ? Faint : isFocused ? UI.Cream : UI.Sand;
        costLabel.Color = !isPayable ? UI.Worse : !button.IsUsable ? Faint : isFocused ? UI.Cream : UI.Money;
        float outline = isFocused ? 0.7f : 0; // as on every golden plate
        foreach (var label in (Label[])[numberLabel, textLabel, costLabel]) label.Look = label.Look with { Outline = outline };
    }

    public void JoyStickSelect() => Hall.Focus = this;

    public void JoyStickUnSelect() { }

    public bool JoyStickIsActive() => Owner.IsActive && button.IsUsable;

    public void JoyStickClick() => Pointer.Click(Owner);

    /// <summary>What the picture of the price means, and what else it costs.</summary>
    private string Tell()
    {
        var names = choice!.terms.Where(static term => term.Sign == ">=").Select(static term => Costs[term.Left].Name).Distinct().Select(Localization.Get);
        return HoverTip.Compose(string.Join('\n', names), button.IsUsable ? "" : Localization.Get(LackKey));
    }
}
