/*
 * Lends the target a resist rate of 1 until the blessing ends.
 */
namespace Gorvath;

public sealed class TempleSkillFrost(TempleAttribute row) : TempleSkillBase(row, "frost defense")
{
    protected override BaseExtAttribute Gift => new() { resistRate = 1 };
}
