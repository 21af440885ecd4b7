namespace Gorvath;

/// <summary>Throws a knife at a ranged monster. It takes all the life that the monster has.</summary>
public sealed class FlyCutterSkill : TargetPropSkill
{
    protected override bool Suits(Monster monster) => monster.rangeMode == AttackRange.eRemote && !GameData.isBossBattle;

    protected override bool StillSuits(Monster monster) => monster.rangeMode == AttackRange.eRemote && monster.monsterLvlType != MonsterLevelType.eBoss;

    protected override bool Feels(Monster monster) => !monster.IsKeptAlive;

    protected override void Work(Monster monster) => SkillFxManager.ShowFlyKnifeAttackFx(monster);
}
