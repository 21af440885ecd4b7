/*
 * Tests how the content tool reads tables, texts, code keys and settings, and what it says about
 * bad ones. Each test writes small files into a temporary folder, runs one reader or rule over
 * them with a fresh Faults, and then compares the faults or the rows. Most cases look for a file
 * name with a line number and a part of the message, so both the place and the wording matter.
 */
using Gorvath.ContentTool;
using Gorvath.ContentTool.Rules;

namespace Gorvath.Tests;

/// <summary>Lines that can't be read or don't fit, each with the place where its author finds it.</summary>
public sealed class ContentFilesTests : IDisposable
{
    private const string Columns = """
        id     i
        type   TrapType  eSpikeTrap
        name   k?
        rate   f
        next   @thing    0
        ---

        """;

    /// <summary>
    /// xUnit makes a new instance for each case, so each has its own folder, which Dispose deletes.
    /// </summary>
    private readonly string folder = Directory.CreateTempSubdirectory("content").FullName;

    [Theory]
    [InlineData("1 type=eSpikTrap", 7, "thing, id 1, type: TrapType has no \"eSpikTrap\"")]
    [InlineData("1 type=espiketrap", 7, "perhaps eSpikeTrap")]
    [InlineData("1\n  rate=much", 7, "rate: \"much\" is no number")]
    [InlineData("1\n1.5", 8, "\"1.5\" is no whole number")]
    [InlineData("1 name=nobody", 7, "there is no text \"nobody\"")]
    [InlineData("1 next=4", 7, "thing has no id 4")]
    [InlineData("1\n2\n1", 9, "the id 1 stands twice")]
    [InlineData("1 tpye=eSpikeTrap", 7, "thing has no column \"tpye\"")]
    [InlineData("1 eSpikeTrap key 0.5 1 5", 7, "\"5\" has no column")]
    [InlineData("each floor from 1 to 2\n  rate = floor *", 8, "the formula ends too early")]
    [InlineData("each floor from 1 to 2\n  rate = flor * 2", 8, "\"flor\" is no number and no known name")]
    [InlineData("each floor from 1 to 2\n  rate = half(floor, 2)", 8, "half takes 1 values, not 2")]
    [InlineData("each floor in @nothing\n  rate = 1", 7, "there is no table nothing")]
    [InlineData("each floor 1 to 3\n  rate = 1", 7, "a series looks like")]
    public void A_bad_line_of_rows_is_told(string rows, int line, string message)
    {
        File.WriteAllText(Path.Combine(folder, "formulas.inc"), "let half(x) = x / 2");
        File.WriteAllText(Path.Combine(folder, "thing.txt"), Columns + rows);
        var faults = new Faults();
        var tables = new TableReader(folder, faults).ReadAll();
        // Reading and checking write to the same Faults, so a case passes whichever of them finds
        // the mistake. "key" is the only text that exists here, which is why "nobody" is missing.
        ValueRules.Check(tables, new() { ["key"] = new TextEntry("key", default, []) }, faults);
        // Further faults are allowed, as one mistake may lead to more.
        Assert.Contains(faults.Lines, told => told.Contains($"thing.txt({line}): ") && told.Contains(message));
    }

    [Fact]
    public void Rows_take_defaults_names_quotes_and_formulas()
    {
        File.WriteAllText(Path.Combine(folder, "formulas.inc"), "let half(x) = x / 2");
        // The first row is written out, with one value on an indented line. The two "each" lines
        // then make a row for each pair of kind and floor, with the kind as the outer loop.
        File.WriteAllText(Path.Combine(folder, "thing.txt"), Columns + """
            4 eRockTrap "two words" # the rest stays
              next=4
            each kind in eAcidTrap eBombTrap
            each floor from 2 to 3
              type = kind
              rate = min(half(floor) + 0.1, 1.2)
              next = if(floor > 2 and not (kind == eAcidTrap), 4, 0)
            """);
        var faults = new Faults();
        var rows = new TableReader(folder, faults).ReadAll()["thing"].Rows;
        Assert.Empty(faults.Lines);
        // The series goes on from id 4, so it gets 5 to 8. Floor 2 gives half(2) + 0.1 = 1.1;
        // floor 3 gives 1.6, which min cuts to 1.2. next is 4 only for eBombTrap on floor 3, as
        // eAcidTrap is excluded and floor 2 isn't above 2. Row 4 has no rate, hence the two
        // spaces.
        Assert.Equal(
        [
            "4 eRockTrap two words  4", "5 eAcidTrap  1.1 0", "6 eAcidTrap  1.2 0", "7 eBombTrap  1.1 0", "8 eBombTrap  1.2 4",
        ], rows.Select(static row => $"{row["id"]} {row["type"]} {row["name"]} {row["rate"]} {row["next"]}"));
    }

