namespace Gorvath;

[DBTableAttr("passive_skill_templete")]
public sealed class PassiveSkillTempleteAttribute : DbObjectBase<PassiveSkillTempleteAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("name")] public string name = "";
    [DBFieldAttr("type")] public PassiveSkillType type;
    [DBFieldAttr("detail")] public string detail = "";
    [DBFieldAttr("normal_sprite")] public string normalSprite = "";
    [DBFieldAttr("hover_sprite")] public string hoverSprite = "";
    [DBFieldAttr("disable_sprite")] public string disableSprite = "";
}
