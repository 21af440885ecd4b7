using Gorvath.Engine;

namespace Gorvath;

// Rules of the run: its last floor, and its prices.
public static partial class GameData
{
    public static int GetGameMaxFloor() => sceneMode == SceneMode.eHell ? 25 : 20;

    /// <summary>The next floor is the boss's.</summary>
    public static bool IsPreBossScene() => gameMode == GameMode.eNormal && curSceneType == SceneType.eMain && currentLevel + 1 == GetGameMaxFloor();

    /// <summary>What a shop asks after the perk's discount.</summary>
    public static int GetOffPrice(int price)
    {
        Log.Info($"equip init price => {price}");
        return Math.Max((int)MathF.Floor((1 - (isBanCarryover ? 0 : extraPriceOffRate)) * price), 1);
    }
}
