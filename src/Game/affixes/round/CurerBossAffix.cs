namespace Gorvath;

/// <summary>A monster that heals the boss each round.</summary>
public sealed class CurerBossAffix : RoundAffixBase
{
    private MonsterBase? boss;

    public override void SetOwner(Actor actor)
    {
        base.SetOwner(actor);
        boss = GameData.GetBossMonster();
    }

    public override bool AutoWork()
    {
        if (!isSuspend) boss?.RestoreHp(affectVal);
        return true;
    }
}
