using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// Where window and bag stand. A wide screen has room for the tips beside the window; on others they cover its left half.
public sealed partial class BackpackInit
{
    /// <summary>A third row of the bag needs it.</summary>
    private const float MoreHeight = 20;

    /// <param name="side">The shop that takes the bag, or null.</param>
    private void AdjustBagPosition(BackpackSidePanel? side)
    {
        bool isWide = GameData.IsIOS169;
        if (side is null)
        {
            float more = isWide ? 0 : MoreHeight;
            personalPanel.Position = new Vector2(isWide ? -LeftOfMiddle : 0, more / 2);
            var frame = personalPanel.Need<Sprite>();
            (frame.Height, frame.Pivot) = (Height + more, new Vector2(0.5f, (Height / 2 + more) / (Height + more))); // grows downward
            bagScrollView.SetParent(backpackPanel);
            if (isWide) ItemSlotAdjust(-102, 32, 38, 40, GameMacro.backpackSlotColIphone);
            else ItemSlotAdjust(-51, 47, 44, 40, GameMacro.backpackSlotCol);
            (backpackPanel.Position, backpackPanel.Scale) = isWide
                ? (new Vector2(57.9f, -121.8f), new Vector2(1.18f))
                : (new Vector2(-18, -125), new Vector2(0.95f));
        }
        else if (type is BackpackType.eEquipShop or BackpackType.ePropShop)
        {
            bagScrollView.SetParent(side.Owner);
            if (isWide) ItemSlotAdjust(4, 68, 40, 40, GameMacro.backpackSlotCol);
            else ItemSlotAdjust(-21, 74, 40, 40, GameMacro.backpackSlotCol);
        }
        bagScrollView.Position = Vector2.Zero;
    }

    private void ItemSlotAdjust(float startX, float startY, float width, float height, int maxCol)
    {
        for (int i = 0; i < itemSlotList.Count; i++)
            itemSlotList[i].Owner.Position = new Vector2(startX + i % maxCol * width, startY - i / maxCol * height);
    }
}
