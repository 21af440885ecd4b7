/*
 * Gives scene rows their two shared columns, id and floor_index.
 */
namespace Gorvath;

public abstract class SceneBaseAttribute<T> : DbObjectBase<T> where T : class, new()
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("floor_index")] public int floor;
}
