/*
 * Lets a monster cast a second skill on the hero. On the first DoWork the subclass makes it in
 * GenerateSkill and keeps it in skill; if that stays null, nothing is cast. When the rate and
 * CheckTriggerState allow it, Fire sets its attributes, owner and target.
 */
namespace Gorvath;

/// <summary>Casts an effect on the hero.</summary>
public abstract class MonsterSkillBySkillBase : MonsterSkillBase
{
    /// <summary>Only after a blow of the monster.</summary>
    public bool isNeedAtk;

    /// <summary>Made when it first runs.</summary>
    public SkillBase? skill;

    public override bool DoWork()
    {
        if (!isUsed)
        {
            isUsed = true;
            GenerateSkill();
        }
        // The rate is rolled before the trigger state is checked, and base.DoWork follows whether
        // or not it fired.
        if (skill != null && GetTargetHero() is { } hero && CommonUtils.CheckRate(attr.triggerRate) && CheckTriggerState()) Fire(skill, hero);
        return base.DoWork();
    }

    public abstract void GenerateSkill();

    public virtual bool CheckTriggerState() =>
        !isNeedAtk || owner is { beAttackActor: not null } && !owner.IsHasBehaviorState(ActorBehaviorState.eCanNotHurt);

    public SkillBaseAttribute GetSkillAttribute() => new() { round = attr.round, val = attr.val, skillName = attr.skillName, skillDetail = attr.skillDetail };

    private void Fire(SkillBase effect, Hero hero)
    {
        (effect.isRoot, effect.isSetReleaseState) = (true, false);
        effect.SetSkillAttr(GetSkillAttribute());
        effect.SetOwner(owner);
        effect.SetTarget(hero);
        if (effect.IsAttached) effect.AutoWork();
        TellName();
        DecTriggerCount();
    }
}
