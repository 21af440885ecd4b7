/*
 * Builds SQL statements from lists of column and value records and runs them through DbManager.Run
 * on a connection that DbManager opens. Callers set a path, call GetInstance and then use the list
 * methods, which hand back a DbReader or a count. The instance and the path are static and so
 * shared; GetInstance and InBatch hold DbManager.Gate while they work. Reopening makes a new
 * instance, and TableCache compares instances to learn that it must read again.
 */
using Microsoft.Data.Sqlite;

namespace Gorvath;

/// <summary>The same file through lists of records; the row classes use this one. It borrows the connection of <see cref="DbManager"/>.</summary>
public sealed class DbManagerEx : DbStatements
{
    private static DbManagerEx? dbInstance;
    /// <summary>
    /// Handed to DbManager only when GetInstance has to open, so setting it leaves a connection
    /// that is already open as it is.
    /// </summary>
    private static string? dbPath;

    private SqliteConnection? connection;

    /// <summary>For transactions: <see cref="InBatch"/> is the safe way to one.</summary>
    public SqliteConnection dbConnection => connection ?? throw new DbException("The database is closed");

    public static void SetDBPath(string path) => dbPath = "URI=file:" + path;

    public static void SetDBPathWithoutPrefix(string? text) => dbPath = text;

    /// <summary>Opens the file on the first use, and again after somebody has closed it.</summary>
    public static DbManagerEx GetInstance(bool ignorePwd = false)
    {
        lock (DbManager.Gate)
        {
            // The state is checked as well as the instance, because the connection can be closed
            // while dbInstance still points to it. In that case the kept path serves for
            // reopening. ignorePwd matters only when this test fails.
            if (dbInstance?.connection is { State: System.Data.ConnectionState.Open }) return dbInstance;
            DbManager.CloseDBConnection();
            DbManager.SetDBPathWithoutPrefix(dbPath);
            return dbInstance = new DbManagerEx { connection = DbManager.GetInstance(ignorePwd).Connection };
        }
    }

    public static void ChangePassword(string pwd) { }

    public static void CloseDBConnection()
    {
        // Closing through an instance also clears dbPath; without one the path set so far stays
        // for the next opening.
        if (dbInstance != null) dbInstance.CloseSqlConnection();
        else DbManager.CloseDBConnection();
    }

    public void CloseSqlConnection()
    {
        connection = null;
        dbInstance = null;
        // The path goes too, so SetDBPath or SetDBPathWithoutPrefix has to come before the next
        // GetInstance.
        dbPath = null;
        DbManager.CloseDBConnection();
    }

    /// <summary>All writes of the work, or none: a failure takes back what was written and goes on to the caller, unless the game can bear it.</summary>
    public static void InBatch(Action work)
    {
        lock (DbManager.Gate)
        {
            bool isWhole = false;
            try
            {
                // Leaving this block disposes the transaction before the catch body and the
                // finally block run, so the rollback is done by the time the cached answers are
                // dropped. A connection takes one transaction at a time, so the work must not call
                // InBatch again.
                using var batch = GetInstance().dbConnection.BeginTransaction();
                DbManager.isInBatch = true;
                work(); // disposing without a commit rolls back
                batch.Commit();
                // Stands after the commit so that a commit that throws counts as a failure too.
                isWhole = true;
            }
            catch (SqliteException e) when (DbManager.IsBearable(e))
            {
                // InBatch then returns normally, so the caller cannot tell from it that nothing
                // was written.
                ExceptionManager.TellUnsaved(e);
            }
            finally
            {
                DbManager.isInBatch = false;
                if (!isWhole) KnownAnswers.ForgetAll(); // some were read from what was taken back
            }
        }
    }

    public override DbReader ExecuteQuery(string sql) => DbManager.Run(connection, sql);

    /// <summary>
    /// KnownAnswers.Forget has no pattern for CREATE TABLE and so drops every answer, including an
    /// earlier "no" from IsTableExist.
    /// </summary>
    public DbReader CreateTable(string tableName, List<CoupleItem> fieldList)
    {
        Need(fieldList, "params are invalid !");
        return ExecuteQuery($"CREATE TABLE {tableName} ({string.Join(",", fieldList.Select(static field => $"{field.key} {field.value}"))})");
    }

