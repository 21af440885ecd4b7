namespace Gorvath;

public abstract class SceneMosnterNormalTemplete : DbObjectBase<SceneMosnterTemplete>
{
    public static SceneMonsterAttribute? GetByFloor(int index) =>
        GetWhere("scene_floor", index) is { } rows ? CommonUtils.CopyFields(new SceneMonsterAttribute(), rows[0]) : null;
}
