namespace Gorvath;

/// <summary>A deep cut, and smaller ones each round after it.</summary>
public sealed class HeroBleedingSkill : MultiTargetsSkillBase
{
    private const float Cut = 0.9f, Drip = 0.17f;

    public HeroBleedingSkill() => isTargetActive = isClearByLevel = true;

    /// <summary>It bleeds at once, so that the player sees whom the stab will meet.</summary>
    public override bool Init()
    {
        if (!base.Init()) return false;
        target.SetDeBufferEffect(true, ActorDebuffState.eBleed);
        return true;
    }

    public override void EndWork()
    {
        if (!target.IsHasDebuffState(ActorDebuffState.eBleed)) target.SetDeBufferEffect(false, ActorDebuffState.eBleed);
    }

    public override bool DoWork()
    {
        if (!base.DoWork() || owner is null) return false;
        float share = isUsed ? Drip : Cut;
        isUsed = true;
        int damage = Math.Max(Rates.ShareUp(owner.GetFinalDmg(EquipSlot.eMainHand), share), 1);
        target.BePhysicalAttacked(owner, damage, EquipSlot.eMainHand, isBeatBack: false, needSound: true);
        return true;
    }

    protected override bool IsOfUseOn(Actor actor) => actor.Feels(AttackMode.ePhysicalAttack);
}
