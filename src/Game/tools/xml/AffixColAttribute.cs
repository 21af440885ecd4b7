namespace Gorvath;

/// <summary>One affix, as its table stores it.</summary>
public sealed class AffixColAttribute
{
    public string? type, name, name_en, detail, detail_en;
    public float min_val, max_val;
    public int level;
    public string? trigger_state;
    public float trigger_rate;
    public int round, target_num, price;
}
