namespace Gorvath;

/// <summary>The themes that a range of floors can have, in one game mode.</summary>
public abstract class SpecialSceneGroupRows<T> : DbObjectBase<T> where T : SpecialSceneGroupAttribute, new()
{
    public static List<T>? GetListByMainId(int mainId) => GetAtDifficulty("main_id", mainId);

    public static List<SpecialSceneAttribute> GetSpecialSceneListByMainId(int mainId) => SpecialSceneAttribute.GetListByGroup(GetListByMainId(mainId));
}
