/*
 * Forms the statements that need only a table name and leaves running them to the ExecuteQuery of
 * the derived class.
 */
namespace Gorvath;

/// <summary>The statements that need no lists: both ways to the database share them.</summary>
public abstract class DbStatements
{
    public abstract DbReader ExecuteQuery(string sql);

    public DbReader DeleteFullTable(string tableName) => ExecuteQuery($"DELETE FROM {tableName}");

    public DbReader ReadFullTable(string tableName) => ExecuteQuery($"SELECT * FROM {tableName}");

    /// <summary>
    /// KnownAnswers does not keep this query, so each call draws anew.
    /// </summary>
    public DbReader ReadRandomRecords(string tableName, int count) => ExecuteQuery($"SELECT * FROM {tableName} ORDER BY RANDOM() LIMIT {count}");

    public bool IsTableExist(string tableName) =>
        Count(ExecuteQuery($"SELECT count(*) as count FROM sqlite_master WHERE type='table' AND name= {Quote(tableName)}")) != 0;

    /// <summary>
    /// Makes a text literal: O'Neil becomes 'O''Neil'.
    /// </summary>
    internal static string Quote(string value) => $"'{Escape(value)}'";

    protected static string Escape(string value) => value.Replace("'", "''");

    /// <summary>
    /// A result without rows counts as 0.
    /// </summary>
    protected static int Count(DbReader reader) => reader.Read() ? reader.Int("count") : 0;
}
