using Gorvath.Engine;
using Microsoft.Data.Sqlite;

namespace Gorvath;

/// <summary>Owns the one connection to the database file and builds statements from arrays of texts.</summary>
public sealed class DbManager : DbStatements
{
    private const string PathPrefix = "URI=file:";
    private const string BadParameters = " params not valid";
    private const string BadConditions = "col.Length != operation.Length != values.Length";

    /// <summary>Held by each statement and each batch: developers' tools write from threads of their own.</summary>
    internal static readonly Lock Gate = new();

    /// <summary>All data was loaded.</summary>
    public static bool isInPlay;

    /// <summary>A failure takes back the whole batch.</summary>
    internal static bool isInBatch;

    private static DbManager? dbInstance;
    private static string? dbPath;

    private SqliteConnection? dbConnection;

    public static string DefaultPath => PathPrefix + Storage.PathOf("qvx.data");

    public SqliteConnection? Connection => dbConnection;

    internal bool IsOpen => dbConnection?.State == System.Data.ConnectionState.Open;

    public static void SetDBPath(string path) => dbPath = PathPrefix + path;

    public static void SetDBPathWithoutPrefix(string? text) => dbPath = text;

    /// <summary>Opens the file on the first use, and again when it did not open before.</summary>
    public static DbManager GetInstance(bool ignorePwd = false)
    {
        lock (Gate)
        {
            dbPath ??= DefaultPath;
            dbInstance ??= new DbManager();
            if (!dbInstance.IsOpen) dbInstance.Open(dbPath);
            return dbInstance;
        }
    }

    /// <summary>The file carries no password; whatever is given stays unused.</summary>
    public static void ChangePassword(string pwd) { }

    public static void CloseDBConnection() => dbInstance?.CloseSqlConnection();

    /// <summary>After this the file can be replaced; the next use opens the default one.</summary>
    public void CloseSqlConnection()
    {
        lock (Gate)
        {
            dbConnection?.Dispose();
            dbConnection = null;
            dbInstance = null;
            dbPath = null;
        }
    }

    public override DbReader ExecuteQuery(string sql) => Run(dbConnection, sql);

    public DbReader CreateTable(string name, string[] cols, string[] colType)
    {
        Need(IsSame(cols, colType), "columns.Length != colType.Length");
        return ExecuteQuery($"CREATE TABLE {name} ({string.Join(", ", cols.Zip(colType, static (col, type) => $"{col} {type}"))})");
    }

    /// <summary>Values in the order of the table's columns, not put in quotes.</summary>
    public DbReader InsertInto(string tableName, string[] values)
    {
        Need(values is { Length: > 0 }, BadParameters);
        return ExecuteQuery($"INSERT INTO {tableName} VALUES ({string.Join(", ", values.Select(Escape))})");
    }

    public DbReader InsertIntoSpecific(string tableName, string[] cols, string[] values)
    {
        Need(IsSame(cols, values), BadParameters);
        return ExecuteQuery($"INSERT INTO {tableName}({string.Join(", ", cols)}) VALUES ({string.Join(", ", values.Select(Quote))})");
    }

    public DbReader UpdateInto(string tableName, string[] cols, string[] colsvalues, string[] selectkeys, string[] selectvalues)
    {
        Need(IsSame(cols, colsvalues) && IsSame(selectkeys, selectvalues), BadParameters);
        return ExecuteQuery($"UPDATE {tableName} SET {Pairs(cols, colsvalues, ", ")} WHERE {Pairs(selectkeys, selectvalues, " AND ")}");
    }

    public DbReader UpdateInto(string tableName, string[] cols, string[] colsvalues, string selectkey, string selectvalue) =>
        UpdateInto(tableName, cols, colsvalues, [selectkey], [selectvalue]);

    /// <summary>Updates the rows that match, or inserts one with just these columns when none does.</summary>
    public DbReader UpdateInsertInto(string tableName, string[] cols, string[] colsvalues, string[] selectkeys, string[] selectvalues)
    {
        Need(IsSame(selectkeys, selectvalues), BadParameters);
        bool isThere = SelectWhere(tableName, ["*"], selectkeys, [.. selectkeys.Select(static _ => "=")], selectvalues).HasRows;
        return isThere ? UpdateInto(tableName, cols, colsvalues, selectkeys, selectvalues) : InsertIntoSpecific(tableName, cols, colsvalues);
    }

