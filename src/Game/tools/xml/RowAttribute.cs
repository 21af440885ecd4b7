namespace Gorvath;

/// <summary>An affix and up to seven sets of demands; an item that meets one of them can have it.</summary>
public sealed class RowAttribute
{
    public int affix_id;
    public ColAttribute? Col1, Col2, Col3, Col4, Col5, Col6, Col7;

    /// <summary>The sets that are complete.</summary>
    public List<ColAttribute> GetColList() => [.. new[] { Col1, Col2, Col3, Col4, Col5, Col6, Col7 }.OfType<ColAttribute>().Where(static col => col.CheckValid())];
}
