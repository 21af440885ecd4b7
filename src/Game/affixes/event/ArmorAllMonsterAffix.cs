namespace Gorvath;

/// <summary>All monsters in view get armor. The last carrier keeps its own.</summary>
public sealed class ArmorAllMonsterAffix : AuraAffixBase<ArmorAllMonsterAffix>
{
    /// <summary>What each has got, or would get back: what blows have taken of it stays lost, however often the hero leaves the board.</summary>
    private static readonly Dictionary<Monster, int> shares = [];

    /// <summary>Who wears his share now.</summary>
    private static readonly HashSet<Monster> wearing = [];

    static ArmorAllMonsterAffix() => GameData.onClearByLevel += static () =>
    {
        shares.Clear();
        wearing.Clear();
    };

    protected override ActorBuffState Buff => ActorBuffState.eDefUp;

    public override void Forget(MonsterBase monster)
    {
        base.Forget(monster);
        if (monster is not Monster one) return;
        shares.Remove(one);
        wearing.Remove(one);
    }

    protected override void End()
    {
        if (owner is Monster self) monsterList.Remove(self);
        base.End();
    }

    protected override void SetEffect(Monster monster, float rate)
    {
        if (rate > 0 ? !wearing.Add(monster) : !wearing.Remove(monster)) return;
        monster.ArmorEnhance(() =>
        {
            if (rate > 0) return shares.TryGetValue(monster, out int left) ? left : shares[monster] = Rates.ShareUp(monster.maxArmor, rate);
            return -(shares[monster] = Math.Min(shares.GetValueOrDefault(monster), monster.curArmor));
        });
    }
}
