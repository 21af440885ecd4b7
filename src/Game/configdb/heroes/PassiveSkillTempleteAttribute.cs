/*
 * Reads passive_skill_templete with the fields of PassiveSkillAttributeBase and adds none.
 */
namespace Gorvath;

[DBTableAttr("passive_skill_templete")]
public sealed class PassiveSkillTempleteAttribute : PassiveSkillAttributeBase<PassiveSkillTempleteAttribute>;
