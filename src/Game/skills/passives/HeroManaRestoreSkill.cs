namespace Gorvath;

/// <summary>Who kills a monster that gives mana gets a point more.</summary>
public sealed class HeroManaRestoreSkill : KillAffixBase
{
    protected override void Reward()
    {
        if (target is MonsterBase { IsDropMagic: true }) owner.RestoreMagic(1);
    }
}
