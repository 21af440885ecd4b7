namespace Gorvath;

/// <summary>The hero takes more damage.</summary>
public sealed class MgSunderAffix : HeroSunderAffixBase<MgSunderAffix>
{
    protected override BaseExtAttribute Loss(Hero hero) => new() { mgRate = affectVal };
}
