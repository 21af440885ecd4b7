/*
 * Kills a wounded monster with a forced blow as large as its life; the same conditions are asked
 * when it is offered and again after payment.
 */
namespace Gorvath;

/// <summary>Kills a monster that is already wounded.</summary>
public sealed class PirateMacheteSkill : TargetPropSkill
{
    protected override bool Suits(Monster monster) => monster.monsterLvlType != MonsterLevelType.eBoss && monster.HpRate < 1;

    protected override bool StillSuits(Monster monster) => Suits(monster);

    protected override bool Feels(Monster monster) => !monster.IsKeptAlive;

    protected override void Work(Monster monster) => Kill(monster);
}
