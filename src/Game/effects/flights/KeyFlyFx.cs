using Gorvath.Engine;

namespace Gorvath;

/// <summary>Keys on their way to the hero's counter; from the landing on they open locks.</summary>
public sealed class KeyFlyFx : PositionFxBase
{
    public int keyNum;

    /// <summary>The hero has no key yet, but one is on its way: the lock waits, and is then tried again.</summary>
    public static bool IsAwaitedBy(GridBase door)
    {
        if (GameData.userKeys > 0 || !IsAnyOnItsWay()) return false;
        AudioManager.GetInstance()?.PlayButtonChoose(); // the click counts
        door.StopTask(nameof(TryLater)); // once, however often he clicks
        door.Run(TryLater(door));
        return true;
    }

    private static bool IsAnyOnItsWay() => World.Roots.SelectMany(static root => root.All<KeyFlyFx>()).Any();

    private static IEnumerator<Wait> TryLater(GridBase door)
    {
        yield return Wait.Until(static () => !IsAnyOnItsWay());
        if (GameData.userKeys > 0) door.OnLeftClick();
    }

    public override void EndWork()
    {
        base.EndWork();
        GameData.userKeys += keyNum;
    }
}
