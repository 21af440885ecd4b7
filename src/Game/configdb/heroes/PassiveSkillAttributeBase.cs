/*
 * Declares the columns that passive_skill_templete and the join in HeroPassiveSkillAttribute have
 * in common, so that both row types fill the same fields.
 */
namespace Gorvath;

public abstract class PassiveSkillAttributeBase<T> : DbObjectBase<T> where T : class, new()
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("name")] public string name = "";
    [DBFieldAttr("type")] public PassiveSkillType type;
    [DBFieldAttr("detail")] public string detail = "";
    [DBFieldAttr("normal_sprite")] public string normalSprite = "";
    [DBFieldAttr("hover_sprite")] public string hoverSprite = "";
    [DBFieldAttr("disable_sprite")] public string disableSprite = "";
}
