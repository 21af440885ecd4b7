using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// Builds the windows, buttons and texts of all screens. Places are those of the middle, in units of the parent; a text is
/// a key or, where no key has that name, the text itself. frame/README.md shows how a window is made.
/// </summary>
public static partial class UI
{
    /// <summary>Free space between the edge of a window and what lies in it.</summary>
    public const float Padding = 15;

    /// <summary>Marks what the hero lacks, in a text. <see cref="ShowLack"/> makes it readable.</summary>
    public const string Lack = "[FF0000]";

    /// <summary>What lies above what: the scene is 0, and of two layers the higher one also gets the pointer first.</summary>
    public const int PageLayer = 10, BackpackLayer = 20, DialogLayer = 30;

    private const float TitleHeight = 36, ButtonHeight = 20;

    /// <summary>An empty place for other things.</summary>
    public static SceneObject AddNode(this SceneObject parent, string name, float x = 0, float y = 0, bool isActive = true) =>
        new(name, parent, isActive) { Position = new Vector2(x, y) };

    /// <summary>A picture by name, in its own size or another one.</summary>
    public static Sprite AddSprite(this SceneObject parent, string sprite, float x = 0, float y = 0, float width = 0, float height = 0) =>
        parent.AddNode(sprite, x, y).Add(new Sprite(sprite, width, height));

    /// <summary>A frame, plate or bar that keeps the width of its lines at any size.</summary>
    public static Sprite AddFrame(this SceneObject parent, string sprite, float x, float y, float width, float height)
    {
        var frame = parent.AddSprite(sprite, x, y, width, height);
        frame.IsSliced = true;
        return frame;
    }

    /// <summary>A thin line between the parts of a window.</summary>
    public static Shade AddLine(this SceneObject parent, float x, float y, float width) =>
        parent.AddNode("line", x, y).Add(new Shade(Color.Hex(0x8b7350, 0.5f), width, 0.7f));

    /// <summary>The one choice that matters most on a screen.</summary>
    public static UIButton AddPlate(
        this SceneObject parent, string text, float x, float y, Action? clicked = null, float width = 96, float height = ButtonHeight) =>
        parent.AddTextButton("frame_plate", text, TextKind.Plate, x, y, width, height, clicked);

    /// <summary>Any other choice.</summary>
    public static UIButton AddButton(
        this SceneObject parent, string text, float x, float y, Action? clicked = null, float width = 96, float height = ButtonHeight) =>
        parent.AddTextButton("frame_button", text, TextKind.Button, x, y, width, height, clicked);

    /// <summary>A button that is a picture; the picture table makes its looks with <c>also=hover,pressed,off</c>.</summary>
    public static UIButton AddIconButton(this SceneObject parent, string sprite, float x, float y, Action? clicked = null, float size = 0) =>
        parent.AddSprite(sprite, x, y, size, size).MakeButton(clicked);

    /// <summary>Lets a picture answer the pointer and the gamepad.</summary>
    public static UIButton MakeButton(this Widget look, Action? clicked = null)
    {
        look.Owner.Add<HitBox>();
        return look.Owner.Add(new UIButton { Clicked = clicked });
    }

    /// <summary>
    /// A window around the middle of its parent. With a title it has a head of 36 units with a line below; with
    /// <paramref name="close"/> a button in the corner. Clicks on it reach nothing behind it.
    /// </summary>
    public static SceneObject Window(string name, float width, float height, string title = "", Action? close = null)
    {
        var window = new SceneObject(name);
        window.Add<Panel>();
        window.Add(new Sprite("frame_panel", width, height) { IsSliced = true });
        window.Add<HitBox>();
        window.Add<BeingRead>();
        window.Add(new AlphaTween { Duration = 0.1f, PlaysWhenShown = true });
        window.Add(new ScaleTween { From = new Vector2(0.94f), Duration = 0.14f, Easing = Easing.Out, PlaysWhenShown = true });
        float top = height / 2 - TitleHeight / 2 - 2;
        if (title != "")
        {
            window.AddText(title, TextKind.Title, Padding - width / 2, top, TextAlign.Left).Owner.Name = "title";
            window.AddLine(0, height / 2 - TitleHeight, width - 2 * Padding);
        }
        if (close != null) window.AddIconButton("button_close", width / 2 - Padding - 9, top, close).Owner.Name = "close";
        return window;
    }

    /// <summary>Darkens everything behind and keeps the pointer from it.</summary>
    public static Shade AddMask(this SceneObject parent, float alpha = 0.7f)
    {
        var mask = parent.AddNode("mask");
        var shade = mask.Add(new Shade(Painter.Ink.WithAlpha(alpha)));
        mask.Add<Stretch>();
        mask.Add<HitBox>();
        return shade;
    }

    /// <summary>Draws pictures in the background that will soon be seen, so that nobody waits for them.</summary>
    public static void Prepare(params ReadOnlySpan<string> pictures)
    {
        if (!Pictures.DrawsAhead) return; // nobody looks
        foreach (string name in pictures)
        {
            var picture = Pictures.Get(name);
            picture.Prepare(picture.Size);
        }
    }

    /// <summary>The answer to a click that can't be: a shake and a dull sound. Say the reason in a toast.</summary>
    /// <param name="isSilent">Another sound tells it.</param>
    public static void Refuse(SceneObject one, bool isSilent = false)
    {
        if (!isSilent) AudioManager.GetInstance()?.PlayWrong();
        one.StopTask(nameof(Shake));
        one.Run(Shake(one));
    }

    /// <summary>Takes no click that was on its way when it came up, and shakes then.</summary>
    public static void AddNewcomer(this SceneObject one, float? seconds = null) =>
        one.Add(new Newcomer { Seconds = seconds, Refused = () => Refuse(one, isSilent: true) });

    /// <summary>The words on a plate or a button.</summary>
    public static Label LabelOf(UIButton button) => button.Owner.Child("label")!.Need<Label>();

    /// <summary>The golden one.</summary>
    public static bool IsPlate(this UIButton button) => button.NormalSprite == "frame_plate";

    /// <summary>Makes a button the golden one, or one among the others.</summary>
    public static void ShowAsPlate(this UIButton button, bool isPlate)
    {
        button.NormalSprite = isPlate ? "frame_plate" : "frame_button";
        LabelOf(button).Look = LettersOf(isPlate ? TextKind.Plate : TextKind.Button).Item2;
    }

    private static UIButton AddTextButton(
        this SceneObject parent, string frame, string text, TextKind kind, float x, float y, float width, float height, Action? clicked)
    {
        var plate = parent.AddFrame(frame, x, y, width, height);
        var label = plate.Owner.AddText(text, kind);
        label.Style = label.Style with { Fit = TextFit.Shrink, Width = width - 8, MaxLines = 1, Align = TextAlign.Center };
        label.Owner.Name = "label";
        return plate.MakeButton(clicked);
    }

    private static IEnumerator<Wait> Shake(SceneObject one)
    {
        float moved = 0;
        try
        {
            for (int step = 0; step < 16; step++)
            {
                float to = 3 * MathF.Sin(step * 1.3f) * (1 - step / 16f);
                one.Position += new Vector2(to - moved, 0);
                moved = to;
                yield return Wait.Frame;
            }
        }
        finally
        {
            one.Position -= new Vector2(moved, 0); // also when it is hidden meanwhile
        }
    }
}
