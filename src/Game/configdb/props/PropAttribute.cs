namespace Gorvath;

/// <summary>A kind of prop. The cached rows are shared by bar, shop and tooltips.</summary>
[DBTableAttr("pr_templete")]
public sealed class PropAttribute : PricedAttribute<PropAttribute>
{
    /// <summary>Souls that every prop costs more for now.</summary>
    public static int extraSoulCost;

    [DBFieldAttr("display_order")] public int displayOrder;
    [DBFieldAttr("name")] public string name = "prop";
    [DBFieldAttr("detail")] public string detail = "prop";
    [DBFieldAttr("sprite_name")] public string spriteName = "";
    [DBFieldAttr("sprite_name_s")] public string spriteNameShade = "";
    [DBFieldAttr("sound")] public string sound = "";
    [DBFieldAttr("type")] public PropType type;
    [DBFieldAttr("effect_val")] public float effectVal;
    [DBFieldAttr("is_in_drop_pool")] public bool isInDropPool;
    [DBFieldAttr("is_default")] public bool isDefault;
    [DBFieldAttr("unlock_price")] public int unlockPrice;
    [DBFieldAttr("drop_base")] public int dropBase;
    [DBFieldAttr("translate_hp")] public int transferHP = 10;
    [DBFieldAttr("translate_mp")] public int transferMP = 2;
    [DBFieldAttr("soul_cost")] public int soulCost = 1;

    /// <summary>Uses of a new one; 0 never wears out.</summary>
    [DBFieldAttr("destroy_counter")] public int destroyCounter;

    public bool canDrop { get => field && !IsVain; set; } = true;
    public bool canSell { get => field && !IsVain; set; } = true;
    public int leftCount;

    /// <summary>A rune word has taken away all that it works on.</summary>
    public bool IsVain => type == PropType.eResetBallista && GameData.isBanAuxiliary || type == PropType.eMagicGift && GameData.isBanMagicDrop;

    static PropAttribute() => GameData.onResetAllData += static () => extraSoulCost = 0;

    public static bool UpdateProp(int propId, bool isInDropPool)
    {
        if (GetDataById(propId) is not { } row) return false;
        row.isInDropPool = isInDropPool;
        return row.UpdateDataToDb();
    }

    /// <summary>Souls for one use.</summary>
    public int GetFullCost() => Math.Max(soulCost + extraSoulCost - (GameData.isBanCarryover ? 0 : GameData.extraSoulOff), 0);

    /// <param name="uses">0 for one that never wears out.</param>
    public string GetCostAndUses(int uses) => GetCost() + (uses > 0 ? $" · {string.Format(Localization.Get("at_uses_left"), uses)}" : "");

    public string GetCost() => string.Format(Localization.Get("at_cost_soul"), GetFullCost());

    public string GetDisplayDetailWithCount() => detail;

    public string GetUseCount() => "";

    public int GetSalePrice() => LimitPrice();

    /// <summary>What the present difficulty allows; without a row for it, everything.</summary>
    public void InitGroup()
    {
        var group = PropGroupAttribute.GetByMainId(id);
        canDrop = group?.canDrop ?? true;
        canSell = group?.canSell ?? true;
    }

    internal void SetLanguage()
    {
        name = Translate(name);
        detail = Translate(detail);
    }
}
