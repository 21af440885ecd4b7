namespace Gorvath;

/// <summary>Aims at a ballista that has been shot.</summary>
public abstract class ResetBallistaSkill : PropSkillBase
{
    public BallistaAuxiliary? mTargetAuxiliary;

    protected ResetBallistaSkill() => isTargetAuxliary = true;
}
