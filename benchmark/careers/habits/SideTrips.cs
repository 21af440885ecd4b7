using Gorvath.Engine;

namespace Gorvath.Benchmark;

/// <summary>Takes a spare key to a side gate, when he is well.</summary>
internal sealed class SideTrips(Hand hand) : IHabit
{
    public bool Act()
    {
        if (GameData.curSceneType == SceneType.eSubCarnival) return Grab();
        if (GameData.curSceneType != SceneType.eMain || !GameData.isSubSceneLocked || Sight.Me.HpRate < 0.6f) return false;
        int kept = GameData.exitPortal.OrNone() is { isLocked: true } ? 1 : 0;
        if (GameData.userKeys <= kept) return false;
        if (Sight.Things<SubSceneEntry>().FirstOrDefault(IsWelcome) is not { } gate || !hand.Click(gate.Owner)) return false;
        World.RunUntil(static () => GameData.curSceneType != SceneType.eMain || EventDialogueUI.IsTalking, 4);
        return true;
    }

    /// <summary>The warden wants money.</summary>
    private static bool IsWelcome(SubSceneEntry gate) => gate.type != SubSceneType.eArena || SubSceneManager.arenaAttr?.deposit <= Sight.Gold;

    /// <summary>Coins of the carnival; the bombs he leaves alone.</summary>
    private bool Grab() => Sight.Things<CarnivalCoinItem>().FirstOrDefault(static coin => Hand.Reaches(coin.Owner)) is { } coin && hand.Click(coin.Owner);
}
