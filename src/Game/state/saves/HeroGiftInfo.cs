namespace Gorvath;

/// <summary>What a dead hero leaves for a later one.</summary>
public sealed class HeroGiftInfo
{
    public HeroType type;
    public int hp, mp;
    public EquipAttribute? equip1, equip2;

    public static HeroGiftInfo? ParseToObject(string dataStr) => null;

    public string ChangeToString() => "";
}
