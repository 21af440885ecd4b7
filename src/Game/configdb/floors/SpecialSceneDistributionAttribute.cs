namespace Gorvath;

/// <summary>The chance of a theme on a range of floors.</summary>
[DBTableAttr("special_scene_distribution_templete")]
public class SpecialSceneDistributionAttribute : Clonable
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("min_floor")] public int minFloor;
    [DBFieldAttr("max_floor")] public int maxFloor;
    [DBFieldAttr("appear_rate")] public float appearRate;

    public List<SpecialSceneAttribute> sceneList = [];
}
