/*
 * Uses reflection to link the marked public fields of a row class to table columns, and copies
 * result rows into objects. Of builds a map on first request and keeps it by type; DbObjectBase
 * then works out the column places once per result and calls Fill for each row.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Gorvath;

/// <summary>The table and the mapped fields of a row class, found once.</summary>
internal sealed class RowMap
{
    private static readonly ConcurrentDictionary<Type, RowMap> Known = new();

    private readonly Dictionary<string, RowField> byMember;

    private RowMap(Type type)
    {
        // An attribute on a base class does not count; without its own, Table is null.
        Table = type.GetCustomAttribute<DBTableAttr>(inherit: false)?.tableName;
        Fields = [.. from field in type.GetFields()
                     let mark = field.GetCustomAttribute<DBFieldAttr>()
                     where mark != null
                     select new RowField(field, mark.fieldName)];
        byMember = Fields.ToDictionary(static field => field.Name);
    }

    public string? Table { get; }
    public IReadOnlyList<RowField> Fields { get; }

    public static RowMap Of(Type type) => Known.GetOrAdd(type, static type => new RowMap(type));

    public RowField? Find(string member) => byMember.GetValueOrDefault(member);

    /// <summary>Fills one row. Columns that the result lacks, and NULLs, leave what the constructor made.</summary>
    public void Fill(object row, DbReader reader, int[] places)
    {
        // places runs parallel to Fields: with places 0, -1, 2 the second field is skipped,
        // because Value gives null for -1.
        for (int i = 0; i < places.Length; i++)
        {
            if (reader.Value(places[i]) is not { } value) continue;
            try
            {
                Fields[i].Read(row, value);
            }
            catch (DbException e)
            {
                throw new DbException($"table {Table}, id {reader.Text("id")}: {e.Message}", e);
            }
        }
    }
}
