/*
 * Pushes eBlock onto the covers when locked and pops it from those same covers when released. The
 * flag and the list are static, so one lock serves all carriers.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Holds every cover shut.</summary>
public sealed class AllGridBlockAffix : LockAffixBase<AllGridBlockAffix>, ILock
{
    /// <summary>Covers that a turn would free stay shut as well.</summary>
    public static bool isEnable;
    /// <summary>
    /// The covers that were pushed, remembered so that each pop answers a push.
    /// </summary>
    private static List<MaskGrid> blockList = [];

    public static void Lock(bool isLocked)
    {
        if (isLocked) BlockGrids();
        else UnblockGrids();
    }

    /// <summary>
    /// Must be paired with UnblockGrids: a second call in between would push eBlock twice, and only
    /// one would be popped.
    /// </summary>
    public static void BlockGrids()
    {
        isEnable = true;
        blockList = GridWork.GetAllGridList();
        blockList.ForEach(static cover => cover.PushState(GridState.eBlock));
    }

    public static void UnblockGrids()
    {
        isEnable = false;
        // Covers that have gone since the lock are skipped.
        foreach (var cover in blockList.Where(static cover => cover.Exists())) cover.PopState();
        blockList = [];
    }

    public override void SetOwner(Actor actor)
    {
        actor.AddBuffState(ActorBuffState.eEliteGridLock);
        base.SetOwner(actor);
    }

    /// <summary>The carrier dies.</summary>
    public void ForceUninit() => UnInit();

    public override void UnInit()
    {
        Log.Info("AllGridBlockAffix Uninit");
        base.UnInit();
    }
}
