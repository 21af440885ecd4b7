namespace Gorvath;

/// <summary>Cuts a share of what life a monster has left. It works in the boss's hall, too, but not on him.</summary>
public sealed class ScalpelSkill : TargetPropSkill
{
    protected override bool Suits(Monster monster) => monster.monsterLvlType != MonsterLevelType.eBoss;

    protected override bool StillSuits(Monster monster) => Suits(monster);

    protected override void Work(Monster monster)
    {
        monster.AddDebuffState(ActorDebuffState.eForceBeHurted, true);
        monster.BeForcePhysicalAttacked(Rates.ShareUp(monster.Hp, attr!.effectVal), isBeatBack: false, needSound: false);
    }
}
