namespace Gorvath;

/// <summary>What a dead hero leaves for a later one.</summary>
public sealed class HeroGiftInfo
{
    public HeroType type;
    public int hp, mp;
    public EquipAttribute? equip1, equip2;

    /// <summary>Null for no text.</summary>
    public static HeroGiftInfo? ParseToObject(string? dataStr) => SaveText.Read<HeroGiftInfo>(dataStr);

    public string ChangeToString() => SaveText.Write(this);
}
