namespace Gorvath;

/// <summary>The items of conquests: none lies on a floor yet.</summary>
public static class ConquerManager
{
    public static void PreGenerate() { }

    public static void UnlockByType(ConquerType type) => GameData.conquerBaseMap?.GetValueOrDefault(type)?.Change2Unlock(true);
}
