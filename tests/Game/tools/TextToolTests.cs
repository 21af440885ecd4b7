/*
 * Tests two tools that rewrite files in the storage folder. The export moves texts from database
 * rows into a CSV file and, when its flag is true, leaves keys in the rows in their place; the
 * tests compare file and rows afterwards, also when the export fails halfway. The encoding tool
 * goes through Scripts and its subfolders, and is judged byte by byte.
 */
using System.Text;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>The export of texts, and the marks of source files.</summary>
public sealed class TextToolTests : ShippedRowsTest
{
    private string Target => Storage.PathOf("texts.csv");

    [Fact]
    public void Texts_move_from_rows_into_a_language_file()
    {
        // Quotes, a comma and a line break all have to be escaped in CSV, so this text comes back
        // whole only if writer and reader agree.
        const string text = "He said \"no\", and\nleft.";
        GodAttribute god = GodAttribute.GetAllDataFromDb()![0];
        god.name = text;
        god.detail = "";
        god.UpdateDataToDb();
        Assert.Throws<FileNotFoundException>(() => CSVFileHelper.SaveLanguage(Target, true));
        // The export wants a file that exists already. The old content is there to show that none
        // of it is left among the lines read back.
        Storage.WriteText("texts.csv", "what was there before, and was longer");
        CSVFileHelper.SaveLanguage(Target, true);
        var lines = CsvText.Read(File.ReadAllText(Target)).ToDictionary(static line => line[0], static line => line[1]);
        string key = $"ff_god_name_{god.id}";
        Assert.Equal(text, lines[key]);
        // An empty text gets no line in the file, and its row stays empty instead of receiving a
        // key.
        Assert.False(lines.ContainsKey($"ff_god_detail_{god.id}"));
        var kept = GodAttribute.GetDataById(god.id)!;
        Assert.Equal((key, "", $"ff_god_ring_name_{god.id}"), (kept.name, kept.detail, kept.ringName));

        Sql("UPDATE prefix_templete SET name_en = 'Fiery' WHERE id = 1");
        // With false the text goes to the file under its key, but the row keeps "Fiery".
        CSVFileHelper.SaveLanguage(Target, false);
        Assert.Contains("ff_equip_prefix_name_1,\"Fiery\"", File.ReadAllText(Target));
        Assert.Equal("Fiery", EquipPrefixAttribute.GetDataById(1)!.affixNameEn);
    }

    [Fact]
    public void An_export_that_fails_leaves_the_rows()
    {
        Sql("UPDATE god_templete SET name = 'Rock'");
        Sql("DROP TABLE localization");
        Storage.WriteText("texts.csv", "");
        Assert.ThrowsAny<Exception>(() => CSVFileHelper.SaveLanguage(Target, true));
        Assert.Equal("Rock", GodAttribute.GetAllDataFromDb()![0].name);
    }

    [Fact]
    public void Source_files_get_the_mark_of_utf8()
    {
        byte[] marked = [0xef, 0xbb, 0xbf, .. "生命"u8], strange = [(byte)'a', 0xe9, (byte)'b'];
        Storage.WriteBytes("Scripts/plain.cs", "生命"u8);
        Storage.WriteBytes("Scripts/inner/wide.cs", [.. Encoding.Unicode.Preamble, .. Encoding.Unicode.GetBytes("生命")]);
        Storage.WriteBytes("Scripts/notes.txt", "生命"u8);
        FileEncodeWork.DoWork();
        Assert.Equal(marked, File.ReadAllBytes(Storage.PathOf("Scripts/plain.cs")));
        Assert.Equal(marked, File.ReadAllBytes(Storage.PathOf("Scripts/inner/wide.cs")));
        Assert.Equal("生命"u8, File.ReadAllBytes(Storage.PathOf("Scripts/notes.txt")));
        // In UTF-8 0xe9 opens a sequence of three bytes, and 'b' cannot continue it, so strict
        // decoding throws before the file is written.
        Storage.WriteBytes("Scripts/strange.cs", strange); // of an old code page: a guess would spoil it
        Assert.Throws<DecoderFallbackException>(FileEncodeWork.DoWork);
        Assert.Equal(strange, File.ReadAllBytes(Storage.PathOf("Scripts/strange.cs")));
    }
}
