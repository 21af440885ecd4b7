namespace Gorvath;

// From the first frame to death.
public abstract partial class Actor
{
    private bool isDeathDone;
    private ActorState preFrameState = ActorState.eAlive;

    public ActorState state = ActorState.eAlive;

    /// <summary>Killed by force: no drops, souls or experience.</summary>
    public bool isForceDied;

    public event Action? ActorDiedTrigger;

    /// <summary>Tries to bring it back when it dies.</summary>
    public DiedAffixBase? Rebirth => diedAffixList.OfType<DiedAffixBase>().FirstOrDefault(static affix => affix.isRebirth);

    /// <summary>Nobody has brought it back, and its death has had its consequences.</summary>
    protected bool HasFallen => preFrameState == ActorState.eDied;

    /// <summary>Sets the actor up once more, after somebody has changed its base.</summary>
    public virtual void ForceInit()
    {
        foreach (var item in equipList.ToArray()) item?.PutOn(isRefresh: false, isForce: false);
        InitAttr(isReset: true, isInitEquip: true, isInitBase: true);
    }

    /// <summary>One frame of the actor's life. A death that can't wait for the next frame calls it at once.</summary>
    public virtual void DoFrame()
    {
        CheckDied();
        if (preFrameState == ActorState.eAlive && state == ActorState.eDied) OnActorDied();
        if (!isAppeared) Reappear();
        preFrameState = state;
    }

    public virtual void CheckDied()
    {
        CheckState();
        if (state != ActorState.eDied)
        {
            isDeathDone = false;
            return;
        }
        if (isDeathDone) return;
        DoDiedAffixWork();
        GiveUp();
        if (state != ActorState.eDied) return;
        isDeathDone = true;
        if (!isExistForever) GameData.RemoveAutoWork(this);
        Run(PlayInfoShow(isDied: true));
    }

    public virtual void OnActorDied() => ActorDiedTrigger?.Invoke();

    /// <summary>Joins those who take rounds.</summary>
    public virtual void Reappear()
    {
        if (state != ActorState.eDied)
        {
            Run(PlayInfoShow(isDied: false));
            GameData.AddAutoWork(this);
        }
        isAppeared = true;
    }

    /// <summary>Leaves the board until it is shown again.</summary>
    public virtual void Disappear()
    {
        isAppeared = false;
        infoQueue.Clear();
    }

    /// <summary>Whatever it was about to do ends. Only its numbers go on rising.</summary>
    public virtual void StopAllAnim()
    {
        GiveUp();
        Owner.StopTasks();
        if (isAppeared && state != ActorState.eDied) Run(PlayInfoShow(isDied: false));
    }

    /// <summary>Alive again with a share of its hit points, and with its stats made anew.</summary>
    public void BackToLife(float rate)
    {
        InitAttr(isReset: true, isInitEquip: true, isInitBase: true);
        BackToLifeEx(rate);
    }

    public void BackToLifeEx(float rate) => GetUp(Rates.ShareUp(MaxHp, rate));

    /// <summary>Alive again, whatever keeps it from healing. What its death has cut short holds it no longer.</summary>
    public void GetUp(int life)
    {
        (state, isDeathDone, isForceDied) = (ActorState.eAlive, false, false);
        Hp = life;
        Rest();
        if (inactiveStateCount == 0) RemoveBehaviorState(ActorBehaviorState.eInActive);
        GameData.AddAutoWork(this);
    }

    protected override void OnCreated() => ForceInit();

    protected override void OnStarted() => InitCurArmor();

    protected override void OnStep() => DoFrame();

    private void DoDiedAffixWork()
    {
        if (Rebirth is { } rebirth) rebirth.AutoWork();
        else IteratorList(diedAffixList);
    }
}
