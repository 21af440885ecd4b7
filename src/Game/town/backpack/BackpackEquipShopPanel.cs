namespace Gorvath;

/// <summary>The shop for equipment: it is closed yet.</summary>
public static class BackpackEquipShopPanel
{
    public static bool isInitialed;

    /// <param name="refresh">1 for new goods.</param>
    public static void SetRefresh(int refresh) => Engine.Preferences.SetInt("equip_shop_equip_refresh", refresh);
}
