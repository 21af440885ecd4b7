namespace Gorvath;

/// <summary>Magic hurts the hero more, by each carrier. It is lent: who stands there when a floor is saved must not leave it behind.</summary>
public sealed class ResistSunderAffix : CarriedAffixBase
{
    private readonly RateLoan loan = new();

    protected override void Begin()
    {
        if (Hero.GetCurHero() is { } hero) loan.Give(hero, new BaseExtAttribute { resistRate = affectVal });
    }

    protected override void End() => loan.TakeBack();
}
