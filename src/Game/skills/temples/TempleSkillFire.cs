/*
 * Lends the target a resist rate of 1 until the blessing ends.
 */
namespace Gorvath;

public sealed class TempleSkillFire(TempleAttribute row) : TempleSkillBase(row, "fire defense")
{
    protected override BaseExtAttribute Gift => new() { resistRate = 1 };
}
