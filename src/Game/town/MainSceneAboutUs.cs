/*
 * Shows the credits in a scrolling window that starts to roll by itself after a pause. The menu
 * panel activates it and calls StartScroll, which starts a coroutine that advances the slider. The
 * flag mShouldScroll decides who leads: while it is set the coroutine moves the slider, otherwise
 * OnStep copies the view's position into it.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Whom the game thanks. The text rolls by itself.</summary>
public sealed class MainSceneAboutUs : JoyStickComponent, IJoyStickPanel
{
    private const float Width = 360, Height = 320, TextWidth = Width - 70, TextHeight = 228;

    /// <summary>Shares of the text a second.</summary>
    private const float scrollSpeed = 0.03f;

    /// <summary>Names, which are the same in every language.</summary>
    private static readonly string[] Names =
    [
        "GORVATH",
        "game-icons.net: Lorc, Delapouite & contributors\nCreative Commons Attribution 3.0",
        "Cinzel: Natanael Gama\nAlegreya Sans: Juan Pablo del Peral\nNoto Sans SC, JP: Google, Adobe\nSIL Open Font License 1.1",
        ".NET, SDL, SkiaSharp, HarfBuzz, SQLite",
    ];

    public MainScene mainScene = null!;

    /// <summary>0 at the first line, 1 at the last.</summary>
    public required Slider slider;
    public required ScrollView view;
    public required UIButton backBtn;

    /// <summary>
    /// Clearing it is the only way the roll is stopped: the coroutine tests it before each step and
    /// ends by itself.
    /// </summary>
    private bool mShouldScroll;

    public static MainSceneAboutUs Build(SceneObject scene)
    {
        // The buttons need the panel before it exists; the lambdas read this variable only when
        // clicked, after the return has assigned it.
        MainSceneAboutUs panel = null!;
        var (holder, window) = SceneWindow.Build(scene, "about_panel", Width, Height, "cm_credits", () => panel.OnBackBtnClick());
        var view = window.AddNode("view", -8, 2).Add(new ScrollView { ViewSize = new Vector2(TextWidth + 10, TextHeight) });
        view.Owner.AddNode("content").AddParagraph(string.Format(Localization.Get("at_credits"), Names), TextKind.Body, 0, 0, TextWidth, TextAlign.Center);
        var slider = window.AddScrollBar(view, Width / 2 - 22, 2, TextHeight - 16);
        return panel = holder.Add(new MainSceneAboutUs
        {
            view = view,
            slider = slider,
            backBtn = window.AddPlate("cm_back", 0, -Height / 2 + 22, () => panel.OnBackBtnClick()),
        });
    }

    public void StartScroll()
    {
        slider.Value = 0;
        mShouldScroll = true;
        Run(ScrollAboutUs());
    }

    public void StopScroll() => mShouldScroll = false;

    public void OnBackBtnClick()
    {
        mainScene.ShowMenu();
        StopScroll();
    }

    public void ProcessJoyStickInput()
    {
        var pad = GameControl.GetInstance();
        if (pad?.GetButtonDown(JoyStickControl.A) > 0 || pad?.GetButtonDown(JoyStickControl.B) > 0) backBtn.JoyStickClick();
    }

    protected override JoyStickPanelPriority Band => JoyStickPanelPriority.eToolTip;

    /// <summary>Whoever turns the wheel reads at his own pace.</summary>
    protected override void OnStep()
    {
        if (Input.WheelDelta != 0) StopScroll();
        // Not done while the text rolls, or the view's position would overwrite the coroutine's
        // progress.
        if (!mShouldScroll) slider.Value = view.Share.Y;
    }

    private IEnumerator<Wait> ScrollAboutUs()
    {
        // Gives time to read the first lines. A stop during this pause means that the loop is
        // never entered.
        yield return Wait.Seconds(3);
        while (mShouldScroll)
        {
            // Scaled by the frame's time, so the pace doesn't depend on the frame rate: at 0.03 a
            // second the whole text takes about 33 seconds.
            slider.Value += scrollSpeed * Clock.Delta;
            if (slider.Value >= 1) mShouldScroll = false;
            yield return Wait.Frame;
        }
    }
}
