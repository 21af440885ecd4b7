namespace Gorvath;

public abstract class SceneInfiniteAttribute : DbObjectBase<SceneInfiniteAttr>
{
    public static SceneAttribute? GetByFloorAndMode(int index, SceneMode mode) =>
        GetDataFromDb([Where.Is("floor_index", index), Where.Is("mode", mode)])?[0];
}
