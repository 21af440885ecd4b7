namespace Gorvath;

/// <summary>All monsters in view have more life.</summary>
public sealed class LifeAuraAffix : AuraAffixBase<LifeAuraAffix>
{
    /// <summary>What each lost with the aura, and gets back with it: blows that it has taken stay taken.</summary>
    private static readonly Dictionary<Monster, int> lost = [];

    static LifeAuraAffix() => GameData.onClearByLevel += lost.Clear;

    protected override ActorBuffState Buff => ActorBuffState.eHpUp;

    public override void Forget(MonsterBase monster)
    {
        base.Forget(monster);
        if (monster is Monster one) lost.Remove(one);
    }

    protected override void SetEffect(Monster monster, float rate)
    {
        int before = monster.Hp;
        Enhance(monster, new() { hpRate = rate });
        if (rate < 0) lost[monster] = before - monster.Hp;
        else if (lost.Remove(monster, out int back)) monster.Hp = Math.Min(monster.Hp, before + back);
    }
}
