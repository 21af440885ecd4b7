/*
 * Shoots one fireball with a single hit for half of the main-hand damage.
 */
namespace Gorvath;

/// <summary>A ball of fire that does half of the hero's damage.</summary>
public sealed class HeroFireBallSkill : SkillBase
{
    private const float Share = 0.5f;

    public HeroFireBallSkill() => isTargetActive = true;

    public override bool DoWork()
    {
        if (!base.DoWork()) return false;
        // Only the first successful round shoots; isUsed keeps later ones from doing so.
        if (!isUsed && owner != null) SkillFxManager.FireBallShot(owner, target, 1, Rates.ShareUp(owner.GetFinalDmg(EquipSlot.eMainHand), Share));
        isUsed = true;
        return true;
    }

    protected override bool IsOfUseOn(Actor actor) => actor.Feels(AttackMode.eMagicAttack);
}
