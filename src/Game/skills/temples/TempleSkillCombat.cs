/*
 * Lends the target an attack rate of 1 until the blessing ends.
 */
namespace Gorvath;

public sealed class TempleSkillCombat(TempleAttribute row) : TempleSkillBase(row, "attack")
{
    protected override BaseExtAttribute Gift => new() { atkRate = 1 };
}
