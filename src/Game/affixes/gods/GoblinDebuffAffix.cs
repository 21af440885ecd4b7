namespace Gorvath;

/// <summary>The hero gets no coins at the end of the run.</summary>
public sealed class GoblinDebuffAffix : GodAffixBase
{
    protected override void Apply(int sign) => GameOverUI.isCoinPunished = sign > 0;
}
