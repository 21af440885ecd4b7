namespace Gorvath;

/// <summary>What an item must be to roll an affix: names of enumeration members, and "eUnknow" for anything.</summary>
public sealed class ColAttribute
{
    public string? req_equip_type;
    public string? req_weapon_atk_range;
    public string? req_equip_class_type;
    public string? req_equip_sub_type;
    public string? req_weapon_by_hand;
    public string? req_equip_quality;
    public string? req_affix_level;

    /// <summary>Empty texts count as given.</summary>
    public bool CheckValid() =>
        DbManager.CheckValidByAND(
            req_equip_type, req_weapon_atk_range, req_equip_class_type, req_equip_sub_type,
            req_weapon_by_hand, req_equip_quality, req_affix_level);
}
