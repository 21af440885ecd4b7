namespace Gorvath;

/// <summary>Does nothing. It says so.</summary>
public sealed class ExchangeHpSkill : TargetPropSkill
{
    protected override bool Suits(Monster monster) => IsOrdinary(monster);

    protected override void Work(Monster monster) { }
}
