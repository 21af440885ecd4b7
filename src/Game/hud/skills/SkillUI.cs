/*
 * Turns clicks on a skill bar place into a cast or a tip, and keeps its cost label and lock in
 * step with the hero. A left click passes the guards in OnLeftClick, then goes to CastOn for a
 * skill aimed at the hero himself, or to Aim for others. A refusal ends in Refuse or in CastOn's
 * own branches, and OnStep repaints the place from skill and currentSkill.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A place for an active skill. SkillUI.Learning.cs keeps what the hero has learned, SkillUI.Aiming.cs whom he aims at.</summary>
public sealed partial class SkillUI : SkillUIBase
{
    private const string EmptySprite = "skill_default";

    public int skillIndex;
    public required Sprite lockSprite;

    /// <summary>Around the one whose target is being chosen.</summary>
    public required Sprite aimedFrame;

    /// <summary>The mana that a cast costs.</summary>
    public required Label costLabel;

    private bool mIsUnLock;
    /// <summary>
    /// Clock.RealTime of the last cast by CastOn, handed to CheckUseByClick; before the first cast
    /// it lies infinitely far back.
    /// </summary>
    private double usedAt = double.NegativeInfinity;

    /// <summary>The hero's level allows a skill here.</summary>
    public bool UnLock
    {
        get => mIsUnLock;
        set
        {
            mIsUnLock = value;
            lockSprite.Owner.SetActive(!value);
        }
    }

    public override void OnLeftClick()
    {
        if (!GameData.CheckUseByClick(Owner, usedAt)) return;
        var hero = Hero.GetCurHero();
        // From here on hero and skill are used without a null check, so CheckIsMagicEnable has to
        // return false when either is missing.
        if (!SkillBase.CheckIsMagicEnable(hero, skill, true) || !isEnable)
        {
            Refuse();
            return;
        }
        hero!.SetReleaseState(skillIndex, SkillReleaseState.eWaitForSetTarget);
        if (skill!.isTargetSelf) CastOn(hero);
        else Aim(hero);
    }

    public override void OnRightClick()
    {
        // While a target is being chosen, a right click only ends the choice and shows no tip.
        if (GameData.IsDirectionLayerActiving()) GameData.ClearDirectionLayer();
        else if (skill?.attr is { } row)
            {
                string detail = $"{row.skillDetail}\n[ffb30e]{row.GetSkillCost()}[-]";
                CommonTooltip.Instance?.ShowSkillTip(true, row.skillName, detail, row.NormalSprite, isNew: false, skillIndex);
            }
    }

    internal string Tell()
    {
        // Without a hero the level is null, and Format leaves its place blank.
        if (!UnLock) return string.Format(Localization.Get("at_reach_level_to_unlock_skill_bar"), Hero.GetCurHero()?.skillbarUnLockLevel[skillIndex]);
        return skill?.attr is { } row ? HoverTip.Compose(row.skillName, row.skillDetail, row.GetSkillCost()) : Localization.Get("at_skill_place_free");
    }

    protected override void OnStep()
    {
        // Comes first because the base sets imageButton.IsUsable from the hero's mana, and the
        // colour below is read from it.
        base.OnStep();
        aimedFrame.Owner.SetActive(currentSkill == this);
        costLabel.Owner.SetActive(skill != null);
        if (skill?.attr is not { } row) return;
        costLabel.Text = $"{row.FullCost}";
        var color = imageButton.IsUsable ? UI.Mana : UI.Worse;
        if (costLabel.Look.Color != color) costLabel.Look = costLabel.Look with { Color = color };
    }

    private void Refuse()
    {
        // A place that has a skill on an enabled bar gets no toast here, only the refusal.
        UI.Refuse(Owner, isSilent: true);
        if (skill is null) CommonTooltip.Instance?.ShowToast(Tell(), 3, false);
        else if (!isEnable) CommonTooltip.Instance?.ShowToast(GameData.TellKeeper(SkillLockAffix.Keeper, MonsterAffixType.eSkillLock), 3, false);
    }

    private void CastOn(Hero hero)
    {
        // This way out skips EventWork, which the other outcomes reach, even a failed trigger or a
        // cast that IsMeant turns down.
        if (skill!.CheckActive())
        {
            UI.Refuse(Owner, isSilent: true);
            return;
        }
        if (!skill.CheckIsTrigger(hero))
        {
            UI.Refuse(Owner);
            CommonTooltip.Instance?.ShowToast(Localization.Get(skill.Refusal), 3, false);
        }
        else if (CommonTooltip.IsMeant(skill.IsWasted(hero), skill, Owner))
        {
            usedAt = Clock.RealTime;
            skill.SetTarget(hero);
            currentType = SkillType.eUnknow;
        }
        GameData.EventWork();
    }
}
