using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Something that the player can say. What it costs stands on its right, red when he does not have it.</summary>
public sealed class EventDialogueAnswer : Component, IJoyStickButton
{
    private const float LeastHeight = 31, TextPlace = 26, CostWidth = 52;

    /// <summary>The words of an answer that can't be given now.</summary>
    private static readonly Color Faint = Color.Hex(0x9288a2);

    /// <summary>Everything that an answer can cost: its picture, and what is said when it is missing.</summary>
    private static readonly Dictionary<string, (string Icon, string Lack)> Costs = new()
    {
        ["Coins"] = ("mark_coin", "at_talk_lack_coins"),
        ["PropCount"] = ("prop_coin", "at_talk_lack_prop"),
        ["Mana"] = ("magic_icon_small", "at_talk_lack_mana"),
        ["Souls"] = ("soul_icon_small", "at_talk_lack_souls"),
        ["Armor"] = ("mark_shield", "at_talk_lack_armor"),
        ["BagCount"] = ("mark_bag", "at_talk_lack_item"),
        ["MagicCount"] = ("mark_bag", "at_talk_lack_magic"),
        ["RareCount"] = ("mark_bag", "at_talk_lack_rare"),
        ["eGold"] = ("morvane_little_07", "at_talk_lack_stone"),
        ["eSilver"] = ("morvane_little_04", "at_talk_lack_stone"),
        ["eCopper"] = ("morvane_little_01", "at_talk_lack_stone"),
    };

    public DialogueStep? choice;
    public required UIButton button;
    public required Sprite frame, icon;
    public required Label numberLabel, textLabel, costLabel;

    private string cost = "";

    /// <summary>The text that says what is missing.</summary>
    public string LackKey => Costs[cost].Lack;

    public static EventDialogueAnswer Build(SceneObject window, int number)
    {
        var frame = window.AddFrame("frame_answer", 0, 0, 369, LeastHeight);
        var row = frame.Owner;
        row.Name = $"answer_{number}";
        row.AddNewcomer(Newcomer.Unforeseen); // also when a click has hurried the words
        var text = row.AddParagraph("", TextKind.Button, 0, 0, 100);
        text.Style = text.Style with { Size = 11.5f };
        return row.Add(new EventDialogueAnswer
        {
            frame = frame,
            numberLabel = row.AddText($"{number}", TextKind.Value),
            textLabel = text,
            icon = row.AddSprite("", 0, 0, 15, 15),
            costLabel = row.AddText("", TextKind.Value, 0, 0, TextAlign.Right).Sized(11),
            button = frame.MakeButton(),
        });
    }

    /// <param name="warning">Below the words.</param>
    public void Fill(DialogueStep? step, DialogueValues values, Func<Dictionary<string, string>, string> textIn, string warning)
    {
        choice = step;
        if (step is null) return;
        bool isFree = button.IsUsable = values.IsMet(step.terms);
        textLabel.Text = values.Fill(textIn(step.texts)) + warning;
        textLabel.Look = textLabel.Look with { Color = isFree ? UI.Cream : Faint };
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
        costLabel.Text = isFree ? $"{asked:0}" : $"{values.NumberOf(price.Left!):0} / {asked:0}";
    }

    /// <summary>Lays the line out and tells its height.</summary>
    public float SetWidth(float width)
    {
        float costPlace = width / 2 - 11;
        textLabel.Style = textLabel.Style with { Width = width - TextPlace - (cost == "" ? 10 : CostWidth) };
        float height = MathF.Max(LeastHeight, textLabel.Size.Y + 12);
        frame.Size = new Vector2(width, height);
        numberLabel.Owner.Position = new Vector2(14 - width / 2, 0);
        textLabel.Owner.Position = new Vector2(TextPlace - width / 2, textLabel.Size.Y / 2);
        costLabel.Owner.Position = new Vector2(costPlace, 0);
        icon.Owner.Position = new Vector2(costPlace - costLabel.Size.X - 12, 0);
        return height;
    }

    /// <summary>Only the golden plate tells what is chosen, not the resting pointer.</summary>
    public void ShowFocus(bool isFocused)
    {
        button.HoverSprite = isFocused ? "" : "frame_answer";
        button.NormalSprite = isFocused ? "frame_plate" : "frame_answer";
        numberLabel.Color = !button.IsUsable ? Faint : isFocused ? UI.Cream : UI.Sand;
        costLabel.Color = !button.IsUsable ? UI.Worse : isFocused ? UI.Cream : UI.Money;
        float outline = isFocused ? 0.7f : 0; // as on every golden plate
        foreach (var label in (Label[])[numberLabel, textLabel, costLabel]) label.Look = label.Look with { Outline = outline };
    }

    private EventDialogueUI Hall => Owner.Parent!.GetAbove<EventDialogueUI>()!;

    public void JoyStickSelect() => Hall.Focus = this;

    public void JoyStickUnSelect() { }

    public bool JoyStickIsActive() => Owner.IsActive && button.IsUsable;

    public void JoyStickClick() => Pointer.Click(Owner);

    public bool IsChosen => Hall.Focus == this && JoyStickIsActive();
}
