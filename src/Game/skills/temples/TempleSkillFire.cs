namespace Gorvath;

public sealed class TempleSkillFire(TempleAttribute row) : TempleSkillBase(row)
{
    protected override BaseExtAttribute Gift => new() { resistRate = 1 };
}
