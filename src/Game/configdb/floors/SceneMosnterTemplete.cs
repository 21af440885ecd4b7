namespace Gorvath;

/// <summary>What a floor makes of its monsters: factors of their stats, their levels, their number, their treasure.</summary>
[DBTableAttr("monster_scene_templete")]
public class SceneMosnterTemplete : Clonable
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("scene_floor")] public int floor;
    [DBFieldAttr("hp")] public int hp;
    [DBFieldAttr("damage")] public int damage;
    [DBFieldAttr("armor")] public int armor;
    [DBFieldAttr("tc_id")] public int tcId;
    [DBFieldAttr("elite_tc_id")] public int eliteTcId;
    [DBFieldAttr("lvl_min")] public int minLvl;
    [DBFieldAttr("lvl_max")] public int maxLvl;
    [DBFieldAttr("appear_min")] public int minAppear;
    [DBFieldAttr("appear_max")] public int maxAppear;

    // Which stones drop.
    [DBFieldAttr("mv_id")] public int mvId;
    [DBFieldAttr("elite_mv_id")] public int eliteMvId;
    [DBFieldAttr("boss_mv_id")] public int bossMvId;
}
