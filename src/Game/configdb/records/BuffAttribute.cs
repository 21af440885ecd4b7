/*
 * Brings affixes and skills into one common form that holds just a name and a detail text, each in
 * two versions.
 */
namespace Gorvath;

public sealed class BuffAttribute : Clonable
{
    public string name = "";
    public string nameEn = "";
    public string detail = "";
    public string detailEn = "";

    /// <summary>
    /// The texts are taken at creation, so later changes to the affix do not show.
    /// </summary>
    public static BuffAttribute CreateFromAffix(AffixBaseAttribute attr) =>
        new() { name = attr.affixName, nameEn = attr.affixNameEn, detail = attr.affixDetail, detailEn = attr.affixDetailEn };

    public static BuffAttribute CreateFromSkill(SkillBaseAttribute attr) =>
        new() { name = attr.skillName, nameEn = attr.skillNameEn, detail = attr.skillDetail, detailEn = attr.skillDetailEn };
}
