namespace Gorvath;

/// <summary>No other monster dies before the carriers do.</summary>
public sealed class UndeadAuraAffix : AuraAffixBase<UndeadAuraAffix>
{
    protected override ActorBuffState Buff => ActorBuffState.eUndeadEx;

    protected override bool IsCovered(Monster monster) => monster != owner && !monster.IsHasAffix(MonsterAffixType.eEliteUndeadAura);
}
