namespace Gorvath;

/// <summary>His blows always hit, and after a round of fighting he drinks what they did.</summary>
public sealed class HeroSuckSkill : HeroSelfSkill
{
    /// <summary>While he drinks, his blows look like bats.</summary>
    public static bool isInSuckSkill;

    public HeroSuckSkill()
    {
        worksAtOnce = true;
        buffType = BuffType.eBuff;
    }

    public override bool DoWork()
    {
        bool isFirst = !isUsed;
        if (!base.DoWork()) return false;
        target.AddBuffState(ActorBuffState.eHitCall);
        bool hasFought = target.attackActor != null || target.beAttackActor != null;
        if (!isFirst && hasFought && FinalDmg is > 0 and var drunk) target.RestoreHp(drunk);
        return true;
    }

    public override void EndWork()
    {
        isInSuckSkill = false;
        ShowIcon(ActorBuffState.eSuckAttack, 0);
    }

    protected override void Apply()
    {
        isInSuckSkill = true;
        ShowIcon(ActorBuffState.eSuckAttack, 1);
    }
}
