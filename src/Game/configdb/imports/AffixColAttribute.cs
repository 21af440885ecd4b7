namespace Gorvath;

/// <summary>One affix, field by field as its table has it.</summary>
public sealed class AffixColAttribute
{
    public string? type;
    public string? name;
    public string? name_en;
    public string? detail;
    public string? detail_en;
    public float min_val;
    public float max_val;
    public int level;
    public string? trigger_state;
    public float trigger_rate;
    public int round;
    public int target_num;
    public int price;
}
