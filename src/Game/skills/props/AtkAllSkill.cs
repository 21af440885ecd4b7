using Gorvath.Engine;

namespace Gorvath;

/// <summary>The chosen monster strikes everybody else, the hero included.</summary>
public sealed class AtkAllSkill : TargetPropSkill
{
    protected override bool TakesMore => true;

    protected override bool Suits(Monster monster) => IsOrdinary(monster);

    /// <summary>Alone it would strike only him.</summary>
    protected override bool IsOfUse(Hero hero) => GameData.GetAvailableMonsterList().FindAll(IsStruck) is not [var only] || !Suits(only);

    protected override void Work(Monster monster)
    {
        foreach (var other in GameData.GetAvailableMonsterList())
        {
            if (other != monster && IsStruck(other)) SkillFxManager.ShowAtkAllFx(monster, other, false);
        }
        if (owner.OrNone() is { } hero) SkillFxManager.ShowAtkAllFx(monster, hero, true);
    }

    private static bool IsStruck(Monster one) => IsAlive(one) && one.monsterLvlType is not (MonsterLevelType.eElite or MonsterLevelType.eBoss);
}
