namespace Gorvath;

/// <summary>An item, a pile of gold or another treasure class, by its English name, and its weight.</summary>
public sealed class ItemsColAttribute
{
    public string? type, name;
    public int item_prob;

    public bool CheckValid() => !string.IsNullOrEmpty(type) && !string.IsNullOrEmpty(name);
}
