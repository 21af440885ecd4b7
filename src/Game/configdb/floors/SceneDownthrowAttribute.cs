namespace Gorvath;

public abstract class SceneDownthrowAttribute : DbObjectBase<SceneDownthrowAttr>
{
    public static SceneAttribute? GetByFloorAndMode(int index, SceneMode mode) =>
        GetDataFromDb([new TripleItem("floor_index", "=", $"{index}"), new TripleItem("mode", "=", $"{mode}")])?[0];
}
