namespace Gorvath;

/// <summary>Up to ten things that a treasure class holds.</summary>
public sealed class ItemsRowAttribute
{
    public string? tc_name;
    public ItemsColAttribute? Col1, Col2, Col3, Col4, Col5, Col6, Col7, Col8, Col9, Col10;

    public List<ItemsColAttribute> GetColList() =>
        [.. new[] { Col1, Col2, Col3, Col4, Col5, Col6, Col7, Col8, Col9, Col10 }.OfType<ItemsColAttribute>().Where(static col => col.CheckValid())];
}
