namespace Gorvath;

/// <summary>What an affix demands of an item, as the table stores it: members of the equipment's enumerations, eUnknow for no demand.</summary>
public sealed class ColAttribute
{
    internal static readonly string[] Columns =
    [
        nameof(req_equip_type), nameof(req_weapon_atk_range), nameof(req_equip_class_type), nameof(req_equip_sub_type), nameof(req_weapon_by_hand),
        nameof(req_equip_quality), nameof(req_affix_level),
    ];

    public string? req_equip_type, req_weapon_atk_range, req_equip_class_type, req_equip_sub_type, req_weapon_by_hand, req_equip_quality, req_affix_level;

    internal string?[] Values => [req_equip_type, req_weapon_atk_range, req_equip_class_type, req_equip_sub_type, req_weapon_by_hand, req_equip_quality, req_affix_level];

    /// <summary>None is missing; an empty one is there.</summary>
    public bool CheckValid() => !Values.Contains(null);
}