    /// <summary>What a row names of another table, by its type, becomes rows of a third one.</summary>
    [Fact]
    public void Lists_in_rows_become_rows()
    {
        // Thing 1 takes the default type eSpikeTrap, and thing 2 is an eRockTrap.
        File.WriteAllText(Path.Combine(folder, "thing.txt"), Columns + "1\n2 eRockTrap");
        File.WriteAllText(Path.Combine(folder, "owner.txt"), "id i\n_things t\n---\n7 \"eRockTrap eSpikeTrap\"\n8\n9 eRokTrap");
        // The outer series goes through the owners, the inner one through the types that each
        // owner lists, and finds the thing of that type.
        File.WriteAllText(Path.Combine(folder, "bond.txt"),
            "id i\nowner i\nthing i\n---\neach one in @owner\neach own in one._things of @thing\n  owner = one\n  thing = own");
        var faults = new Faults();
        // The order follows the owner's list, not the ids: eRockTrap is thing 2 and comes first.
        // Owner 8 lists nothing, and the type of owner 9 doesn't exist, so neither gives a row.
        Assert.Equal(["7 2", "7 1"], new TableReader(folder, faults).ReadAll()["bond"].Rows.Select(static row => $"{row["owner"]} {row["thing"]}"));
        Assert.Contains("owner.txt(6): error CONTENT: _things: thing has no type \"eRokTrap\"", Assert.Single(faults.Lines));
    }

    [Theory]
    [InlineData("key\n  en Rat\n  zh 鼠", 1, "\"key\" has no text in ger")]
    [InlineData("key\n  en [ff0000]Rat[-]\n  ger Ratte", 1, "have different colours")]
    [InlineData("key\n  en Rat\n  zh 老 Rat 鼠", 1, "the Chinese text of \"key\" holds the word \"Rat\"")]
    [InlineData("key\n  en Rat 鼠\n  zh 鼠", 1, "the English text of \"key\" holds Chinese")]
    [InlineData("key\n  en Lose {0}\n  zh 损失 {1}", 1, "take different values")]
    [InlineData("key\n  en Rat\n  zh 鼠\nkey\n  en Rat\n  zh 鼠", 4, "stands also in")]
    [InlineData("key\n  en Rat\n  zh 鼠\n  xx Rat", 4, "a text is a language")]
    public void A_bad_text_is_told(string text, int line, string message)
    {
        File.WriteAllText(Path.Combine(folder, "texts.txt"), text);
        var faults = new Faults();
        // Written with its namespace because System.IO has a TextReader too.
        ContentTool.TextReader.Read(folder, faults);
        // Several cases have no ger text, which is a fault of its own, so the expected one needn't
        // be alone.
        Assert.Contains(faults.Lines, told => told.Contains($"texts.txt({line}): ") && told.Contains(message));
    }

    [Fact]
    public void A_text_that_the_code_asks_for_exists()
    {
        File.WriteAllText(Path.Combine(folder, "Screen.cs"), "\nlabel = Localization.Get(\"at_lost\");");
        var faults = new Faults();
        CodeKeys.Check(folder, [], faults);
        Assert.Contains("Screen.cs(2)", Assert.Single(faults.Lines));
    }

    /// <summary>
    /// Each text has one mistake only, because the test accepts a single fault: first an
    /// encrypt_pwd of five letters, then a missing db_pwd.
    /// </summary>
    [Theory]
    [InlineData("encrypt_pwd,short\ndb_pwd,\nhttp_pwd,", "is 8 letters")]
    [InlineData("encrypt_pwd,12345678\nhttp_pwd,", "\"db_pwd\" is missing")]
    public void Bad_settings_are_told(string text, string message)
    {
        File.WriteAllText(Path.Combine(folder, "config.txt"), text);
        var faults = new Faults();
        SettingsRules.Read(Path.Combine(folder, "config.txt"), faults);
        // configMap is static and would carry over into other tests. It is cleared before the
        // assertion, so a failure can't skip it.
        GameData.configMap = null;
        Assert.Contains(message, Assert.Single(faults.Lines));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
