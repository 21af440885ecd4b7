/*
 * Switches the skill bar on and off as a whole and keeps that state, which SkillUI reads through
 * mInstance.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The skill bar.</summary>
public sealed class SkillPanel : Component
{
    public static SkillPanel? mInstance;

    public required SkillUI[] skillList;

    private bool mSkillEnable = true;

    public bool IsSkillEnable() => mSkillEnable;

    public void SetSkillEnable(bool enable)
    {
        if (mSkillEnable == enable) return;
        mSkillEnable = enable;
        // Empty and closed places stay uncovered; SkillUI.InitSkill covers a skill that is learned
        // meanwhile.
        foreach (var slot in skillList) slot.disableSprite.Owner.SetActive(!enable && slot.skill != null && slot.UnLock);
    }

    protected override void OnCreated() => mInstance = this;
}
