namespace Gorvath;

/// <summary>All monsters in view take less damage.</summary>
public sealed class MgAuraAffix : AuraAffixBase<MgAuraAffix>
{
    protected override void SetEffect(Monster monster, float rate) => Enhance(monster, new() { mgRate = rate });
}
