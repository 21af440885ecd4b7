/*
 * Reads base items from equip_templete and turns each into an EquipAttribute, the type that
 * naming, wearing and treasure code work on. Both static readers send their rows through ToItem,
 * which translates the texts and hands over to Convert2EquipAttribute for the price limit and the
 * copy. Calling Convert2EquipAttribute directly leaves the texts as they stand in the row.
 */
namespace Gorvath;

/// <summary>A base item.</summary>
[DBTableAttr("equip_templete")]
public sealed class EquipBaseAttribute : PricedAttribute<EquipBaseAttribute>
{
    /// <summary>
    /// CopyFields gets two objects and no mapping, so change the names of these fields together
    /// with their counterparts in EquipAttribute.
    /// </summary>
    [DBFieldAttr("name")] public string name = "";
    [DBFieldAttr("ui_sprite_name")] public string spriteName = "slot_bg_none";
    [DBFieldAttr("detail")] public string detail = "";
    [DBFieldAttr("prefab_name")] public string prefabName = "";
    [DBFieldAttr("quality_level")] public int qualityLevel;
    [DBFieldAttr("type")] public EquipType type;
    [DBFieldAttr("slot")] public EquipSlot slot;
    /// <summary>
    /// eTwoHanded together with slot eMainHand makes isDoubleWeapon true on the item; either one
    /// alone does not.
    /// </summary>
    [DBFieldAttr("weapon_by_hand")] public WeaponByHand weaponByHand;
    [DBFieldAttr("weapon_atk_range")] public AttackRange attackRange;
    [DBFieldAttr("weapon_atk_mode")] public AttackMode attackMode;
    [DBFieldAttr("magic_type")] public MagicType magicType;
    [DBFieldAttr("class_type")] public EquipClassType classType;
    [DBFieldAttr("sub_type")] public EquipSubType subType;
    [DBFieldAttr("quality")] public EquipQuality quality = EquipQuality.eNormal;
    [DBFieldAttr("req_level")] public int requiredLevel;
    [DBFieldAttr("req_strength")] public int requiredStrength;
    [DBFieldAttr("req_dex")] public int requiredDex;
    [DBFieldAttr("req_intelligence")] public int requiredIntelligence;
    /// <summary>
    /// EquipAttribute is itself a BaseAttribute, a block of stats, so these numbers are meant for
    /// the item directly and not for a nested object.
    /// </summary>
    [DBFieldAttr("hp")] public int hp;
    [DBFieldAttr("dex")] public int dex;
    [DBFieldAttr("intelligence")] public int intelligence;
    [DBFieldAttr("strength")] public int strength;
    [DBFieldAttr("magic")] public int magic;
    [DBFieldAttr("stamina")] public int stamina;
    [DBFieldAttr("min_atk")] public int minATK;
    [DBFieldAttr("max_atk")] public int maxATK;
    [DBFieldAttr("min_def")] public int minDEF;
    [DBFieldAttr("max_def")] public int maxDEF;
    [DBFieldAttr("mf")] public int mf;
    [DBFieldAttr("hp_rate")] public float hpRate;
    [DBFieldAttr("dex_rate")] public float dexRate;
    [DBFieldAttr("int_rate")] public float intelligenceRate;
    [DBFieldAttr("str_rate")] public float strengthRate;
    [DBFieldAttr("mp_rate")] public float mpRate;
    [DBFieldAttr("sta_rate")] public float staminaRate;
    [DBFieldAttr("hit_rate")] public float hitRate;
    [DBFieldAttr("dodge_rate")] public float dodgeRate;
    [DBFieldAttr("blk_rate")] public float blkRate;
    [DBFieldAttr("critical_rate")] public float criticalAtkRate;
    [DBFieldAttr("armor_rate")] public float armorRate;
    [DBFieldAttr("atk_rate")] public float atkRate;
    [DBFieldAttr("mf_rate")] public float mfRate;
    [DBFieldAttr("resist_rate")] public float resistRate;
    [DBFieldAttr("stun_rate")] public float stunRate;

    /// <summary>
    /// Null when no row has this id.
    /// </summary>
    public static EquipAttribute? GetEquipAttributeById(int id) =>
        GetDataById(id) is { } row ? row.ToItem() : null;

    /// <summary>
    /// Gives an empty list when the table yields null. EquipDatabase keys the result by id to make
    /// the shared base map.
    /// </summary>
    public static List<EquipAttribute> GetAllEquipAttribuite() => [.. (GetAllDataFromDb() ?? []).Select(static row => row.ToItem())];

    public EquipAttribute Convert2EquipAttribute()
    {
        // Has to come before the copy, or the item would carry the unlimited price.
        LimitPrice();
        return CommonUtils.CopyFields(new EquipAttribute(), this);
    }

    /// <summary>
    /// Translates the row in place before copying, so the item receives words instead of keys. Run
    /// it once per row, since a second pass would take the words for keys.
    /// </summary>
    private EquipAttribute ToItem()
    {
        name = Translate(name);
        // The detail may be empty, a case that InitEquipInfo checks for as well.
        detail = TranslateIfAny(detail);
        return Convert2EquipAttribute();
    }
}
