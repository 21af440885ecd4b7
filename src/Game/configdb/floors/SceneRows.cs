namespace Gorvath;

/// <summary>The floors of one game mode.</summary>
public abstract class SceneRows<T> : DbObjectBase<T> where T : SceneAttribute, new()
{
    public static SceneAttribute? GetByFloorAndMode(int index, SceneMode mode) => GetDataFromDb([Where.Is("floor_index", index), Where.Is("mode", mode)])?[0];
}