    public DbReader UpdateInsertInto(string tableName, string[] cols, string[] colsvalues, string selectkey, string selectvalue) =>
        UpdateInsertInto(tableName, cols, colsvalues, [selectkey], [selectvalue]);

    /// <summary>Deletes the rows that match any of the conditions; without conditions, all.</summary>
    public DbReader Delete(string tableName, string[]? cols = null, string[]? colsvalues = null)
    {
        if (cols is null || colsvalues is null) return DeleteFullTable(tableName);
        Need(IsSame(cols, colsvalues), "col.Length != colsvalues.Length");
        return ExecuteQuery($"DELETE FROM {tableName} WHERE {Pairs(cols, colsvalues, " or ")}");
    }

    public DbReader SelectWhere(string tableName, string[] items, string[]? cols = null, string[]? operation = null, string[]? values = null)
    {
        Need(items is { Length: > 0 }, "items is not valid");
        string sql = $"SELECT {string.Join(", ", items)} FROM {tableName}";
        if (cols is null || operation is null || values is null) return ExecuteQuery(sql);
        Need(IsSame(cols, values) && cols.Length == operation.Length, BadConditions);
        return ExecuteQuery($"{sql} WHERE {string.Join(" AND ", cols.Select((col, i) => col + operation[i] + Quote(values[i])))}");
    }

    /// <summary>The values stand in the statement as they are, without quotes.</summary>
    public int ReadRecordsCount(string tableName, string[]? cols = null, string[]? operation = null, string[]? values = null)
    {
        string sql = $"SELECT count(*) as count FROM {tableName}";
        if (cols is { Length: > 0 } && operation != null && values != null)
        {
            Need(cols.Length == operation.Length && cols.Length == values.Length, BadConditions);
            sql += $" WHERE {string.Join(" AND ", cols.Select((col, i) => col + operation[i] + values[i]))}";
        }
        return Count(ExecuteQuery(sql));
    }

    public static bool CheckValidByAND(params object?[] args) => args.All(static arg => arg != null);

    public static bool CheckValidByOR(params object?[] args) => args.Any(static arg => arg != null);

    internal static DbReader Run(SqliteConnection? connection, string sql)
    {
        if (connection is null) throw new DbException("The database is closed");
        lock (Gate)
        {
            if (KnownAnswers.Find(sql) is { } known) return known;
            bool isQuery = sql.StartsWith("SELECT", StringComparison.Ordinal);
            if (!isQuery) KnownAnswers.Forget(sql);
            using var command = connection.CreateCommand();
            command.CommandText = sql;
            try
            {
                var answer = new DbReader(command);
                if (isQuery) KnownAnswers.Keep(sql, answer);
                return answer;
            }
            catch (SqliteException e) when (IsBearable(e) && !isInBatch && !isQuery)
            {
                ExceptionManager.TellUnsaved(e);
                return DbReader.Empty;
            }
        }
    }

    /// <summary>The disk is full, gone or not to be written on. In play the game goes on with what it has in memory; a load can't.</summary>
    internal static bool IsBearable(SqliteException e) =>
        isInPlay && e.SqliteErrorCode is SQLitePCL.raw.SQLITE_FULL or SQLitePCL.raw.SQLITE_IOERR
            or SQLitePCL.raw.SQLITE_READONLY or SQLitePCL.raw.SQLITE_CANTOPEN;

    private static string Pairs(string[] keys, string[] values, string between) =>
        string.Join(between, keys.Zip(values, static (key, value) => $"{key} = {Quote(value)}"));

    private static bool IsSame(string[]? one, string[]? other) => one is { Length: > 0 } && one.Length == other?.Length;

    private static void Need(bool condition, string message)
    {
        if (!condition) throw new DbException(message);
    }

    private void Open(string path)
    {
        dbConnection?.Dispose();
        KnownAnswers.ForgetAll();
        string file = path.StartsWith(PathPrefix, StringComparison.Ordinal) ? path[PathPrefix.Length..] : path;
        dbConnection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());
        try
        {
            dbConnection.Open();
            // Each start lays the file anew: it needn't outlive a power cut, and is nobody else's.
            Run(dbConnection, "PRAGMA synchronous = OFF; PRAGMA journal_mode = MEMORY; PRAGMA locking_mode = EXCLUSIVE");
        }
        catch (SqliteException e)
        {
            Log.Error(e.ToString()); // the first statement fails, the next GetInstance tries again
        }
    }
}
