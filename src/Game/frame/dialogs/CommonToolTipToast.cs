using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// A short message that goes by itself. There is one: a new message takes the place of the old one. It never lies on what is
/// being read, not even when that opens later. On a board it lies in the middle; long words would hide too much there, and lie below.
/// </summary>
public sealed class CommonToolTipToast : QVXPanel
{
    /// <summary>With its frame it fits between the rails of the page: bottle and bars stay free.</summary>
    private const int maxWidth = 316;

    private const float Gap = 2;

    private static readonly Vector2 Room = new(28, 11);

    public required Label label;
    public required Sprite back;

    public static SceneObject Build()
    {
        var root = new SceneObject("toast", isActive: false);
        root.Add(new Panel { Depth = 10 });
        root.Add(new Newcomer { Seconds = Newcomer.Unforeseen }); // for warnings
        var back = root.AddFrame("frame_toast", 0, 0, 100, 24);
        back.Owner.Add(new AlphaTween { Duration = 0.12f });
        back.Owner.Add(new PositionTween { From = new Vector2(0, -6), Duration = 0.16f, Easing = Easing.Out });
        var label = back.Owner.AddText("", TextKind.Body);
        label.Style = label.Style with { Role = FontRole.Strong, Size = 10.5f };
        root.Add(new CommonToolTipToast { label = label, back = back });
        return root;
    }

    /// <param name="delay">Seconds until it goes; the earliest end of several counts.</param>
    public void Show(string toast, float delay, bool forceCenter)
    {
        Owner.SetActive(true);
        bool isCentered = forceCenter || GameScenes.IsLoaded(GameData.GetMainLevelName());
        label.Style = label.Style with { Fit = TextFit.Free };
        label.Text = toast;
        bool isLong = label.Width > maxWidth;
        if (isLong) label.Style = label.Style with { Fit = TextFit.Grow, Width = maxWidth };
        back.Size = label.Size + Room;
        var board = GameMacro.PagePlaceOfBoard.Center;
        // In the halls the way down is below.
        bool isInHall = GameScenes.IsLoaded(GameData.GetGorvathShopLevelName()) || GameScenes.IsLoaded(GameData.GetGorvathGodLevelName());
        float lowest = (back.Height - Screen.CanvasHeight) / 2 + 2 * Gap;
        Owner.Position = isCentered ? Vector2.Zero : board with { Y = isLong && !isInHall ? lowest : board.Y };
        KeepOff();
        foreach (var tween in back.Owner.All<Tween>())
        {
            tween.Reset();
            tween.PlayForward();
        }
        Run(HideLater(delay));
    }

    protected override void OnStep() => KeepOff();

    /// <summary>Above the open windows, or below them where there is more room. Where it hides nothing it stays.</summary>
    private void KeepOff()
    {
        if (BeingRead.Place is not { } read || back.CanvasBounds.Cut(read).IsEmpty) return;
        float half = Screen.CanvasHeight / 2, own = back.Height / 2, highest = half - own - Gap;
        float above = half - read.Top, below = half + read.Bottom;
        float y = above >= back.Height + 2 * Gap || above >= below ? read.Top + Gap + own : read.Bottom - Gap - own;
        Owner.Position = new Vector2(read.Center.X, Math.Clamp(y, -highest, highest));
    }

    private IEnumerator<Wait> HideLater(float delay)
    {
        yield return Wait.Seconds(delay);
        Owner.SetActive(false);
    }
}
