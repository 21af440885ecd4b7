namespace Gorvath;

/// <summary>When the light has gone out, the hero is four floors deeper.</summary>
public sealed class TransferPalaceFx : FxWorkBase
{
    private const int Floors = 4;

    /// <summary>Nobody is carried past these.</summary>
    private static readonly int[] Landings = [20, 50];

    /// <summary>The floor on which he lands. Below the last one there is nothing.</summary>
    public static int Below(int level)
    {
        int next = Landings.FirstOrDefault(landing => level < landing && landing < level + Floors, level + Floors);
        return GameData.gameMode == GameMode.eNormal ? Math.Min(next, GameData.GetGameMaxFloor()) : next;
    }

    public override void EndWork()
    {
        base.EndWork();
        Owner.Destroy();
        int level = GameData.GetCurrentLevel(), next = Below(level);
        if (next <= level) return;
        GorvathScene.GotoLevel(next, static () => GameData.isUsingTransfer = true);
    }
}
