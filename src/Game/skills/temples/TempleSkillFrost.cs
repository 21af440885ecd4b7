namespace Gorvath;

public sealed class TempleSkillFrost(TempleAttribute row) : TempleSkillBase(row)
{
    protected override BaseExtAttribute Gift => new() { resistRate = 1 };
}
