/*
 * Breaks a sound conversation in one spot at a time and checks that DialogueRules tells the fault
 * at the right line. The tests replace a piece of the text and hand it to Check, which writes it
 * as Arena.txt into the test's own folder, runs the rules with a table of one event and returns
 * what was told. Six more languages are put in just before writing, so a line counted in the short
 * text has to be converted before it is compared.
 */
using System.Text.RegularExpressions;
using Gorvath.ContentTool;
using Gorvath.ContentTool.Rules;

namespace Gorvath.Tests;

/// <summary>A conversation that would leave the player without an answer, or the game without a meaning, is refused where it stands.</summary>
public sealed class DialogueRulesTests : IDisposable
{
    /// <summary>
    /// The cases count lines in this text from 1: the turn of warden is on 7, choice fight on 10,
    /// set eHasChain on 20. A line added here shifts them. The blank line at the end is needed,
    /// because a raw string drops its last line break and some cases replace a text that ends with
    /// one.
    /// </summary>
    private const string Good = """
        # At the gate.
        who warden
          en  Warden
          zh  看守

        start
          warden
            en  {Deposit} coins.
            zh  {Deposit} 枚金币。
          choice fight
            en  Here.
            zh  给。
            need Coins >= Deposit and not eHasChain
          choice leave
            en  No.
            zh  不。

        fight
          go leave if RandomSeed < 0.5
          set eHasChain
          do eDeposit Deposit
          do eSatiGod ChangeGodType2Num(eGodOfEvil)
          forever eWitch eHp 5

        leave
          tell
            en  You leave.
            zh  你走了。

        """;

    private readonly string folder = Directory.CreateTempSubdirectory("dialogues").FullName;

    [Theory]
    [InlineData("  warden\n", "  wardne\n", 7, "there is no speaker \"wardne\"")]
    [InlineData("choice fight", "choice figth", 10, "there is no section \"figth\"")]
    [InlineData("choice fight", "choice leave", 1, "nothing leads to the section fight")]
    [InlineData("need Coins", "need Coin", 10, "\"Coin >= Deposit\" is neither a comparison nor a condition")]
    [InlineData("not eHasChain", "not eHasChian", 10, "neither a comparison nor a condition")]
    [InlineData("en  No.", "en  No.\n    if eHasChain", 10, "one choice must be free")]
    [InlineData("\nfight\n", "  tell\n    en  Bye.\n    zh  再见。\n\nfight\n", 17, "nothing comes after a choice")]
    [InlineData("do eDeposit Deposit", "do eDeposit", 21, "eDeposit needs a value")]
    [InlineData("set eHasChain", "do eLoseAllProp 1", 10, "fight takes what may not be there: need PropCount")]
    [InlineData("set eHasChain\n  do eDeposit Deposit\n  do eSatiGod ChangeGodType2Num(eGodOfEvil)",
        "do eCurseOfHp 8\n  do eLearnRandomSkill 1", 10, "fight may give nothing for what it takes: need IsOfUse")]
    [InlineData("do eDeposit", "do eDepsoit", 21, "\"eDepsoit\" is no result")]
    [InlineData("eGodOfEvil", "eGodOfTea", 22, "eSatiGod needs a value")]
    [InlineData("forever eWitch eHp", "forever eWitch eLuck", 23, "a lasting gift looks like")]
    [InlineData("    zh  你走了。\n", "", 26, "has no text in zh")]
    [InlineData("zh  {Deposit}", "zh  {Coins}", 7, "take different values")]
    [InlineData("    zh  你走了。\n", "    zh  你走了。\n    xx  -\n", 26, "a text in \"xx\"")]
    [InlineData("set eHasChain", "\tset eHasChain", 20, "is not expected there")]
    [InlineData("who warden", "who guard", 1, "npc_name: Arena has no speaker \"warden\"")]
    public void A_bad_conversation_is_refused(string text, string broken, int line, string message)
    {
        // The sound text has to pass first, or a fault told later might not come from the change.
        Assert.Empty(Check(Good));
        string all = Good.Replace(text, broken);
        line = Translated(string.Join('\n', all.Split('\n').Take(line))).Split('\n').Length;
        Assert.Contains(Check(all), told => told.Contains($"({line}): ") && told.Contains(message));
    }

    [Fact]
    public void An_ending_ends_the_run_whatever_is_chosen()
    {
        // Now leave ends the run, but fight goes there just when RandomSeed < 0.5, so fight is
        // still told. With an eGameOver of its own it passes.
        string ending = Good.Replace("  tell", "  do eGameOver 1\n  tell");
        Assert.Contains("the section fight does not", Assert.Single(Check(ending, "eEnd")));
        Assert.Empty(Check(ending.Replace("  set eHasChain", "  do eGameOver 1"), "eEnd"));
    }

    /// <summary>A hero's first ending comes once by itself; everything else could be had again and again.</summary>
    [Theory, InlineData("eEnd", "0", true), InlineData("eArenaOnce", "0", true), InlineData("eArenaOnce", "1", false), InlineData("eOutcomeOfSo", "0", false)]
    public void What_is_given_for_ever_comes_once(string type, string isOnce, bool isRefused) =>
        Assert.Equal(isRefused, Check(Good, type, isOnce).Exists(static told => told.Contains("can't be had again and again")));

    [Fact]
    public void An_event_without_conversation_is_told()
    {
        // xUnit makes a new object, and so a new folder, for each case. The file isn't there yet,
        // which File.Delete accepts.
        File.Delete(Path.Combine(folder, "Arena.txt"));
        var faults = new Faults();
        DialogueRules.Check(folder, Events("eArenaOnce"), faults);
        Assert.Contains(faults.Lines, static told => told.Contains("content/dialogues has no Arena.txt"));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private List<string> Check(string text, string type = "eArenaOnce", string isOnce = "1")
    {
        // The name must match conversation_name in Events. A second call in one test overwrites
        // the first text.
        File.WriteAllText(Path.Combine(folder, "Arena.txt"), Translated(text));
        var faults = new Faults();
        DialogueRules.Check(folder, Events(type, isOnce), faults);
        return [.. faults.Lines];
    }

    /// <summary>What the guard says in the other languages doesn't matter here: he says it in English.</summary>
    private static string Translated(string text) =>
        Regex.Replace(text, @"( +)en  (.*)\n +zh  .*", "$0\n$1jap $2\n$1ger $2\n$1fr  $2\n$1spa $2\n$1por $2\n$1rus $2");

    private static Dictionary<string, Table> Events(string type, string isOnce = "1")
    {
        var events = new Table("event_templete", new Place("event_templete.txt", 1));
        events.Rows.Add(new Row(events.Top, new()
        {
            ["id"] = "1", ["type"] = type, ["conversation_name"] = "Arena", ["npc_name"] = "warden", ["is_appeared_once"] = isOnce,
        }));
        return new() { [events.Name] = events };
    }
}
