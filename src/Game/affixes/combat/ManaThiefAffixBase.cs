/*
 * Takes the subclass's Loot from the target's mana once the base check passes.
 */
namespace Gorvath;

/// <summary>A monster whose blows take mana.</summary>
public abstract class ManaThiefAffixBase : CombatAttackAffixBase
{
    protected abstract int Loot { get; }

    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        // Tested before the loss, so the effect shows only when there was mana to take.
        if (target.Mp > 0) SkillFxManager.ManaFly(SkillFxManager.GetHeroManaFlyPosition(target), owner.Owner.Position, false);
        target.LoseMagic(Loot);
        return true;
    }
}
