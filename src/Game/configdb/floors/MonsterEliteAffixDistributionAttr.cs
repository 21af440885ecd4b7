namespace Gorvath;

/// <summary>An elite affix that a range of floors allows.</summary>
public abstract class MonsterEliteAffixDistributionAttr : Clonable
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("affix_id")] public int affixId;
    [DBFieldAttr("floor_min")] public int floorMin;
    [DBFieldAttr("floor_max")] public int floorMax;
}
