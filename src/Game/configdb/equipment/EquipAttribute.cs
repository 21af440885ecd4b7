namespace Gorvath;

/// <summary>One piece of equipment: a copy of a base item with its quality and affixes. As a block of stats it is what wearing it adds.</summary>
public sealed partial class EquipAttribute : BaseAttribute
{
    /// <summary>The base item.</summary>
    public int id;
    public int userEquipId;

    /// <summary>The shown name: the base name, or the composed one of a magic or rare item.</summary>
    public string name = "";
    public string spriteName = "slot_bg_none";
    public string detail = "";
    public string prefabName = "";
    public int qualityLevel;

    /// <summary>The selling price once it was asked for; 0 before.</summary>
    public int totalPrice;
    public EquipType type;
    public EquipSlot slot;
    public EquipSlot curEquipedSlot;
    public WeaponByHand weaponByHand;
    public AttackRange attackRange;
    public AttackMode attackMode;
    public MagicType magicType;
    public EquipClassType classType;
    public EquipSubType subType;
    public int requiredLevel;
    public int requiredStrength;
    public int requiredDex;
    public int requiredIntelligence;
    public EquipQuality quality = EquipQuality.eNormal;
    public bool isEnSetToNormal = true;

    // The rows whose words make the name.
    public int magicPrefixId;
    public int magicSuffixId;
    public int rareEquipNameId;
    public int rareAffixId;

    public bool isEquiped;

    /// <summary>Belongs to the second set of weapons.</summary>
    public bool isBackup;

    /// <summary>Its stats and affixes are applied now.</summary>
    public bool isPutOn;

    /// <summary>Worn and in effect; false while its requirements are not met.</summary>
    public bool isValid;
    public List<EquipPrefixAttribute> prefixList = [];
    public List<EquipSuffixAttribute> suffixList = [];

    public bool isDoubleWeapon => slot == EquipSlot.eMainHand && weaponByHand == WeaponByHand.eTwoHanded;
}
