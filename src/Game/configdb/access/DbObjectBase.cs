namespace Gorvath;

/// <summary>
/// Reads and writes rows of any class that names its table and columns. A query without rows gives null, never an
/// empty list.
/// </summary>
public abstract class DbObjectBase<T> : Clonable where T : class, new()
{
    private static RowMap Map => RowMap.Of(typeof(T));

    private static string Table => Map.Table ?? throw new DbException($"{typeof(T).Name} names no table");

    public static string? GetTableName() => Map.Table;

    /// <summary>The column of a field; null when it is not mapped.</summary>
    public static string? GetFieldName(string memberName) => Map.Find(memberName)?.Column;

    public static List<string>? GetFieldNamList(List<string>? memberNameList) =>
        memberNameList is null ? null : [.. memberNameList.Select(GetFieldName).OfType<string>()];

    /// <summary>Column and value of one field; null when the field is not mapped.</summary>
    public static CoupleItem? GetCoupleItem(object inst, string memberName) =>
        RowMap.Of(inst.GetType()).Find(memberName) is { } field ? new CoupleItem(field.Column, field.Write(inst)) : null;

    public static List<CoupleItem> GetCoupleItemList(object inst, List<string>? exceptList = null) =>
        [.. from field in RowMap.Of(inst.GetType()).Fields
            where exceptList?.Contains(field.Column) != true
            select new CoupleItem(field.Column, field.Write(inst))];

    public static List<CoupleItem> MakeItemList(T inst, List<string> insertMembers) =>
        [.. insertMembers.Select(Map.Find).OfType<RowField>().Select(field => new CoupleItem(field.Column, field.Write(inst)))];

    public static List<T> MakeData(DbReader reader)
    {
        var rows = new List<T>();
        int[] places = [.. Map.Fields.Select(field => reader.IndexOf(field.Column))];
        while (reader.Read())
        {
            var row = new T();
            Map.Fill(row, reader, places);
            rows.Add(row);
        }
        return rows;
    }

    public static List<T>? ExecuteQuery(string? q) => q is null ? null : Rows(Db.ExecuteQuery(q));

    public static List<T>? GetDataFromDb(List<TripleItem>? queryList, List<string>? returnMembers = null, bool isCheckTable = false)
    {
        if (queryList is null || isCheckTable && !Db.IsTableExist(Table)) return null;
        return Rows(Db.SelectWhere(Table, GetFieldNamList(returnMembers) ?? ["*"], queryList));
    }

    /// <summary>The rows in which that column equals the value.</summary>
    public static List<T>? GetWhere(string column, object value) => GetDataFromDb([Where.Is(column, value)]);

    /// <summary>The same, and only those of the present difficulty where the rows name one.</summary>
    protected static List<T>? GetAtDifficulty(string column, object value) =>
        GetDataFromDb(Map.Fields.Any(static field => field.Column == "scene_mode") ? [Where.Is(column, value), Where.Difficulty] : [Where.Is(column, value)]);

    public static T? GetDataById(int id, bool isCheckTable = false) =>
        GetDataFromDb([Where.Is("id", id)], null, isCheckTable)?[0];

    public static List<T>? GetAllDataFromDb(bool isCheckTable = false) =>
        isCheckTable && !Db.IsTableExist(Table) ? null : Rows(Db.ReadFullTable(Table));

    /// <summary>Without a list of members every column but "id", which the table gives.</summary>
    public static bool InsertDataToDb(T inst, List<string>? insertMembers) =>
        Db.InsertIntoSpecific(Table, insertMembers is null ? GetCoupleItemList(inst, ["id"]) : MakeItemList(inst, insertMembers)).ChangedRows > 0;

    /// <summary>Without lists: every column but "id" of the row with this id. A cached row, whose keys have become texts, names its columns.</summary>
    public static bool UpdateDataToDbEx(object inst, List<CoupleItem>? updateList = null, List<CoupleItem>? queryList = null) =>
        Db.UpdateInto(Table, updateList ?? GetCoupleItemList(inst, ["id"]), queryList ?? [GetCoupleItem(inst, "id")!]).ChangedRows > 0;

    public static bool DeleteFromDbEx(List<CoupleItem>? queryList) => queryList != null && Db.Delete(Table, queryList).ChangedRows > 0;

    public static bool DeleteById(int id) => DeleteFromDbEx([new CoupleItem("id", RowField.Text(id))]);

    public static bool DeleteAllFromDb() => Db.DeleteFullTable(Table).ChangedRows > 0;

    public static int ReadRecordsCount() => Db.ReadRecordsCount(Table);

    public bool InsertDataToDb(List<string>? insertMembers = null) => InsertDataToDb((this as T)!, insertMembers);

    public bool UpdateDataToDb(List<CoupleItem>? updateList = null, List<CoupleItem>? queryList = null) => UpdateDataToDbEx(this, updateList, queryList);

    public bool DeleteFromDb(List<CoupleItem>? queryList = null) => DeleteFromDbEx(queryList ?? [GetCoupleItem(this, "id")!]);

    public bool DeleteById() => DeleteFromDb();

    /// <summary>The text of a language key of a row.</summary>
    protected static string Translate(string key) => LanguageTable.Text(key, Map.Table);

    /// <summary>The same for columns that may be empty.</summary>
    protected static string TranslateIfAny(string key) => key.Length == 0 ? key : Translate(key);

    private static DbManagerEx Db => DbManagerEx.GetInstance();

    private static List<T>? Rows(DbReader reader) => reader.HasRows ? MakeData(reader) : null;
}
