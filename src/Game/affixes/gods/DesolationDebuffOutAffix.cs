namespace Gorvath;

/// <summary>This god asks for nothing.</summary>
public sealed class DesolationDebuffOutAffix : GodAffixBase
{
    protected override void Apply(int sign) { }
}
