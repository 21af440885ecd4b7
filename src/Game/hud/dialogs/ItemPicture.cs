using Gorvath.Engine;

namespace Gorvath;

/// <summary>An item in the frame of its quality, to look at only.</summary>
public sealed class ItemPicture : Component
{
    private static readonly Color Normal = Color.Hex(0xe8d8b4), Magic = Color.Hex(0x7ab4ff), Rare = Color.Hex(0xc490ff), Unique = Color.Hex(0xffa44a);

    public required Sprite background, icon;

    /// <summary>Of its name.</summary>
    public static Color ColorOf(EquipQuality quality) => quality switch
    {
        EquipQuality.eMagic => Magic,
        EquipQuality.eRare => Rare,
        EquipQuality.eUnique => Unique,
        _ => Normal,
    };

    public void Show(EquipAttribute item) => (background.SpriteName, icon.SpriteName) = (BackpackEquipSlot.GetBgSpriteName(item.quality), item.spriteName);
}
