namespace Gorvath.ContentTool;

internal sealed class Table(string name)
{
    private Dictionary<string, Row>? byId;

    public string Name => name;
    public List<Column> Columns { get; } = [];
    public List<Row> Rows { get; } = [];

    public bool HasId => Columns.Exists(static column => column.Name == "id");

    public Row? Find(string id) => (byId ??= Rows.DistinctBy(static row => row["id"]).ToDictionary(static row => row["id"])).GetValueOrDefault(id);
}
