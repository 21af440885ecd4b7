using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// A short message that goes by itself. There is one place for it, and the answer to a click takes it at once; <see cref="Tidings"/>
/// wait for it. On a board it lies below the cells, however long it is. It never lies on what is being read, and comes back
/// when that closes.
/// </summary>
public sealed class CommonToolTipToast : QVXPanel
{
    /// <summary>With its frame it fits between the rails of the page: bottle and bars stay free.</summary>
    private const int maxWidth = 316;

    private const float Gap = 2, Letters = 10.5f, LeastLetters = 8;

    /// <summary>In the temple, between the difficulties and the doors: highest edge.</summary>
    private const float AboveDoors = -30;

    private static readonly Vector2 Room = new(28, 11);

    public required Label label;
    public required Sprite back;

    /// <summary>Where it lies unless something is read there.</summary>
    private Vector2 home;

    public static SceneObject Build()
    {
        var root = new SceneObject("toast", isActive: false);
        root.Add(new Panel { Depth = 10 });
        root.Add(new Newcomer { Seconds = Newcomer.Unforeseen }); // for warnings
        var back = root.AddFrame("frame_toast", 0, 0, 100, 24);
        back.Owner.Add(new AlphaTween { Duration = 0.12f });
        back.Owner.Add(new PositionTween { From = new Vector2(0, -6), Duration = 0.16f, Easing = Easing.Out });
        var label = back.Owner.AddText("", TextKind.Body);
        label.Style = label.Style with { Role = FontRole.Strong, Size = Letters };
        root.Add(new CommonToolTipToast { label = label, back = back });
        return root;
    }

    /// <summary>In the halls the way down is below, and nobody fights.</summary>
    private static bool IsOnBoard => !GameScenes.IsLoaded(GameData.GetMainLevelName())
        && !GameScenes.IsLoaded(GameData.GetGorvathShopLevelName()) && !GameScenes.IsLoaded(GameData.GetGorvathGodLevelName());

    /// <summary>Between the lowest cells and the edge of the screen.</summary>
    private static float MostHeight => GameMacro.PagePlaceOfBoard.Bottom + Screen.CanvasHeight / 2 - 3 * Gap - Room.Y;

    /// <param name="delay">Seconds until it goes; the earliest end of several counts.</param>
    public void Show(string toast, float delay, bool forceCenter)
    {
        Owner.SetActive(true);
        label.Text = toast;
        label.Style = StyleOf(toast);
        back.Size = label.Size + Room;
        if (IsOnBoard && !forceCenter) home = GameMacro.PagePlaceOfBoard.Center with { Y = (back.Height - Screen.CanvasHeight) / 2 + 2 * Gap };
        else home = forceCenter || GameScenes.IsLoaded(GameData.GetMainLevelName()) ? Vector2.Zero : GameMacro.PagePlaceOfBoard.Center;
        if (GameScenes.IsLoaded(GameData.GetGorvathGodLevelName()) && !forceCenter) home.Y = AboveDoors - back.Height / 2;
        KeepOff();
        foreach (var tween in back.Owner.All<Tween>())
        {
            tween.Reset();
            tween.PlayForward();
        }
        Run(HideLater(delay));
    }

    /// <summary>Whether it can be read where it lies.</summary>
    internal bool HasRoom(string text) => StyleOf(text).Size >= LeastLetters;

    protected override void OnStep() => KeepOff();

    /// <summary>Wide words wrap; on a board many lines have smaller letters.</summary>
    private TextStyle StyleOf(string text)
    {
        var style = label.Style with { Fit = TextFit.Free, Size = Letters, Width = 0, Height = 0 };
        var letters = new TextLayout(text, style);
        if (letters.Width > maxWidth) letters = new TextLayout(text, style = style with { Fit = TextFit.Grow, Width = maxWidth });
        if (!IsOnBoard || letters.Height <= MostHeight) return style;
        float size = new TextLayout(text, style with { Fit = TextFit.Shrink, Width = maxWidth, Height = MostHeight }).Size;
        return style with { Size = size };
    }

    /// <summary>Above the open windows, or below them where there is more room. Where it hides nothing it stays.</summary>
    private void KeepOff()
    {
        var place = home;
        if (BeingRead.Place is { } read && !Box.Around(home, back.Size).Cut(read).IsEmpty)
        {
            float half = Screen.CanvasHeight / 2, own = back.Height / 2, highest = half - own - Gap;
            float above = half - read.Top, below = half + read.Bottom;
            float y = above >= back.Height + 2 * Gap || above >= below ? read.Top + Gap + own : read.Bottom - Gap - own;
            place = new Vector2(read.Center.X, Math.Clamp(y, -highest, highest));
        }
        if (Owner.Position != place) Owner.Position = place;
    }

    private IEnumerator<Wait> HideLater(float delay)
    {
        yield return Wait.Seconds(delay);
        Owner.SetActive(false);
    }
}
