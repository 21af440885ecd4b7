/*
 * Kills an ordinary monster by a change of state and pays the amount in the prop's row, whatever
 * life the monster had.
 */
namespace Gorvath;

/// <summary>A monster becomes souls.</summary>
public sealed class SoulHarvestSkill : TargetPropSkill
{
    /// <summary>
    /// Makes SetTarget mark the monster inactive before the use runs.
    /// </summary>
    public SoulHarvestSkill() => isTargetActive = false;

    protected override bool Suits(Monster monster) => IsOrdinary(monster);

    protected override void Work(Monster monster)
    {
        monster.ChangeState(ActorState.eDied, true);
        MagicBltUI.IncreaseVal((int)attr!.effectVal);
        SkillFxManager.ShowSoulBurnFx(monster.Owner.Position);
    }
}
