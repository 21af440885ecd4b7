namespace Gorvath;

/// <summary>An entry of a treasure class: what it gives, by kind and name, and its weight.</summary>
public sealed class ItemsColAttribute
{
    public string? type;
    public string? name;
    public int item_prob;

    public bool CheckValid() => !string.IsNullOrEmpty(type) && !string.IsNullOrEmpty(name);
}
