/*
 * Runs the row mapping of DbObjectBase and the two database managers against a real table. xUnit
 * makes a new instance for each case, so the constructor gives each one an empty beasts table, and
 * Dispose closes the static connection that they share. Beast ties the columns to fields.
 */
namespace Gorvath.Tests;

public sealed class RowMappingTests : GameTest
{
    public RowMappingTests()
    {
        // The connection is static: one left open by an earlier test would get the table instead.
        DbManagerEx.CloseDBConnection();
        DbManagerEx.GetInstance().ExecuteQuery(
            "CREATE TABLE beasts (id INTEGER PRIMARY KEY, name TEXT, hp INTEGER, rate REAL, is_tame INTEGER, type TEXT, extra TEXT)");
    }

    public override void Dispose()
    {
        DbManagerEx.CloseDBConnection();
        base.Dispose();
    }

    [Fact]
    public void Rows_come_back_as_they_were_written()
    {
        // No id is set, yet the row is read back as 1, so the database numbers it. The quote in
        // the name would break SQL that did not escape it.
        var beast = new Beast { name = "O'Grady's rat", hp = -3, rate = 0.1f, isTame = true, type = MonsterType.eSewerRat };
        Assert.True(beast.InsertDataToDb());
        var read = Beast.GetDataById(1)!;
        Assert.Equal((beast.name, beast.hp, beast.rate, beast.isTame, beast.type), (read.name, read.hp, read.rate, read.isTame, read.type));
        read.hp = 7;
        read.name = "a text that stands for a key";
        // Only the hp pair is passed, so the changed name stays in memory and the row keeps its
        // old one.
        read.UpdateDataToDb([Beast.GetCoupleItem(read, "hp")!]);
        Assert.Equal(("O'Grady's rat", 7), (Beast.GetDataById(1)!.name, Beast.GetDataById(1)!.hp));
        Assert.Null(Beast.GetDataById(2));
    }

    [Fact]
    public void What_a_row_lacks_keeps_what_the_constructor_made()
    {
        DbManagerEx.GetInstance().ExecuteQuery("INSERT INTO beasts (hp) VALUES (5)");
        var read = Beast.GetAllDataFromDb()![0];
        Assert.Equal(("nameless", 5, MonsterType.eUnknow), (read.name, read.hp, read.type));
    }

    /// <summary>
    /// SQLite keeps 'many' as text even in an INTEGER column, so the error comes on reading, not on
    /// inserting. Enum names must match exactly, hence eslime fails as well.
    /// </summary>
    [Theory]
    [InlineData("type", "eNoSuchBeast")]
    [InlineData("hp", "many")]
    [InlineData("type", "eslime")]
    public void A_bad_value_tells_table_id_and_column(string column, string value)
    {
        DbManagerEx.GetInstance().ExecuteQuery($"INSERT INTO beasts (id, {column}) VALUES (12, '{value}')");
        var error = Assert.Throws<DbException>(() => Beast.GetAllDataFromDb());
        Assert.All(["beasts", "12", column, value], part => Assert.Contains(part, error.Message));
    }

    [Fact]
    public void A_batch_that_fails_leaves_nothing_and_the_next_one_works()
    {
        Assert.Throws<InvalidOperationException>(() => DbManagerEx.InBatch(() =>
        {
            new Beast().InsertDataToDb();
            // The row can be seen inside the batch, so the 0 further down proves that it was
            // rolled back.
            Assert.Equal(1, Beast.ReadRecordsCount());
            throw new InvalidOperationException();
        }));
        Assert.Equal(0, Beast.ReadRecordsCount());
        DbManagerEx.InBatch(() => new Beast().InsertDataToDb());
        Assert.Equal(1, Beast.ReadRecordsCount());
    }

    [Fact]
    public void A_connection_closed_elsewhere_is_opened_again()
    {
        new Beast().InsertDataToDb();
        DbManager.CloseDBConnection();
        Assert.Equal(1, Beast.ReadRecordsCount());
    }

    [Fact]
    public void Delete_matches_any_condition_in_one_class_and_all_in_the_other()
    {
        for (int i = 0; i < 3; i++) new Beast { hp = i, name = i == 2 ? "x" : "y" }.InsertDataToDb();
        // The rows are (0, y), (1, y) and (2, x). Here both conditions must hold, and no row has
        // hp 0 and name x.
        DbManagerEx.GetInstance().Delete("beasts", [new CoupleItem("hp", "0"), new CoupleItem("name", "x")]);
        Assert.Equal(3, Beast.ReadRecordsCount());
        // Here one condition is enough: the first and the last row go, and (1, y) stays.
        DbManager.GetInstance().Delete("beasts", ["hp", "name"], ["0", "x"]);
        Assert.Equal(1, Beast.ReadRecordsCount());
    }

    [DBTableAttr("beasts")]
    public sealed class Beast : DbObjectBase<Beast>
    {
        [DBFieldAttr("id")] public int id;
        [DBFieldAttr("name")] public string name = "nameless";
        [DBFieldAttr("hp")] public int hp;
        [DBFieldAttr("rate")] public float rate;
        [DBFieldAttr("is_tame")] public bool isTame;
        [DBFieldAttr("type")] public MonsterType type;
    }
}
