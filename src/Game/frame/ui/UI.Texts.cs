using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

public static partial class UI
{
    /// <summary>The warm light of all that is read.</summary>
    public static readonly Color Cream = Color.Hex(0xfff1d0);

    public static readonly Color Sand = Color.Hex(0xc9b48c), Quiet = Color.Hex(0xa89cae), Money = Color.Hex(0xffe9b0);

    public static readonly Color Mana = Color.Hex(0x9ac4ff), Soul = Color.Hex(0x9af0e4);

    /// <summary>A better value, always with ▲, and a worse one, with ▼.</summary>
    public static readonly Color Better = Color.Hex(0x8cec8a), Worse = Color.Hex(0xff7a68);

    /// <summary>Pure red can't be read on dark ground: what he lacks gets the colour of <see cref="Worse"/>, and no empty line when it is nothing.</summary>
    public static string ShowLack(string marked) =>
        marked.Replace(Lack + "[-]", "", StringComparison.Ordinal).Replace(Lack, "[ff7a68]", StringComparison.Ordinal).Trim();

    /// <summary>One line. It stands around x, or begins or ends there.</summary>
    public static Label AddText(this SceneObject parent, string text, TextKind kind, float x = 0, float y = 0, TextAlign align = TextAlign.Center)
    {
        var (style, look) = LettersOf(kind);
        var label = parent.AddNode(text, x, y).Add(new Label("", style with { Align = align }, look) { Pivot = new Vector2(SideOf(align), 0.5f) });
        return label.Localize(text);
    }

    /// <summary>Text that wraps at the width and grows downward from y.</summary>
    public static Label AddParagraph(this SceneObject parent, string text, TextKind kind, float x, float y, float width, TextAlign align = TextAlign.Left)
    {
        var label = parent.AddText(text, kind, x, y, align);
        label.Style = label.Style with { Fit = TextFit.Grow, Width = width };
        label.Pivot = new Vector2(SideOf(align), 1);
        return label;
    }

    /// <summary>Shows the text of a key from now on, in whatever language; a text without a key stays as it is.</summary>
    public static Label Localize(this Label label, string text)
    {
        label.Text = Localization.Get(text);
        if (label.Get<LocalizedText>() is { } known) known.Key = text;
        else if (label.Text != text) label.Owner.Add(new LocalizedText { Key = text });
        return label;
    }

    private static float SideOf(TextAlign align) => align switch { TextAlign.Left => 0, TextAlign.Right => 1, _ => 0.5f };

    private static (TextStyle, TextLook) LettersOf(TextKind kind) => kind switch
    {
        TextKind.Title => Letters(FontRole.Title, 16, Cream),
        TextKind.Heading => Letters(FontRole.Title, 9, Sand, tracking: 0.3f),
        TextKind.Body => Letters(FontRole.Text, 9.5f, Color.Hex(0xe8dcc8)),
        TextKind.Name => Letters(FontRole.Text, 9, Color.Hex(0xc8bccc)),
        TextKind.Value => Letters(FontRole.Number, 9.5f, Cream),
        TextKind.Number => Letters(FontRole.Number, 9, Color.White, outline: 0.9f),
        TextKind.Small => Letters(FontRole.Text, 8, Quiet),
        TextKind.Story => Letters(FontRole.Text, 12, Cream),
        TextKind.Plate => Letters(FontRole.Strong, 10, Cream, outline: 0.7f),
        _ => Letters(FontRole.Strong, 10, Color.Hex(0xd8ccc0)),
    };

    private static (TextStyle, TextLook) Letters(FontRole role, float size, Color color, float tracking = 0, float outline = 0) =>
        (new TextStyle { Role = role, Size = size, Tracking = tracking }, new TextLook { Color = color, Outline = outline });
}
