namespace Gorvath;

public sealed class TempleSkillPoison(TempleAttribute row) : TempleSkillBase(row)
{
    protected override BaseExtAttribute Gift => new() { resistRate = 1 };
}
