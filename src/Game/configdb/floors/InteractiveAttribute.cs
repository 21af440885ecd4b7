namespace Gorvath;

/// <summary>Which traps, auxiliaries and terrain a range of floors has.</summary>
public abstract class InteractiveAttribute : Clonable
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("min_floor")] public int minFloor;
    [DBFieldAttr("max_floor")] public int maxFloor;

    // The main kind is taken with its rate, else one of the sub-pool.
    [DBFieldAttr("main_trap_type")] public TrapType mainTrapType;
    [DBFieldAttr("main_trap_rate")] public float mainTrapRate;
    [DBFieldAttr("main_auxiliary_type")] public AuxiliaryType mainAuxiliaryType;
    [DBFieldAttr("main_auxiliary_rate")] public float mainAuxiliaryRate;
    [DBFieldAttr("main_terrain_type")] public TerrainType mainTerrainType;
    [DBFieldAttr("main_terrain_rate")] public float mainTerrainRate;

    // The most of the sub-pools on one floor.
    [DBFieldAttr("sub_trap_appear_nums")] public int subTrapAppearNums;
    [DBFieldAttr("sub_auxiliary_appear_nums")] public int subAuxiliaryAppearNums;
    [DBFieldAttr("sub_terrain_appear_nums")] public int subTerrainAppearNums;

    /// <summary>Null without rows; a kind listed twice is drawn twice as often.</summary>
    public List<TrapType>? subTrapTypeList;
    public List<AuxiliaryType>? subAuxiliaryTypeList;
    public List<TerrainType>? subTerrainTypeList;

    /// <param name="auxiliaries">Each gives the kinds of the plan with that id.</param>
    internal InteractiveAttribute WithPools(
        Func<int, List<AuxiliaryType>?> auxiliaries, Func<int, List<TrapType>?> traps, Func<int, List<TerrainType>?> terrain)
    {
        (subAuxiliaryTypeList, subTrapTypeList, subTerrainTypeList) = (auxiliaries(id), traps(id), terrain(id));
        return this;
    }
}
