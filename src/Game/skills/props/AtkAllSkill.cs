using Gorvath.Engine;

namespace Gorvath;

/// <summary>The chosen monster strikes everybody else, the hero included.</summary>
public sealed class AtkAllSkill : TargetPropSkill
{
    protected override bool Suits(Monster monster) => IsOrdinary(monster);

    protected override void Work(Monster monster)
    {
        foreach (var other in GameData.GetAvailableMonsterList())
        {
            if (other == monster || !IsAlive(other) || other.monsterLvlType is MonsterLevelType.eElite or MonsterLevelType.eBoss) continue;
            SkillFxManager.ShowAtkAllFx(monster, other, false);
        }
        if (owner.OrNone() is { } hero) SkillFxManager.ShowAtkAllFx(monster, hero, true);
    }
}
