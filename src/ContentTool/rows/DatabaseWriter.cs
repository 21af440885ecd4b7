/*
 * Writes the tables that TableReader has read into a fresh SQLite file. The public Write opens the
 * file and one transaction, and the private one creates and fills each table within it. Columns
 * that are not shipped are left out, and tables go in by name, so the same content is written in
 * the same order.
 */
using Microsoft.Data.Sqlite;

namespace Gorvath.ContentTool;

/// <summary>Writes all tables into a new SQLite file, rows in the order of their ids.</summary>
internal static class DatabaseWriter
{
    public static void Write(string file, Dictionary<string, Table> tables)
    {
        // The old file has to go, because CREATE TABLE fails on a table that exists; a missing
        // file is no error.
        File.Delete(file);
        // Without pooling the file is let go as soon as the connection is disposed.
        using var connection = new SqliteConnection($"Data Source={file};Pooling=False");
        connection.Open();
        using var batch = connection.BeginTransaction();
        foreach (var table in tables.Values.OrderBy(static table => table.Name, StringComparer.Ordinal)) Write(connection, table);
        batch.Commit();
    }

    private static void Write(SqliteConnection connection, Table table)
    {
        var columns = table.Columns.FindAll(static column => column.IsShipped);
        using var command = connection.CreateCommand();
        var definitions = columns.Select(static column => $"{column.Name} {column.SqlType}{(column.Name == "id" ? " PRIMARY KEY" : "")}");
        command.CommandText = $"CREATE TABLE {table.Name} ({string.Join(", ", definitions)})";
        command.ExecuteNonQuery();
        // No column names are given, so values go by position: definitions, parameters and values
        // must all follow the order of columns.
        command.CommandText = $"INSERT INTO {table.Name} VALUES ({string.Join(", ", columns.Select(static (_, i) => $"@{i}"))})";
        for (int i = 0; i < columns.Count; i++) command.Parameters.Add(new SqliteParameter($"@{i}", null));
        foreach (var row in table.Rows.OrderBy(static row => row.Int("id")))
        {
            for (int i = 0; i < columns.Count; i++) command.Parameters[i].Value = Value(columns[i], row);
            command.ExecuteNonQuery();
        }
    }

    /// <summary>
    /// Text that is no number becomes 0 in a numeric column, as Row reads it so.
    /// </summary>
    private static object Value(Column column, Row row) => column.SqlType switch
    {
        "INTEGER" => (long)row.Int(column.Name),
        "REAL" => row.Number(column.Name),
        _ => row[column.Name],
    };
}
