/*
 * Stands for a trader on the board, with picture, tooltip, cursor and window all looked up in one
 * table by its type. A click opens the window and leaves the trader in place, since the cell is
 * not freed.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Somebody who trades. He stays, and his window opens as often as he is asked.</summary>
public sealed class ShopGrid : GridBase
{
    /// <summary>
    /// A new kind of trader needs a row here: without one a click does nothing, the sprite keeps
    /// its picture and the cursor falls back to eShop.
    /// </summary>
    private static readonly Dictionary<ShopType, (string Sprite, string About, BackpackType Window, CustomCursorType Cursor)> Trades = new()
    {
        [ShopType.ePropShop] = ("npc_001_mini", "cm_shop_prop", BackpackType.ePropShop, CustomCursorType.eShop),
        [ShopType.eEquipShop] = ("npc_002_mini", "cm_shop_equip", BackpackType.eEquipShop, CustomCursorType.eShop),
        [ShopType.eMorvaneFurnace] = ("npc_004_mini", "cm_shop_furnace", BackpackType.eFurnaceMorvane, CustomCursorType.eHammer),
        [ShopType.eEquipFurnace] = ("npc_003_mini", "bt_smith", BackpackType.eUnknow, CustomCursorType.eHammer), // has no window
        [ShopType.eSkillShop] = ("npc_005_mini", "cm_shop_skill", BackpackType.eSkillShop, CustomCursorType.eShop),
    };

    public ShopType type;
    public required Sprite sprite;

    /// <summary>
    /// For a type without a row the default tuple holds null, hence the nullable result.
    /// </summary>
    protected override string? About => Trades.GetValueOrDefault(type).About;

    public override void OnLeftClick()
    {
        if (!Trades.TryGetValue(type, out var trade)) return;
        // Comes before the window is looked at, so it also happens for the trader who only
        // refuses.
        NpcManager.preAppearMap.Keep();
        if (trade.Window != BackpackType.eUnknow)
        {
            BackpackInit.Show(trade.Window);
            return;
        }
        UI.Refuse(Owner);
        CommonTooltip.Instance?.ShowToast(Localization.Get("gp_unavailable"), 1.5f, false);
    }

    public override void OnCursorOn() => CustomCursor.Instance.Type = Trades.TryGetValue(type, out var trade) ? trade.Cursor : CustomCursorType.eShop;

    protected override void OnStarted()
    {
        if (Trades.TryGetValue(type, out var trade)) sprite.SpriteName = trade.Sprite;
        if (!GameData.IsInitialLevel()) OpenAround();
    }
}
