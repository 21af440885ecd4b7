/*
 * Marks the monster with eForceBeHurted and then starts the sword effect; no damage is dealt in
 * this class itself.
 */
namespace Gorvath;

/// <summary>Kills a monster, even a boss.</summary>
public sealed class ExcaliburSkill : TargetPropSkill
{
    protected override bool Suits(Monster monster) => !monster.IsHasDebuffState(ActorDebuffState.ePetrochemical);

    /// <summary>
    /// The same test as Suits, so bosses are not left out here either.
    /// </summary>
    protected override bool StillSuits(Monster monster) => Suits(monster);

    protected override bool Feels(Monster monster) => !monster.IsKeptAlive;

    protected override void Work(Monster monster)
    {
        monster.AddDebuffState(ActorDebuffState.eForceBeHurted, true);
        SkillFxManager.ShowPropSwordSkillFx(monster);
    }
}
