namespace Gorvath;

/// <summary>Traders on a floor: none has come yet, and no shop is open.</summary>
public static class NpcManager
{
    public static readonly List<ShopType> generatedShopList = [];

    public static void PreGenerate() { }

    public static bool IsOpen(ShopType type) => false;
}
