namespace Gorvath;

/// <summary>The run pays nothing.</summary>
public sealed class GoblinDebuffAffix : GodAffixBase
{
    protected override void Apply(int sign) => GameOverUI.isCoinPunished = sign > 0;
}
