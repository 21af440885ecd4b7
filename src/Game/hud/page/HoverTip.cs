using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// Tells what an object of the page is, while the pointer rests on it, and at once when somebody asks by a right click or a long
/// press. Where that opens a sheet, the sheet tells it; its component comes first on the object.
/// </summary>
public sealed class HoverTip : Component, IPointerTarget
{
    private const float Width = 170, Margin = 9, Gap = 6, EdgeOfScreen = 5, PageEdge = 133;

    private SceneObject? shown;
    private CommonTooltipPanelBase? before;

    /// <summary>So long the pointer rests before it opens. What must be known before a click comes at once.</summary>
    public float Delay { get; init; } = 0.3f;

    /// <summary>It covers the board rather than the page. In a window it stands below its object, and leaves the line free that is read.</summary>
    public bool IsOnPage { get; init; } = true;

    /// <summary>Read each time it opens; nothing opens for an empty text.</summary>
    public required Func<string> Text { get; init; }

    /// <summary>The name stands out, the cost comes last.</summary>
    public static string Compose(string? name, string? detail, string cost = "") =>
        $"[ffe6b0]{name}[-]" + (string.IsNullOrEmpty(detail) ? "" : $"\n{detail}") + (cost == "" ? "" : $"\n[ffb30e]{cost}[-]");

    /// <summary>The same from keys.</summary>
    public static HoverTip Of(string name, string detail = "") =>
        new() { Text = () => Compose(Localization.Get(name), detail == "" ? "" : Localization.Get(detail)) };

    /// <summary>A value of the hero. What a point of stamina gives, and how hard a critical blow is, differs between heroes.</summary>
    public static HoverTip OfStat(string name)
    {
        string Detail(Hero? hero) => string.Format(Localization.Get(name + "_detail"), hero?.GetStamina2Hp(), hero?.GetFixCritical());
        return new() { Text = () => Compose(Localization.Get(name), Detail(Hero.GetCurHero())) };
    }

    void IPointerTarget.OnPointerHover(bool isOver)
    {
        Close();
        if (isOver) Run(Open());
    }

    void IPointerTarget.OnPointerPress(bool isDown)
    {
        if (!isDown) return; // what a long press has opened is read when the finger is gone
        Close();
        before = CommonTooltipPanelBase.currentPanel;
    }

    void IPointerTarget.OnPointerClick(int button)
    {
        if (button == Input.RightButton) Answer();
    }

    bool IPointerTarget.OnPointerLongPress() => Answer();

    protected override void OnDisabled() => Close();

    private void Close()
    {
        StopTask(nameof(Open));
        shown?.Destroy();
        shown = null;
    }

    private IEnumerator<Wait> Open()
    {
        yield return Wait.Seconds(Delay);
        Show();
    }

    private bool Answer()
    {
        if (CommonTooltipPanelBase.currentPanel != before) return false;
        Close();
        Show();
        return shown != null;
    }

    private void Show()
    {
        if (Text() is { Length: > 0 } text) shown = Templates.Make(() => Build(text));
    }

    private SceneObject Build(string text)
    {
        var tip = new SceneObject("hover_tip") { Layer = UI.DialogLayer + 1 };
        var frame = tip.AddFrame("frame_tip", 0, 0, Width, 10);
        var label = tip.AddParagraph("", TextKind.Body, Margin - Width / 2, 0, Width - 2 * Margin);
        label.Text = text;
        frame.Height = label.Height + 2 * Margin;
        label.Owner.Position = label.Owner.Position with { Y = label.Height / 2 };
        tip.Add(new Panel());
        tip.Add(new AlphaTween { Duration = 0.1f, PlaysAtOnce = true });
        tip.Position = PlaceFor(new Vector2(Width, frame.Height));
        return tip;
    }

    /// <summary>Near the object, and always whole on the screen.</summary>
    private Vector2 PlaceFor(Vector2 size)
    {
        var around = Get<Widget>()?.CanvasBounds ?? Box.Around(Owner.WorldPosition, Vector2.Zero);
        float x = around.Center.X > 0 ? MathF.Min(around.Left, PageEdge) - Gap - size.X / 2 : around.Right + Gap + size.X / 2, y = around.Center.Y;
        if (!IsOnPage) (x, y) = (around.Right - size.X / 2, around.Bottom - Gap - size.Y / 2);
        float highest = (Screen.CanvasHeight - size.Y) / 2 - EdgeOfScreen;
        return new Vector2(x, Math.Clamp(y, -highest, highest));
    }
}
