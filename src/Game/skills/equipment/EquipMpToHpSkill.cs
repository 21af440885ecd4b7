namespace Gorvath;

/// <summary>Mana for life, each round; refused while the hit points are full.</summary>
public sealed class EquipMpToHpSkill : SkillBase
{
    public EquipMpToHpSkill() => isTargetSelf = isTargetActive = true;

    public override void SetTarget(Actor actor)
    {
        if (owner is { } one && !one.IsFullHp()) base.SetTarget(actor);
    }

    public override bool DoWork()
    {
        if (target is Hero hero)
        {
            hero.MpToHp(attr.val, 0);
            isUsed = true; // the first round counts, too
        }
        return base.DoWork();
    }
}
