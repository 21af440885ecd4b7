namespace Gorvath;

/// <summary>Something that an actor carries and that works once a round: a skill or an affix.</summary>
public abstract class AutoWorkBase
{
    public virtual bool Init() => true;

    public virtual void UnInit() { }

    /// <summary>One round. False when it is over, or when there was nothing to do.</summary>
    public virtual bool AutoWork() => true;

    /// <summary>A monster's stats were made anew: what it had from here is gone.</summary>
    public virtual void Forget(MonsterBase monster) { }
}
