namespace Gorvath;

/// <summary>Life for mana, each round; refused while the mana is full.</summary>
public sealed class EquipHptoMpSkill : SkillBase
{
    public EquipHptoMpSkill() => isTargetSelf = isTargetActive = true;

    public override void SetTarget(Actor actor)
    {
        if (owner is { } one && !one.IsFullMp()) base.SetTarget(actor);
    }

    public override bool DoWork()
    {
        if (target is Hero hero)
        {
            hero.HpToMp(attr.val, 0);
            isUsed = true; // the first round counts, too
        }
        return base.DoWork();
    }
}
