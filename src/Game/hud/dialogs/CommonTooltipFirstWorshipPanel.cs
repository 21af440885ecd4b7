/*
 * Explains worship in a hint and then plays a short prayer. Begin shows the hint; confirming it,
 * by button or Escape, hides it and starts a position and a scale tween together. When the
 * position tween ends, a delayed routine announces the god and closes the panel. The flag
 * mAnimating guards that chain from the confirmation to its end.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Tells what it means to follow a god, once; then the hero prays.</summary>
public sealed class CommonTooltipFirstWorshipPanel : CommonTooltipPanelBase
{
    private const float Width = 300, Height = 172;

    public required Sprite hintBgSprite;
    public required Label titleLabel, detailLabel;
    public required PositionTween prayTweenPosition;
    public required ScaleTween prayTweenScale;

    /// <summary>
    /// True from the confirmation until the routine closes the panel. Begin clears it, or a new
    /// opening could refuse its answer.
    /// </summary>
    private bool mAnimating;

    public static SceneObject Build()
    {
        var root = new SceneObject("first_god_worship_panel");
        root.Add<Panel>();
        var hint = UI.Window("hint", Width, Height, "cm_tip");
        hint.SetParent(root);
        var prayer = root.AddSprite("first_prayer").Owner;
        var panel = root.Add(new CommonTooltipFirstWorshipPanel
        {
            hintBgSprite = hint.Need<Sprite>(),
            titleLabel = hint.Child("title")!.Need<Label>(),
            detailLabel = hint.AddParagraph("", TextKind.Story, UI.Padding - Width / 2, Height / 2 - 46, Width - 2 * UI.Padding),
            prayTweenPosition = prayer.Add(new PositionTween { From = new Vector2(0, -260), Duration = 0.9f, Easing = Easing.Out }),
            prayTweenScale = prayer.Add(new ScaleTween { From = new Vector2(0.4f), Duration = 0.9f, Easing = Easing.Out }),
        });
        hint.AddPlate("cm_pray", 0, 25 - Height / 2, panel.OnConfirmBtnClick, 120);
        // Only this tween reports its end, so the closing routine starts once. Both tweens last
        // 0.9 seconds, so the scale has no need to report too.
        panel.prayTweenPosition.Finished = panel.OnTweenPositionEnd;
        return root;
    }

    public override void Begin()
    {
        base.Begin();
        mAnimating = false;
        hintBgSprite.Owner.SetActive(true);
        prayTweenPosition.Reset();
        (titleLabel.Text, detailLabel.Text) = (Localization.Get("cm_tip"), Localization.Get("at_first_worship_tip"));
    }

    public override void OnBgMaskClick() { }

    public override void OnEscapeClick() => OnConfirmBtnClick();

    public void OnConfirmBtnClick()
    {
        // A second click or Escape during the prayer would otherwise start the tweens again.
        if (mAnimating) return;
        mAnimating = true;
        hintBgSprite.Owner.SetActive(false);
        // Each tween is reset first, so that it plays from its start when the panel is used again.
        foreach (var tween in (Tween[])[prayTweenPosition, prayTweenScale])
        {
            tween.Reset();
            tween.PlayForward();
        }
    }

    public void OnTweenPositionEnd() => Run(DelayMethod());

    /// <summary>
    /// Waits half a second after the tween, so the panel closes about 1.4 seconds after the
    /// confirmation. Without a current god there is no news, but the panel closes all the same.
    /// </summary>
    private IEnumerator<Wait> DelayMethod()
    {
        yield return Wait.Seconds(0.5f);
        if (GodAttribute.curGod is { } god)
            CommonTooltip.Instance?.ShowNews(string.Format(Localization.Get("at_have_believe_god"), god.name, god.ringName), 3);
        mAnimating = false;
        UnShow();
    }
}
