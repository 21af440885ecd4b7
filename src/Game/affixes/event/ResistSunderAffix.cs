namespace Gorvath;

/// <summary>Magic hurts the hero more, by each carrier.</summary>
public sealed class ResistSunderAffix : CarriedAffixBase
{
    private readonly RateLoan loan = new();

    protected override void Begin()
    {
        if (Hero.GetCurHero() is { } hero) loan.Give(hero, new BaseExtAttribute { resistRate = affectVal });
    }

    protected override void End() => loan.TakeBack();
}
