/*
 * Gives the rows of skill tables their shared id, name and detail columns.
 */
namespace Gorvath;

public abstract class SkillAttributeBase<T> : DbObjectBase<T> where T : class, new()
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("name")] public string skillName = "";
    [DBFieldAttr("detail")] public string skillDetail = "";
}
