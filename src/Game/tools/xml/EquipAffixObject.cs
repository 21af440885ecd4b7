namespace Gorvath;

/// <summary>An item that gets too few prefixes or suffixes at one affix level. Only numbers that are too small are told.</summary>
public sealed class EquipAffixObject
{
    public int equipId;
    public string name = "equip";
    public bool isHasPrefix = true;
    public int prefixNum;
    public bool isHasSuffix = true;
    public int suffixNum;
    public int affixLvl;
}
