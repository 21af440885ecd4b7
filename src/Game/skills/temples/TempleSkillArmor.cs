/*
 * Lends the target an armor rate of 1 until the blessing ends.
 */
namespace Gorvath;

public sealed class TempleSkillArmor(TempleAttribute row) : TempleSkillBase(row, "armor")
{
    protected override BaseExtAttribute Gift => new() { armorRate = 1 };
}
