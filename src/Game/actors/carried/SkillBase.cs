using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// A skill that lasts rounds. It lives in the <see cref="Actor.autoworkList"/> of its target and takes itself out when it ends.
/// A rule class overrides <see cref="Init"/> or <see cref="DoWork"/> to apply its effect, which sets <see cref="isUsed"/>, and
/// <see cref="EndWork"/> to take it back. skills/README.md shows how.
/// </summary>
public abstract partial class SkillBase : AutoWorkBase
{
    private const int WitchHealFactor = 2; // hit points for a point of mana

    public SkillBaseAttribute attr = null!;

    // How the skill is aimed; the constructor of each class says.
    public bool isTargetSelf;

    /// <summary>The target keeps acting while it carries the skill.</summary>
    public bool isTargetActive;

    /// <summary>The instance that the skill bar holds.</summary>
    public bool isRoot;
    public SkillBase? parent;
    public Actor? owner;
    public Actor target = null!;
    public bool isClearByLevel;

    /// <summary>A cast marks the owner's slot as released, which affixes look for.</summary>
    public bool isSetReleaseState = true;
    public int skillIndex;
    public BuffType buffType;

    /// <summary>Shows the rounds left; only the root has one.</summary>
    public SkillUIBase? skillUI;

    /// <summary>The effect of the present cast has been applied.</summary>
    public bool isUsed;

    /// <summary>The present cast hit a target that still had the effect of an earlier one.</summary>
    public bool isOverlap;
    public int overlapCount;
    public int maxRound;
    public int currentRound;

    /// <summary>Whose list holds the skill; a new target is set before the skill has left the old one.</summary>
    private Actor? carrier;
    private bool isHolding;

    public bool IsAttached => carrier != null;

    /// <summary>It takes more than mana: what that heals by the way does not make up for it.</summary>
    protected virtual bool TakesMore => false;

    /// <summary>Whoever casts gets life for his mana.</summary>
    private bool IsHealedByMana => owner?.IsHasBuffState(ActorBuffState.eWitchDmgEnhance) == true;

    public static bool CheckIsMagicEnable(Hero? hero, SkillBase? skill, bool needSound)
    {
        if (hero is null || skill?.attr is not { } cost) return false;
        if (hero.Mp >= cost.FullCost) return true;
        if (needSound) AudioManager.GetInstance()?.PlayNotEnoughMana();
        return false;
    }

    public void SetSkillAttr(SkillBaseAttribute skillAttr) => attr = skillAttr;

    public void SetOwner(Actor? actor) => owner = actor;

    /// <summary>Whether it may be cast on this actor now; nothing is paid when not.</summary>
    public virtual bool CheckIsTrigger(Actor actor) => true;

    /// <summary>Why a cast on the hero himself is refused: a key of the texts.</summary>
    public virtual string Refusal => "ppc_can_not_use_prop";

    /// <summary>A cast on this actor would change nothing: he is warned. The mana that it costs may heal him all the same.</summary>
    public bool IsWasted(Actor actor) => !IsOfUseOn(actor) && (TakesMore || !(IsHealedByMana && owner!.CanHeal));

    /// <summary>The cast.</summary>
    public virtual void SetTarget(Actor actor)
    {
        target = actor;
        if (actor is { state: ActorState.eAlive } && Init() && isSetReleaseState) owner?.SetReleaseState(skillIndex, SkillReleaseState.eRelease);
        Log.Info($"Skill =>{attr.skillName}");
    }

    /// <summary>Attaches the skill to its target and pays.</summary>
    public override bool Init()
    {
        if (target is null) return false;
        if (carrier != null && carrier != target) LeaveCarrier();
        maxRound = currentRound = attr.round;
        ShowCount();
        if (IsAttached)
        {
            isOverlap |= isUsed;
            isUsed = false;
        }
        else Attach();
        overlapCount++;
        Pay();
        if (maxRound == 0) DoWork();
        return true;
    }

    public override bool AutoWork()
    {
        if (DoWork() && CheckWork()) return true;
        EndWork();
        RemoveSelf();
        return false;
    }

    /// <summary>Whether it goes on. What has not been applied yet never runs out.</summary>
    public virtual bool CheckWork() => !isUsed || currentRound > 0 && target.state != ActorState.eDied;

    /// <summary>Counts a round. A subclass calls this first and works only when it is true; the round of the first application is not counted.</summary>
    public virtual bool DoWork()
    {
        if (!CheckWork()) return false;
        if (!isUsed) return true;
        currentRound--;
        ShowCount();
        return true;
    }

    /// <summary>Takes the effect back.</summary>
    public virtual void EndWork() { }

    /// <summary>Ends the skill from outside.</summary>
    public override void UnInit()
    {
        if (IsAttached) EndWork();
        RemoveSelf();
    }

    public void DoUnInit() => UnInit();

    /// <summary>It can be cast again, whatever ended it.</summary>
    public void RemoveSelf()
    {
        Detach();
        (isUsed, isOverlap) = (false, false);
        ResetRound();
    }

    public void ResetRound()
    {
        (currentRound, overlapCount) = (0, 0);
        ShowCount();
    }

    public bool CheckActive() => currentRound > 0;

    public bool CheckIsUsed() => isUsed;

    /// <summary>The monsters that can be chosen as target.</summary>
    public virtual List<Monster> CheckAvailableMonster() => GameData.GetAvailableMonsterList().FindAll(CheckSkillCanEffectMonster);

    public virtual bool CheckSkillCanEffectMonster(Monster monster) => monster.Owner.IsActive;

    /// <summary>The skill bar drops it.</summary>
    public virtual void Forget() { }

    /// <summary>It would change something for that actor, be it in the rounds to come.</summary>
    protected virtual bool IsOfUseOn(Actor actor) => true;

    /// <summary>No other skill like it lies on the target: what it shows may go with it.</summary>
    protected bool IsLast<T>(Func<T, bool> isLike) where T : SkillBase => !target.autoworkList.OfType<T>().Any(other => other != this && isLike(other));

    protected void ShowCount() => skillUI?.SetCount(currentRound, maxRound);

    private void Attach()
    {
        carrier = target;
        target.autoworkList.Add(this);
        if (isTargetActive) return;
        isHolding = true;
        target.AddBehavoirState(ActorBehaviorState.eInActive);
        target.InactiveInc();
    }

    private void Detach()
    {
        if (carrier is null) return;
        carrier.autoworkList.Remove(this);
        if (isHolding && carrier.InactiveDec() == 0) carrier.RemoveBehaviorState(ActorBehaviorState.eInActive);
        (carrier, isHolding) = (null, false);
    }

    /// <summary>A cast on somebody else: what the old target was still to get, it gets now.</summary>
    private void LeaveCarrier()
    {
        var next = target;
        target = carrier!;
        if (!isUsed && target.state == ActorState.eAlive) DoWork();
        EndWork();
        RemoveSelf();
        target = next;
    }

    private void Pay()
    {
        if (owner is null) return;
        owner.LoseMagic(attr.FullCost);
        if (IsHealedByMana) owner.RestoreHp(WitchHealFactor * attr.FullCost);
    }
}
