namespace Gorvath;

/// <summary>What the floors of one game mode make of their monsters.</summary>
public abstract class SceneMonsterRows<T> : DbObjectBase<T> where T : SceneMosnterTemplete, new()
{
    public static SceneMonsterAttribute? GetByFloor(int index) =>
        GetWhere("scene_floor", index) is { } rows ? CommonUtils.CopyFields(new SceneMonsterAttribute(), rows[0]) : null;
}
