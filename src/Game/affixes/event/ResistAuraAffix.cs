namespace Gorvath;

/// <summary>All monsters in view resist magic.</summary>
public sealed class ResistAuraAffix : AuraAffixBase<ResistAuraAffix>
{
    protected override void SetEffect(Monster monster, float rate) => Enhance(monster, new() { resistRate = rate });
}
