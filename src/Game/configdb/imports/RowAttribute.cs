namespace Gorvath;

/// <summary>The items that may roll one affix.</summary>
public sealed class RowAttribute
{
    public int affix_id;
    public ColAttribute? Col1, Col2, Col3, Col4, Col5, Col6, Col7;

    public List<ColAttribute> GetColList() =>
        [.. new[] { Col1, Col2, Col3, Col4, Col5, Col6, Col7 }.OfType<ColAttribute>().Where(static col => col.CheckValid())];
}
