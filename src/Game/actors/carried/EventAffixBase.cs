using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// Runs in every event pass: after a turn, a round, a blow, a death, and once a second. It must stand idle repetition.
/// </summary>
public abstract class EventAffixBase : AffixSkillBase
{
    /// <summary>Works in side levels as well as on the floor.</summary>
    public bool isExistForever;

    protected EventAffixBase() => usageType = AffixUsageType.eEvent;

    public override void SetOwner(Actor actor)
    {
        base.SetOwner(actor);
        GameData.AddEventWork(this);
    }

    public override void UnInit() => GameData.RemoveEventWork(this);

    /// <summary>A rule class calls it first and does nothing when it is false.</summary>
    public override bool AutoWork()
    {
        if (!owner.Exists())
        {
            UnInit();
            return false;
        }
        if (owner.state == ActorState.eDied) return false; // it may get up again; who stays dead loses all that it carries
        if (owner.IsHasDebuffState(ActorDebuffState.eSheep) || owner.IsHasDebuffState(ActorDebuffState.eAllAffixLose))
        {
            if (isUsed) UnInit();
            return false;
        }
        if (!owner.IsHasDebuffState(ActorDebuffState.ePetrochemical)) return true;
        if (isUsed) Suspend();
        return false;
    }
}
