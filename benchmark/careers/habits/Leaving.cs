using Gorvath.Engine;

namespace Gorvath.Benchmark;

/// <summary>Goes on when nothing is left to do: back from a side level, down to the next floor.</summary>
internal sealed class Leaving(Hand hand) : IHabit
{
    public bool Act()
    {
        var left = Sight.Things<BloodItem>().FirstOrDefault(static vial => Hand.Reaches(vial.Owner));
        if (left != null) return hand.Click(left.Owner); // nobody comes back for it
        return GameData.curSceneType == SceneType.eMain ? GoDown() : GoBack();
    }

    private bool GoDown()
    {
        int floor = Sight.Floor;
        if (GameData.bossEntry.OrNone() is { } hole) return hand.Click(hole) && Arrives(() => Sight.Floor != floor);
        if (GameData.exitPortal.OrNone() is not { Owner.IsShown: true } exit || exit.isLocked && GameData.userKeys == 0 || !Portal.isEnable) return false;
        bool wasLocked = exit.isLocked;
        if (!hand.Click(exit.Owner)) return false;
        if (wasLocked) return World.RunUntil(() => !exit.isLocked, 2);
        return Arrives(() => Sight.Floor != floor);
    }

    private bool GoBack()
    {
        if (Sight.Things<SubSceneGate>().FirstOrDefault() is not { } gate) return false;
        World.Run(1); // it looks after the board now and then
        if (!hand.Click(gate.Owner)) return false;
        // What he has not taken he doesn't want: the gate only asks once.
        return World.RunUntil(static () => GameData.curSceneType == SceneType.eMain, 1)
            || hand.Click(gate.Owner) && Arrives(static () => GameData.curSceneType == SceneType.eMain);
    }

    /// <summary>False when nothing has come of the click.</summary>
    private static bool Arrives(Func<bool> isThere)
    {
        if (!World.RunUntil(isThere, 4)) return false;
        if (!World.RunUntil(static () => CommonTooltip.Instance is { loading.isShowingLoading: false }, 20)) throw new StuckException("a floor does not open");
        return true;
    }
}
