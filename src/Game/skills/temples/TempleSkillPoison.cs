/*
 * Lends the target a resist rate of 1 until the blessing ends.
 */
namespace Gorvath;

public sealed class TempleSkillPoison(TempleAttribute row) : TempleSkillBase(row, "poison resist")
{
    protected override BaseExtAttribute Gift => new() { resistRate = 1 };
}
