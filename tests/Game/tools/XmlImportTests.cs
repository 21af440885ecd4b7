/*
 * Puts small XML files into Xml_work, starts an import and compares the table rows that result.
 * The imports run in the background: a test starts one, waits until its working flag falls and
 * only then reads the table or the log of errors. DoXmlWork is the exception, as it works on a
 * given path at once and throws to its caller. Write, Wait and Rows at the end carry these steps.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class XmlImportTests : ShippedRowsTest
{
    private const string AnyItem = """
        <req_equip_type>eUnknow</req_equip_type><req_weapon_atk_range>eUnknow</req_weapon_atk_range><req_equip_class_type>eUnknow</req_equip_class_type>
        <req_equip_sub_type>eUnknow</req_equip_sub_type><req_weapon_by_hand>eUnknow</req_weapon_by_hand><req_equip_quality>eUnknow</req_equip_quality>
        """;

    [Fact]
    public void A_file_replaces_the_demands_of_affixes()
    {
        // Each Col element with a level becomes one row under the affix_id of its Row. Col2 of
        // affix 3 has no req_affix_level and is left out, which gives 3 4, 3 1 and 5 2.
        Write("EquipPrefix", "EquipPrefixTemplete", $"""
            <Row><affix_id>3</affix_id>
                <Col1>{AnyItem}<req_affix_level>4</req_affix_level></Col1>
                <Col2>{AnyItem}</Col2>
                <Col7>{AnyItem}<req_affix_level>1</req_affix_level></Col7>
            </Row>
            <Row><affix_id>5</affix_id><Col2>{AnyItem}<req_affix_level>2</req_affix_level></Col2></Row>
            """);
        Xml2Sqlite.EquipPrefixTempleteWork();
        Xml2Sqlite.EquipPrefixTempleteWork(); // still at it, or without a file
        Wait(static () => Xml2Sqlite.isPrefixWorking);
        // Depending on how far the first import has come, the second call may have logged an
        // error, so the log is emptied here.
        Errors.Clear();
        Assert.Equal("3 4, 3 1, 5 2", Rows("equip_prefix_templete", "affix_id", "req_affix_level"));
        // A finished import renames its file with a stamp of 14 digits. As it is the single file
        // left, the same rows can't be imported twice.
        Assert.Matches(@"^EquipPrefix_\d{14}\.xml$", Path.GetFileName(Directory.GetFiles(Storage.PathOf("Xml_work")).Single()));
    }

    /// <summary>
    /// The cases are no file at all, a root without rows, a word where a number belongs, and a Row
    /// that is never closed.
    /// </summary>
    [Theory]
    [InlineData(null, "SuffixTemplete file not exist")]
    [InlineData("", "suffix list Error")]
    [InlineData("<Row><Col><level>high</level></Col></Row>", "XML document")]
    [InlineData("<Row>", "XML document")]
    public void What_cannot_be_read_changes_nothing(string? content, string error)
    {
        string before = Rows("suffix_templete", "id", "name");
        if (content != null) Write("SuffixTemplete", "SuffixTemplete", content);
        Xml2Sqlite_Affix.SuffixTempleteWork();
        Wait(static () => Xml2Sqlite_Affix.isSuffixWorking);
        Assert.Contains(error, Errors.Single());
        Errors.Clear();
        // After a failure the file keeps its name, so it can be corrected and imported again; the
        // rows are the same as before.
        Assert.Equal((before, content != null), (Rows("suffix_templete", "id", "name"), File.Exists(Storage.PathOf("Xml_work/SuffixTemplete.xml"))));
    }

    [Fact]
    public void An_affix_keeps_its_fractions_and_quotes()
    {
        // The quote in the name would end an SQL string early if it were pasted into the
        // statement, so the name must come back letter for letter. The empty Row adds no record,
        // and the missing detail reads as empty text, hence the blank at the end of the expected
        // line.
        Write("PrefixTemplete", "PrefixTemplete",
            "<Row><Col><type>eFire</type><name>it's', 1); --</name><min_val>0.25</min_val><price>7</price></Col></Row><Row />");
        Xml2Sqlite_Affix.PrefixTempleteWork();
        Wait(static () => Xml2Sqlite_Affix.isPrefixWorking);
        Assert.Equal("it's', 1); -- 0.25 7 ", Rows("prefix_templete", "name", "min_val", "price", "detail"));
    }

    [Fact]
    public void A_batch_that_fails_meanwhile_takes_nothing_back()
    {
        Write("PrefixTemplete", "PrefixTemplete", "<Row><Col><type>eFire</type><name>new</name></Col></Row>");
        Assert.Throws<DbException>(static () => DbManagerEx.InBatch(static () =>
        {
            Xml2Sqlite_Affix.PrefixTempleteWork();
            // The result is not asserted, because the import may have to wait until the batch is
            // over. Either way its row must outlive the failure of the batch.
            SpinWait.SpinUntil(static () => !Xml2Sqlite_Affix.isPrefixWorking, TimeSpan.FromSeconds(0.2));
            throw new DbException("a full disk");
        }));
        Wait(static () => Xml2Sqlite_Affix.isPrefixWorking);
        Assert.Equal("new", Rows("prefix_templete", "name"));
    }

    [Fact]
    public void Treasure_classes_find_what_they_hold_by_name()
    {
        Sql("UPDATE equip_templete SET name_en = 'Cook''s Knife' WHERE id = 9");
        Write("TcTemplete", "TcTemplete", """
            <Row><Col><type>eTc1</type><name>rats</name><picks>1</picks></Col></Row>
            <Row><Col><type>eTc1</type><name>all</name><picks>2</picks></Col></Row>
            """);
        // Names are turned into ids: "rats" is the first class and becomes 1, the knife is item 9,
        // and "pile-2" gives 2.
        Write("TcItems", "TcItems", """
            <Row><tc_name>all</tc_name>
                <Col1><type>eTc</type><name>rats</name><item_prob>5</item_prob></Col1>
                <Col2><type>eEquip</type><name>Cook's Knife</name><item_prob>6</item_prob></Col2>
                <Col3><type /><name>rats</name></Col3>
                <Col4><type>eEquip</type><name>nobody knows it</name></Col4>
                <Col10><type>eGold</type><name>pile-2</name><item_prob>7</item_prob></Col10>
            </Row>
            """);
        Xml2Sqlite_Tc.TcTempleteWork();
        Wait(static () => Xml2Sqlite_Tc.isTcWorking);
        // Two of the five columns have no probability. Only one of them becomes a row, with 0, and
        // neither shows up in the item list below.
        Assert.Equal("2 5, 2 6, 2 0, 2 7", Rows("tc_items", "tc_id", "item_prob"));
        Assert.Equal(
            [(TcItemType.eSubTc, 1, 5), (TcItemType.eEquip, 9, 6), (TcItemType.eGold, 2, 7)],
            TreasureClassAttribute.GetTcById(2)!.itemList.Select(static item => (item.itemType, item.itemId, item.itemProb)));
    }

    /// <summary>
    /// The root element names the table and the inner elements name its columns, whatever the file
    /// is called. "id--x" is a valid XML name but no column, so it has to be refused instead of
    /// reaching the SQL text.
    /// </summary>
    [Fact]
    public void Elements_name_only_columns()
    {
        int before = EquipPrefixTempleteAttribute.ReadRecordsCount();
        Write("own", "EquipPrefixTemplete", "<Row><affix_id>3</affix_id><Col1><req_affix_level>2</req_affix_level></Col1><Col2 /></Row>");
        Xml2Sqlite.DoXmlWork(Storage.PathOf("Xml_work/own.xml"));
        Assert.Equal(before + 1, EquipPrefixTempleteAttribute.ReadRecordsCount());
        Write("own", "EquipPrefixTemplete", "<Row><affix_id>3</affix_id><Col1><req_affix_level>2</req_affix_level><id--x>3</id--x></Col1></Row>");
        Assert.Throws<ArgumentException>(static () => Xml2Sqlite.DoXmlWork(Storage.PathOf("Xml_work/own.xml")));
    }

    private static void Write(string file, string root, string content) => Storage.WriteText($"Xml_work/{file}.xml", $"<{root}>{content}</{root}>");

    /// <summary>
    /// The flag is read again and again until it falls; an import that hangs fails the test after
    /// 30 seconds.
    /// </summary>
    private static void Wait(Func<bool> isWorking) => Assert.True(SpinWait.SpinUntil(() => !isWorking(), TimeSpan.FromSeconds(30)));

    /// <summary>
    /// Joins columns with a blank and rows with a comma, in the order in which the table is read,
    /// so the expected strings also check the order of insertion.
    /// </summary>
    private static string Rows(string table, params string[] columns)
    {
        var reader = DbManager.GetInstance().ReadFullTable(table);
        var rows = new List<string>();
        while (reader.Read()) rows.Add(string.Join(' ', columns.Select(reader.Text)));
        return string.Join(", ", rows);
    }
}
