/*
 * Lends the target a resist rate of 1 until the blessing ends.
 */
namespace Gorvath;

public sealed class TempleSkillThunder(TempleAttribute row) : TempleSkillBase(row, "thunder resist")
{
    protected override BaseExtAttribute Gift => new() { resistRate = 1 };
}
