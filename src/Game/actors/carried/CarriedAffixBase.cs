namespace Gorvath;

/// <summary>
/// Works from the moment in which its carrier comes until that is gone, stone, a sheep or out of view. A rule class says what
/// begins with it and what ends; each happens once, however often it is told.
/// </summary>
public abstract class CarriedAffixBase : EventAffixBase
{
    protected CarriedAffixBase() => isTargetSelf = isClearByLevel = true;

    public override void SetOwner(Actor actor)
    {
        base.SetOwner(actor);
        Resume();
    }

    public override void UnInit()
    {
        base.UnInit();
        Suspend();
    }

    public override void Resume()
    {
        base.Resume();
        if (isUsed) return;
        isUsed = true;
        Begin();
    }

    public override void Suspend()
    {
        base.Suspend();
        if (!isUsed) return;
        isUsed = false;
        End();
    }

    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        if (isUsed) DoPass();
        return true;
    }

    protected abstract void Begin();

    protected abstract void End();

    /// <summary>In every event pass.</summary>
    protected virtual void DoPass() { }

    /// <summary>How many carriers of a kind work now.</summary>
    protected static int CountActive<T>() where T : AffixSkillBase => GameData.eventList.OfType<T>().Count(static affix => affix.isUsed);
}
