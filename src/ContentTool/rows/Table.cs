namespace Gorvath.ContentTool;

/// <param name="top">Where a fault stands that no single row has, such as a missing one.</param>
internal sealed class Table(string name, Place top)
{
    private Dictionary<string, Row>? byId;

    public string Name => name;
    public Place Top => top;
    public List<Column> Columns { get; } = [];
    public List<Row> Rows { get; } = [];

    public bool HasId => Columns.Exists(static column => column.Name == "id");

    public Row? Find(string id) => (byId ??= Rows.DistinctBy(static row => row["id"]).ToDictionary(static row => row["id"])).GetValueOrDefault(id);
}
