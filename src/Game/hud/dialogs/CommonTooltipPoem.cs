using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The verses at the end of a won run, typed letter by letter beside the way home.</summary>
public sealed class CommonTooltipPoem : CommonTooltipPanelBase
{
    private const string Picture = "homecoming";
    private const int Lines = 10;
    private const float LineHeight = 24, ViewHeight = 280, ViewWidth = 340, ButtonWidth = 130;

    /// <summary>Where the verses begin, from the middle and from the edge of a narrow screen.</summary>
    private const float Left = -290, Margin = 18;

    /// <summary>Shares of the way a second, once all is typed.</summary>
    private const float scrollSpeed = 0.05f;

    /// <summary>Seconds: before the first letter, for each letter, and after the last one.</summary>
    private const float preDelay = 2, wordTypeSpeed = 0.15f, afterDelay = 2;

    private const float FadeSeconds = 1.2f;

    /// <summary>An alphabet needs three letters for what one sign says.</summary>
    private static int LettersAtOnce => GameData.IsWrittenWide ? 1 : 3;

    /// <summary>The run is won; its page is still to come.</summary>
    public static bool isShowing;

    public required ScrollView scroll;
    public required Label[] labels;

    public static SceneObject Build()
    {
        var root = new SceneObject("poem");
        root.Add<Panel>();
        var picture = root.AddSprite(Picture).Owner;
        picture.Add<HitBox>();
        picture.Add(new AlphaTween { Duration = FadeSeconds, Easing = Easing.Out, PlaysWhenShown = true });
        float left = MathF.Max(Left, Margin - Screen.CanvasWidth / 2);
        var view = root.AddNode("view", left + ViewWidth / 2, 16);
        var content = view.AddNode("content");
        var panel = root.Add(new CommonTooltipPoem
        {
            labels = [.. Enumerable.Range(0, Lines).Select(i => AddLine(content, (Lines / 2f - i - 0.5f) * LineHeight))],
            scroll = view.Add(new ScrollView { ViewSize = new Vector2(ViewWidth, ViewHeight) }),
        });
        var end = root.AddPlate("cm_poem_end", left + ButtonWidth / 2, -150, panel.OnCloseClick, ButtonWidth);
        end.Owner.Add(new AlphaTween { Delay = FadeSeconds, Duration = 0.4f, PlaysWhenShown = true });
        return root;
    }

    /// <summary>The way home is large: it is drawn while the boss still falls.</summary>
    public static void Prepare() => UI.Prepare(Picture);

    public override void Begin()
    {
        base.Begin();
        isShowing = true;
        scroll.ResetOffset();
        for (int i = 0; i < labels.Length; i++) (labels[i].Text, labels[i].ShownCount) = (Localization.Get($"cm_poem_detail_{i + 1}"), 0);
        StopTask(nameof(TypeWords));
        Run(TypeWords());
    }

    public override void OnBgMaskClick() { }

    public override void OnEscapeClick() { }

    public override bool DoCommonTooltipStickInput()
    {
        if (GameControl.GetInstance()?.GetButtonDown(JoyStickControl.A) is not > 0) return false;
        OnCloseClick();
        return true;
    }

    /// <summary>On to the page with score and coins.</summary>
    public void OnCloseClick()
    {
        CommonTooltip.Instance?.ShowGameOver(true, isGameOver: true);
        CommonTooltip.Instance?.ShowPoem(false);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        isShowing = false;
    }

    /// <summary>The longest reach into the light.</summary>
    private static Label AddLine(SceneObject content, float y)
    {
        var line = content.AddText("", TextKind.Story, -ViewWidth / 2, y, TextAlign.Left);
        line.Look = line.Look with { Outline = 1 };
        return line;
    }

    private IEnumerator<Wait> TypeWords()
    {
        yield return Wait.Seconds(preDelay);
        foreach (var label in labels)
        {
            do
            {
                yield return Wait.Seconds(wordTypeSpeed);
                label.ShownCount += LettersAtOnce;
            }
            while (label.ShownCount < label.Letters.Text.Length);
        }
        yield return Wait.Seconds(afterDelay);
        for (float share = 0; share < 1; share += scrollSpeed * Clock.Delta)
        {
            scroll.Share = new Vector2(0, share);
            yield return Wait.Frame;
        }
    }
}
