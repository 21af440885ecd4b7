namespace Gorvath;

/// <summary>The shop for props: it is closed yet.</summary>
public static class BackpackPropShopPanel
{
    public static bool isInited;

    /// <param name="refresh">1 for new goods.</param>
    public static void SetRefresh(int refresh) => Engine.Preferences.SetInt("prop_shop_prop_refresh", refresh);
}
