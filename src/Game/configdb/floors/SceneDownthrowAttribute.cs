namespace Gorvath;

public abstract class SceneDownthrowAttribute : DbObjectBase<SceneDownthrowAttr>
{
    public static SceneAttribute? GetByFloorAndMode(int index, SceneMode mode) =>
        GetDataFromDb([Where.Is("floor_index", index), Where.Is("mode", mode)])?[0];
}
