/*
 * Draws one living, wounded monster for each use and lets the base pass run its effect on that one
 * alone.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Kills one of the wounded monsters at random.</summary>
public sealed class KillerByRandomSkill : SightPropSkill
{
    private Monster? chosen;

    public override bool DoWork()
    {
        var wounded = GetTargets();
        // The draw must come before the base pass, where Suits compares each monster with it; with
        // nobody wounded it is null and the use still counts as done.
        chosen = wounded.Count == 0 ? null : Chance.Rules.Pick(wounded);
        return base.DoWork();
    }

    protected override List<Monster> GetTargets() => GameData.GetAvailableMonsterList().FindAll(static one => one.state != ActorState.eDied && one.HpRate < 1);

    protected override bool Suits(Monster monster) => monster == chosen;

    /// <summary>Luck has not chosen yet.</summary>
    protected override bool Feels(Monster monster) => true;

    protected override void Work(Monster monster) => SkillFxManager.ShowKillByRandomFx(monster);
}
