namespace Gorvath;

/// <summary>A knife for somebody who shoots.</summary>
public sealed class FlyCutterSkill : TargetPropSkill
{
    protected override bool Suits(Monster monster) => monster.rangeMode == AttackRange.eRemote && !GameData.isBossBattle;

    protected override bool StillSuits(Monster monster) => monster.rangeMode == AttackRange.eRemote && monster.monsterLvlType != MonsterLevelType.eBoss;

    protected override void Work(Monster monster) => SkillFxManager.ShowFlyKnifeAttackFx(monster);
}
