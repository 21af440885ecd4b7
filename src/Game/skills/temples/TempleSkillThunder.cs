namespace Gorvath;

public sealed class TempleSkillThunder(TempleAttribute row) : TempleSkillBase(row)
{
    protected override BaseExtAttribute Gift => new() { resistRate = 1 };
}
