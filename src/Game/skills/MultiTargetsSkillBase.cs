using Gorvath.Engine;

namespace Gorvath;

/// <summary>A skill that can lie on several actors at once: the root makes a copy of itself for each.</summary>
public abstract class MultiTargetsSkillBase : SkillBase
{
    private readonly Dictionary<Actor, SkillBase> targetMap = [];

    public override void SetTarget(Actor actor)
    {
        if (!isRoot || isTargetSelf)
        {
            base.SetTarget(actor);
            return;
        }
        foreach (var gone in targetMap.Keys.Where(static one => !one.Exists()).ToArray()) targetMap.Remove(gone); // some roots outlive all runs
        if (!targetMap.TryGetValue(actor, out var clone)) clone = (SkillBase)Activator.CreateInstance(GetType())!;
        clone.parent = this;
        (clone.isSetReleaseState, clone.skillIndex, clone.attr, clone.owner) = (isSetReleaseState, skillIndex, attr, owner);
        Prepare(clone);
        clone.SetTarget(actor);
        targetMap.TryAdd(actor, clone);
    }

    public override bool DoWork()
    {
        if (base.DoWork()) return true;
        (parent as MultiTargetsSkillBase)?.targetMap.Remove(target);
        return false;
    }

    /// <summary>Hands on what the copies need beside the common fields.</summary>
    protected virtual void Prepare(SkillBase clone) { }
}
