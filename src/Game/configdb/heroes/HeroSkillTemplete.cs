/*
 * Maps skill templates and turns them into HeroSkillAttribute objects. GetSkillByType and
 * GetLearnableSkillList both go through ToSkill, which translates the row's texts and then copies
 * its fields into a new skill, so their callers get that skill and not the row.
 */
namespace Gorvath;

[DBTableAttr("skill_templete")]
public sealed class HeroSkillTemplete : SkillAttributeBase<HeroSkillTemplete>
{
    [DBFieldAttr("type")] public SkillType skillType;
    [DBFieldAttr("mp_cost")] public int mpCost;
    [DBFieldAttr("normal_sprite")] public string normalSprite = "";
    [DBFieldAttr("hover_sprite")] public string hoverSprite = "";
    [DBFieldAttr("disable_sprite")] public string disableSprite = "";
    [DBFieldAttr("round")] public int round;
    [DBFieldAttr("req_strength")] public int reqStrength;
    [DBFieldAttr("req_dex")] public int reqDex;
    [DBFieldAttr("req_intelligence")] public int reqIntelligence;
    [DBFieldAttr("req_stamina")] public int reqStamina;

    /// <summary>Some hero starts with it; only the others can be learned.</summary>
    [DBFieldAttr("is_default")] public bool isDefault;
    [DBFieldAttr("learn_cost")] public int learnCost;

    public static HeroSkillAttribute? GetSkillByType(SkillType type) => GetWhere("type", type)?[0].ToSkill();

    public static List<HeroSkillAttribute> GetLearnableSkillList() => [.. (GetWhere("is_default", false) ?? []).Select(static row => row.ToSkill())];

    public void Set2SkillAttr(HeroSkillAttribute attr) => CommonUtils.CopyFields(attr, this);

    internal HeroSkillAttribute ToSkill()
    {
        // Translation comes first because the copy below takes the texts as they are then. It also
        // replaces the keys in the row itself, so a row should pass through here once.
        skillName = Translate(skillName);
        skillDetail = Translate(skillDetail);
        var skill = new HeroSkillAttribute();
        Set2SkillAttr(skill);
        return skill;
    }
}
