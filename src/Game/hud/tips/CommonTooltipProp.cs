/*
 * Shows a prop with its cost and uses, and offers to throw it away. Begin fills the window from
 * attr and picks one of two button rows. The throw button asks first and closes the tip; the
 * answer comes back later through OnHintButtonClick, which still needs mIndex. End lets a waiting
 * tutorial go on.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Explains a prop, and lets the hero throw away one that he carries.</summary>
public class CommonTooltipProp : CommonTooltipPanelBase, IHintTarget
{
    /// <summary>The tutorial goes on when the tip closes.</summary>
    public static bool addTutorialIndexWhenClose;

    public PropAttribute? attr;

    /// <summary>Its place on the prop bar.</summary>
    public int mIndex;
    public int propUseCount;

    /// <summary>It can be thrown away.</summary>
    public bool needDrop;
    public required Label nameLabel, detailLabel;
    public required Sprite iconSprite;
    public required UIButton confirmBtn, closeBtn, tutorialBtn;

    public static SceneObject Build()
    {
        var frame = TipFrame.Build("prop_tips");
        // The throw button's lambda captures the variable, not its value, so it sees the tip that
        // the next statement assigns.
        CommonTooltipProp tip = null!;
        tip = frame.Owner.Add(new CommonTooltipProp
        {
            nameLabel = frame.nameLabel,
            detailLabel = frame.detailLabel,
            iconSprite = frame.iconSprite,
            confirmBtn = frame.AddButton("cm_hud_throw", -57, () => tip.OnThrowBtnClick()),
            closeBtn = frame.AddPlate("cm_hud_close", 57, static () => CommonTooltip.Instance?.ShowPropTip(false)),
            tutorialBtn = frame.AddPlate("cm_hud_close", 0, static () => CommonTooltip.Instance?.ShowPropTip(false)),
        });
        frame.newMark.SetActive(false);
        return frame.Owner;
    }

    public override void Begin()
    {
        // With no attr the labels and the picture keep what they showed before.
        if (attr is { } prop)
        {
            (nameLabel.Text, iconSprite.SpriteName) = (prop.name, prop.spriteName);
            detailLabel.Text = $"{prop.detail}\n[ffb30e]{prop.GetCostAndUses(propUseCount)}[-]";
        }
        // Decides the foot: Throw at -57 with Close at 57, or a single Close at 0. The tutorial
        // gets the single one even when needDrop is set.
        bool canThrow = needDrop && GameData.curSceneType != SceneType.eTutorial;
        confirmBtn.Owner.SetActive(canThrow);
        closeBtn.Owner.SetActive(canThrow);
        tutorialBtn.Owner.SetActive(!canThrow);
        Get<TipFrame>()!.Fit();
        base.Begin();
    }

    public override void End()
    {
        base.End();
        // Comes after base.End, so the next step starts once this tip has ended. GoOnAfter clears
        // the flag only in the tutorial, and otherwise leaves it as it is.
        TutorialTip.GoOnAfter(ref addTutorialIndexWhenClose);
    }

    public void OnThrowBtnClick()
    {
        // Passes itself as the one to be answered; until then nothing is thrown away.
        CommonTooltip.Instance?.Ask(string.Format(Localization.Get("at_really_want_to_throw_prop"), attr?.name), this, isLoss: true);
        UnShow();
    }

    /// <summary>The answer: 0 throws it away.</summary>
    public void OnHintButtonClick(int index)
    {
        if (index != 0) return;
        PropUIManager.GetPropSlotAtIndex(mIndex)?.Owner.SetActive(false);
        if (GameData.IsInitialLevel()) GameData.StashData(false); // or a crash brings it back
    }
}
