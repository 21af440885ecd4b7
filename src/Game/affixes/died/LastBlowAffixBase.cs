namespace Gorvath;

/// <summary>A monster that strikes its killer once more when it dies, and can't miss.</summary>
public abstract class LastBlowAffixBase : DiedAffixBase
{
    /// <summary>The last blow does so many times the monster's damage.</summary>
    protected abstract int Factor { get; }

    /// <summary>If it died now; nothing when it would only fall.</summary>
    public int Times => Math.Max(Factor, 0);

    public override bool AutoWork()
    {
        if (owner.attackActor is null || owner is not MonsterBase monster || Hero.GetCurHero() is not { } hero) return false;
        if (Factor <= 0) return true;
        GameData.SetHeroDieByMonster(monster.AvatarName, monster);
        hero.BeForcePhysicalAttacked(owner.GetFinalDmg(EquipSlot.eMainHand) * Factor, isBeatBack: false, needSound: false);
        return true;
    }
}
