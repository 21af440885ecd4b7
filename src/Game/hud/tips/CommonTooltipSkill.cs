/*
 * Shows a skill from the bar or from elsewhere, and offers to forget it if it has a place on the
 * bar. Begin fills the window from the public fields and chooses the buttons. Forgetting takes a
 * question, whose answer reaches OnHintButtonClick after this tip has closed and goes on to
 * SkillUI.ResetSlot.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Explains a skill, and lets the hero forget it.</summary>
public class CommonTooltipSkill : CommonTooltipPanelBase, IHintTarget
{
    /// <summary>The tutorial goes on when the tip closes.</summary>
    public static bool addTutorialIndexWhenClose;

    public string mSkillName = "", mDetail = "", mIconName = "";
    public bool mIsNew;

    /// <summary>Its place on the skill bar; below 0 it has none, and can't be forgotten.</summary>
    public int mSlotIndex;
    public required Sprite skillSprite;
    public required Label skillNameLabel, skillDetailLabel;
    public required SceneObject isNewObj;
    public required UIButton closeBtnInTutorial, closeBtn, forgetBtn;

    public static SceneObject Build()
    {
        var frame = TipFrame.Build("skill_tips");
        // Assigned only after the object is built; the lambdas read the variable at the click,
        // when it is set.
        CommonTooltipSkill tip = null!;
        tip = frame.Owner.Add(new CommonTooltipSkill
        {
            skillSprite = frame.iconSprite,
            skillNameLabel = frame.nameLabel,
            skillDetailLabel = frame.detailLabel,
            isNewObj = frame.newMark,
            closeBtnInTutorial = frame.AddPlate("cm_hud_close", 0, () => tip.OnCloseBtnClick()),
            closeBtn = frame.AddPlate("cm_hud_close", 57, () => tip.OnCloseBtnClick()),
            forgetBtn = frame.AddButton("cm_hud_forget", -57, () => tip.OnForgetBtnClick()),
        });
        return frame.Owner;
    }

    public override void Begin()
    {
        // All three must hold: slot 0 on level 1 outside the tutorial can be forgotten, but the
        // same slot on level 0, or slot -1 anywhere, gets the single Close at 0.
        bool canForget = mSlotIndex >= 0 && GameData.curSceneType != SceneType.eTutorial && GameData.GetCurrentLevel() > 0;
        closeBtnInTutorial.Owner.SetActive(!canForget);
        closeBtn.Owner.SetActive(canForget);
        forgetBtn.Owner.SetActive(canForget);
        (skillNameLabel.Text, skillDetailLabel.Text, skillSprite.SpriteName) = (mSkillName, mDetail, mIconName);
        isNewObj.SetActive(mIsNew);
        // After the buttons, mark and texts, because Fit measures the text and asks whether the
        // mark is active.
        Get<TipFrame>()!.Fit();
        base.Begin();
    }

    public override void End()
    {
        base.End();
        TutorialTip.GoOnAfter(ref addTutorialIndexWhenClose);
    }

    public void OnCloseBtnClick() => UnShow();

    public void OnForgetBtnClick()
    {
        // mSlotIndex has to stay unchanged until the answer, because OnHintButtonClick reads it
        // then.
        CommonTooltip.Instance?.Ask(string.Format(Localization.Get("at_really_want_to_throw_skill"), mSkillName), this, isLoss: true);
        UnShow();
    }

    /// <summary>The answer: 0 forgets.</summary>
    public void OnHintButtonClick(int index)
    {
        if (index == 0) SkillUI.ResetSlot(mSlotIndex);
    }
}
