using Gorvath.Engine;

namespace Gorvath;

/// <summary>The chosen monster strikes everybody else, the hero included.</summary>
public sealed class AtkAllSkill : TargetPropSkill
{
    protected override bool TakesMore => true;

    protected override bool Suits(Monster monster) => IsOrdinary(monster);

    /// <summary>Else it would hurt only him.</summary>
    protected override bool Feels(Monster monster) => Others(monster).Exists(other => IsOpenTo(monster, other));

    protected override void Work(Monster monster)
    {
        foreach (var other in Others(monster)) SkillFxManager.ShowAtkAllFx(monster, other, false);
        if (owner.OrNone() is { } hero) SkillFxManager.ShowAtkAllFx(monster, hero, true);
    }

    /// <summary>Whom it strikes of its own kind: also some that could not be chosen.</summary>
    private static List<Monster> Others(Monster monster) => GameData.GetAvailableMonsterList().FindAll(other =>
        other != monster && IsAlive(other) && other.monsterLvlType is not (MonsterLevelType.eElite or MonsterLevelType.eBoss));
}
