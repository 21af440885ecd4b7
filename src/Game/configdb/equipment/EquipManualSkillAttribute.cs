/*
 * Extends the common skill data with a kind and intelligencePlus.
 */
namespace Gorvath;

public sealed class EquipManualSkillAttribute : SkillBaseAttribute
{
    public EquipManualSkillType type;
    public float intelligencePlus;
}
