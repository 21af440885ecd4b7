/*
 * Shoots a single fireball at main-hand damage, with a drawn number of hits.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A ball of fire that may burn more than once.</summary>
public sealed class HeroFireBallMultiSkill : SkillBase
{
    public HeroFireBallMultiSkill() => isTargetActive = true;

    public override bool DoWork()
    {
        if (!base.DoWork()) return false;
        if (!isUsed && owner != null) SkillFxManager.FireBallShot(owner, target, GetHits(), owner.GetFinalDmg(EquipSlot.eMainHand));
        isUsed = true;
        return true;
    }

    protected override bool IsOfUseOn(Actor actor) => actor.Feels(AttackMode.eMagicAttack);

    /// <summary>
    /// The arms are tried in order, so the limits add up: an even draw gives 8 hits in 8% of casts,
    /// 4 in 12%, 2 in 20% and 1 in 60%.
    /// </summary>
    private static int GetHits() => Chance.Rules.Fraction() switch { <= 0.08f => 8, <= 0.2f => 4, <= 0.4f => 2, _ => 1 };
}
