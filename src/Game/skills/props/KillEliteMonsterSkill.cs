/*
 * Offers elites outside a boss battle and kills the chosen one by a change of state rather than a
 * blow, provided it is still an elite.
 */
namespace Gorvath;

/// <summary>Kills an elite.</summary>
public sealed class KillEliteMonsterSkill : TargetPropSkill
{
    protected override bool Suits(Monster monster) => !GameData.isBossBattle && monster.monsterLvlType == MonsterLevelType.eElite;

    protected override bool StillSuits(Monster monster) => monster.monsterLvlType == MonsterLevelType.eElite;

    protected override void Work(Monster monster)
    {
        SkillFxManager.ShowPocketWatch(monster.Owner.Position);
        monster.ChangeState(ActorState.eDied, false);
    }
}
