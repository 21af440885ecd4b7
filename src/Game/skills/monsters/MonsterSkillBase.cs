using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// A skill of a monster. It stands in the monster's round list and decides each round whether it fires, until it has fired often
/// enough. What it does to the hero lives on without it.
/// </summary>
public abstract class MonsterSkillBase : AutoWorkBase
{
    private static readonly Color Told = Color.Hex(0xd8a8ff);

    public MonsterActiveSkillAttribute attr = null!;
    public Actor? owner;

    /// <summary>The effect has been made.</summary>
    public bool isUsed;

    /// <summary>How often it can still fire.</summary>
    public int currentTriggerCount;

    public void SetSkillAttr(MonsterActiveSkillAttribute row) => (attr, currentTriggerCount) = (row, row.maxCount);

    public void SetOwner(Actor actor)
    {
        owner = actor;
        Init();
    }

    /// <summary>What is certain happens at once.</summary>
    public override bool Init()
    {
        if (owner is null) return false;
        if (!isUsed) owner.autoworkList.Add(this);
        if (attr.triggerRate == 1) AutoWork();
        return true;
    }

    public override bool AutoWork()
    {
        if (DoWork() && CheckWork()) return true;
        EndWork();
        return false;
    }

    /// <summary>Whether it stays. Who is spent leaves the list.</summary>
    public virtual bool CheckWork()
    {
        if (CheckActive() && owner.OrNone() is { state: not ActorState.eDied }) return true;
        RemoveSelf();
        return isUsed = false;
    }

    public virtual bool DoWork() => CheckWork();

    public virtual void EndWork() { }

    public override void UnInit()
    {
        EndWork();
        RemoveSelf();
    }

    public void RemoveSelf() => owner?.autoworkList.Remove(this);

    public bool CheckActive() => currentTriggerCount > 0;

    public void DecTriggerCount() => currentTriggerCount = Math.Max(currentTriggerCount - 1, 0);

    /// <summary>The player sees who did what.</summary>
    protected void TellName() => owner?.PushShowInfo(attr.skillName, Told);

    public static Hero? GetTargetHero() => Hero.GetCurHero();
}
