using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The verses at the end of a won run, typed letter by letter.</summary>
public sealed class CommonTooltipPoem : CommonTooltipPanelBase
{
    private const int Lines = 10;
    private const float LineHeight = 24, ViewHeight = 280;

    /// <summary>Shares of the way a second, once all is typed.</summary>
    private const float scrollSpeed = 0.05f;

    /// <summary>Seconds: before the first letter, for each letter, and after the last one.</summary>
    private const float preDelay = 2, wordTypeSpeed = 0.15f, afterDelay = 2;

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
        root.AddMask(0.74f); // the last board is still to be seen
        var view = root.AddNode("view", 0, 10);
        var content = view.AddNode("content");
        var panel = root.Add(new CommonTooltipPoem
        {
            labels = [.. Enumerable.Range(0, Lines).Select(i => content.AddText("", TextKind.Story, 0, (Lines / 2f - i - 0.5f) * LineHeight))],
            scroll = view.Add(new ScrollView { ViewSize = new Vector2(460, ViewHeight) }),
        });
        root.AddPlate("cm_poem_end", 0, -150, panel.OnCloseClick, 130);
        return root;
    }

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
        CommonTooltip.Instance?.ShowGameOver(true, true);
        CommonTooltip.Instance?.ShowPoem(false);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        isShowing = false;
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
