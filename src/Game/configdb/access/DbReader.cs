using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Gorvath;

/// <summary>The rows of one statement. They are read into memory at once, so a forgotten reader holds nothing open.</summary>
public sealed class DbReader
{
    private readonly Dictionary<string, int> columns;
    private readonly List<object?[]> rows;
    private int current = -1;

    /// <summary>Of a statement that could not be carried out.</summary>
    internal static readonly DbReader Empty = new();

    private DbReader() => (columns, rows) = (new Dictionary<string, int>(StringComparer.OrdinalIgnoreCase), []);

    /// <summary>The same rows, from the first one on.</summary>
    internal DbReader(DbReader other) => (columns, rows) = (other.columns, other.rows);

    internal DbReader(SqliteCommand command) : this()
    {
        using var reader = command.ExecuteReader();
        for (int i = 0; i < reader.FieldCount; i++) columns.TryAdd(reader.GetName(i), i); // in a join the first column of a name counts
        while (reader.Read())
        {
            var row = new object?[reader.FieldCount];
            for (int i = 0; i < row.Length; i++) row[i] = reader.IsDBNull(i) ? null : reader.GetValue(i);
            rows.Add(row);
        }
        ChangedRows = Math.Max(reader.RecordsAffected, 0);
    }

    public bool HasRows => rows.Count > 0;

    internal int ValueCount => rows.Count * columns.Count;

    /// <summary>Rows that a write inserted, changed or deleted.</summary>
    public int ChangedRows { get; }

    public bool Read() => ++current < rows.Count;

    /// <summary>-1 when the result has no such column.</summary>
    public int IndexOf(string column) => columns.GetValueOrDefault(column, -1);

    /// <summary>The value as SQLite gave it: long, double, string, or null.</summary>
    public object? Value(int index) => index < 0 ? null : rows[current][index];

    /// <summary>The value as text, numbers with a point whatever the system's language; empty for NULL.</summary>
    public string Text(string column) => Convert.ToString(Value(IndexOf(column)), CultureInfo.InvariantCulture) ?? "";

    public int Int(string column) => Convert.ToInt32(Value(IndexOf(column)), CultureInfo.InvariantCulture);
}
