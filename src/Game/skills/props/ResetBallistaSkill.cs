/*
 * Aims at a used ballista instead of a monster, so the choice has a field of its own and the
 * common path runs without an actor.
 */
namespace Gorvath;

/// <summary>Makes a ballista ready again that has been shot.</summary>
public sealed class ResetBallistaSkill : PropSkillBase
{
    public BallistaAuxiliary? mTargetAuxiliary;

    public ResetBallistaSkill() => isTargetAuxliary = true;

    public bool SeBallistatTarget(BallistaAuxiliary target)
    {
        // Has to be set first, because SetTarget runs DoWork at once.
        mTargetAuxiliary = target;
        return SetTarget(null);
    }

    public override List<GridBase> GetDirectionTargets() => [.. BallistaAuxiliary.usedList.Where(static one => one.IsOn)]; // some have sunk

    public override bool DoWork()
    {
        if (mTargetAuxiliary is { } ballista) SkillFxManager.ShowBallistaFixFx(ballista);
        return true;
    }
}
