using Gorvath.Engine;

namespace Gorvath;

/// <summary>Two monsters trade their life: the one at which it is aimed, and any other in sight that has more or less.</summary>
public sealed class ExchangeHpSkill : TargetPropSkill
{
    public override bool CheckIsTrigger(ref string tips)
    {
        if (!base.CheckIsTrigger(ref tips)) return false;
        if (Traders().Count > 1) return true;
        tips = Localization.Get("ppc_needs_two_monsters");
        return false;
    }

    protected override bool Suits(Monster monster) => IsOrdinary(monster);

    protected override bool Feels(Monster monster) => PartnersOf(monster).Count > 0;

    protected override void Work(Monster monster)
    {
        if (PartnersOf(monster) is { Count: > 0 } others) Exchange(monster, Chance.Rules.Pick(others));
    }

    private static List<Monster> Traders() => GameData.GetAvailableMonsterList().FindAll(static one => IsAlive(one) && one.Owner.IsActive && IsOrdinary(one));

    private static List<Monster> PartnersOf(Monster monster) => Traders().FindAll(other => other.Hp != monster.Hp);

    /// <summary>Nobody gets more than his full life.</summary>
    private static void Exchange(Monster monster1, Monster monster2)
    {
        int more = monster1.Hp - monster2.Hp;
        var (rich, poor) = more > 0 ? (monster1, monster2) : (monster2, monster1);
        rich.LoseHp(Math.Abs(more));
        poor.RestoreHp(Math.Abs(more));
        foreach (var one in (Monster[])[monster1, monster2]) SkillFxManager.ShowTransferMonsterEndFx(one.Owner.Position);
    }
}