    public DbReader InsertIntoSpecific(string tableName, List<CoupleItem> itemList)
    {
        Need(itemList, " params not valid");
        string columns = string.Join(",", itemList.Select(static item => item.key));
        string values = string.Join(",", itemList.Select(static item => Quote(item.value)));
        return ExecuteQuery($"INSERT INTO {tableName}({columns}) VALUES ({values})");
    }

    public DbReader UpdateInto(string tableName, List<CoupleItem> updateList, List<CoupleItem> queryList)
    {
        Need(updateList, "params are invalid");
        Need(queryList, "params are invalid");
        return ExecuteQuery($"UPDATE {tableName} SET {Pairs(updateList, ",")} WHERE {Pairs(queryList, " AND ")}");
    }

    public DbReader UpdateInto(string tableName, List<CoupleItem> updateList, string selectkey, string selectvalue) =>
        UpdateInto(tableName, updateList, [new CoupleItem(selectkey, selectvalue)]);

    /// <summary>Updates the rows that match, or inserts one with just the update columns when none does.</summary>
    public DbReader UpdateInsertInto(string tableName, List<CoupleItem> updateList, List<CoupleItem> queryList)
    {
        // The rows are already in memory, so HasRows answers without a call to Read.
        bool isThere = SelectWhere(tableName, ["*"], [.. queryList.Select(static item => new TripleItem(item.key, "=", item.value))]).HasRows;
        return isThere ? UpdateInto(tableName, updateList, queryList) : InsertIntoSpecific(tableName, updateList);
    }

    public DbReader UpdateInsertInto(string tableName, List<CoupleItem> updateList, string selectkey, string selectvalue) =>
        UpdateInsertInto(tableName, updateList, [new CoupleItem(selectkey, selectvalue)]);

    /// <summary>Deletes the rows that match all conditions.</summary>
    public DbReader Delete(string tableName, List<CoupleItem> queryList)
    {
        Need(queryList, "params are invaid!");
        return ExecuteQuery($"DELETE FROM {tableName} WHERE {Pairs(queryList, " AND ")}");
    }

    public DbReader SelectWhere(string tableName, List<string> returnFields, List<TripleItem> queryList)
    {
        Need(returnFields, "params are  invalid!");
        Need(queryList, "params are  invalid!");
        return ExecuteQuery($"SELECT {string.Join(",", returnFields)} FROM {tableName} WHERE {Conditions(queryList)}");
    }

    /// <summary>
    /// A null or empty list counts the whole table. The alias "count" is the column name that Count
    /// reads.
    /// </summary>
    public int ReadRecordsCount(string tableName, List<TripleItem>? queryList = null)
    {
        string where = queryList is { Count: > 0 } ? $" WHERE {Conditions(queryList)}" : "";
        return Count(ExecuteQuery($"SELECT count(*) as count FROM {tableName}{where}"));
    }

    /// <summary>
    /// Only the values are quoted; keys go in as they stand. With "," the items hp=5 and mp=7
    /// become hp= '5',mp= '7', as SET needs it; with " AND " they form a WHERE clause.
    /// </summary>
    private static string Pairs(List<CoupleItem> items, string between) =>
        string.Join(between, items.Select(static item => $"{item.key}= {Quote(item.value)}"));

    /// <summary>
    /// The sign is joined without spaces: Where.Floor(5) gives min_floor&lt;='5' AND
    /// max_floor&gt;='5'. A sign that is a word, such as LIKE, must bring its own spaces.
    /// </summary>
    private static string Conditions(List<TripleItem> items) =>
        string.Join(" AND ", items.Select(static item => item.key + item.sign + Quote(item.value)));

    /// <summary>
    /// Null and empty are refused alike, since an empty list would leave a clause such as WHERE or
    /// SET with nothing behind it.
    /// </summary>
    private static void Need<T>(List<T>? list, string message)
    {
        if (list is not { Count: > 0 }) throw new DbException(message);
    }
}
