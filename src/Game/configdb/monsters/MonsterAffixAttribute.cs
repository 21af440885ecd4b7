namespace Gorvath;

/// <summary>An affix that a monster carries, ordinary or elite.</summary>
public sealed class MonsterAffixAttribute : AffixBaseAttribute
{
    public MonsterAffixType type;
    public string specialSpriteName = "";
}
