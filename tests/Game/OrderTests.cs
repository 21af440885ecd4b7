/*
 * Reads the sources below src/Game as text and fails when a file names something from a higher
 * folder. Each Source strips its text, then collects by regular expression the types and statics
 * it declares and the names it uses. The test turns these into levels, compares each name with the
 * file that uses it, and lets only the names in Commands point upward. An entry there that no file
 * needs is a fault as well.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Gorvath.Tests;

/// <summary>
/// A folder of the game knows itself and those below it; README.md beside them draws the order. The sources are read, since a
/// compiled type has no folder. A class in several folders belongs to the lowest of them, and its static members to their own.
/// </summary>
public sealed partial class OrderTests
{
    /// <summary>
    /// The index of a row is the level, so board is 5 and actors 6. Folders in one row may know
    /// each other; "." stands for files directly in src/Game.
    /// </summary>
    private static readonly string[][] Order =
    [
        ["kinds"], ["looks"], ["frame"], ["configdb"], ["player"], ["board"],
        ["actors", "affixes", "effects", "hud", "levelobjects", "skills"], ["dungeon"], ["saves"], ["tools", "town"], ["."],
    ];

    /// <summary>A door, a death or a button sets off what stands above.</summary>
    private static readonly HashSet<string> Commands =
    [
        "GorvathScene.GotoLevel", "GorvathScene.InitSound", "GameData.CheckBossRewards", "GameData.GenerateBonusList",
        "EventResultFactory.ChangeRun", "EventResultFactory.PlusForever", "ArenaScene.IsInsured", "ArenaScene.ReviveOfDeposit",
        "SubSceneEntry", "SubSceneEntry.curEntry",
        "SteamWork.SaveSoon", "SteamWork.CanSave", "SteamWork.SaveCloudData", "SteamWork.SmallSaveCloudData",
        "GameData.StashData", "GameData.PauseWork", "GameData.ForceQuitWork",
        "GameData.InitWork", "GameData.ChangeLanguage", "GameSaveManager.GetInstance", "NetWork.GetInstance",
        "Hero.Restart", "Hero.ForceQuit", "Hero.ResetStash",
    ];

    [Fact]
    public void Folders_know_only_what_lies_below()
    {
        // A folder missing from Order has level -1 and drops out here, so its files are not
        // checked.
        var sources = Directory.EnumerateFiles(Root(), "*.cs", SearchOption.AllDirectories)
            .Select(static path => new Source(path)).Where(static one => one.Level >= 0).ToArray();
        // A partial class may lie in several folders, hence the lowest and the highest level for
        // each name.
        var types = sources.SelectMany(static source => source.Types.Select(name => (Name: name, source.Level))).GroupBy(static one => one.Name)
            .ToDictionary(static group => group.Key, static group => (Lowest: group.Min(static one => one.Level), Highest: group.Max(static one => one.Level)));
        // Only types spread over several levels need their statics told apart. A file with more
        // than one type is passed over, as the text alone does not say whose static it is.
        var members = sources.Where(source => source.Types.Length == 1 && types[source.Types[0]] is var (lowest, highest) && lowest < highest)
            .SelectMany(static source => source.Statics.Select(name => (Name: $"{source.Types[0]}.{name}", source.Level)))
            .GroupBy(static one => one.Name).ToDictionary(static group => group.Key, static group => group.Min(static one => one.Level));
        var upward = (from source in sources
                      from known in source.Names
                      where LevelOf(known) > source.Level
                      select (source.Place, Known: known)).ToArray();
        string[] faults = [.. upward.Where(static one => !Commands.Contains(one.Known)).Select(static one => $"{one.Place} knows {one.Known}"),
            .. Commands.Except(upward.Select(static one => one.Known)).Select(static one => $"nobody needs the exception {one}")];
        Assert.True(faults.Length == 0, string.Join('\n', faults));

        // The member's own level goes before that of its type. A name from outside gives -1, which
        // is above no file.
        int LevelOf(string known)
        {
            string type = known[..(known.IndexOf('.') is > 0 and var dot ? dot : known.Length)];
            return members.TryGetValue(known, out int level) ? level : types.TryGetValue(type, out var levels) ? levels.Lowest : -1;
        }
    }

    /// <summary>
    /// The compiler fills in the path of this source file, so the test needs the sources where they
    /// were compiled.
    /// </summary>
    private static string Root([CallerFilePath] string here = "") => Path.Combine(Path.GetDirectoryName(here)!, "../../src/Game");

    private sealed class Source
    {
        public readonly string Place;
        public readonly int Level;
        public readonly string[] Types, Statics;

        /// <summary>What it names: types, and their members with the type before them.</summary>
        public readonly HashSet<string> Names;

        public Source(string path)
        {
            Place = Path.GetRelativePath(Root(), path).Replace('\\', '/');
            // Only the first folder counts: "actors/x/Y.cs" belongs to actors.
            string folder = Place.Contains('/') ? Place[..Place.IndexOf('/')] : ".";
            Level = Array.FindIndex(Order, level => level.Contains(folder));
            // Comments, strings, usings and nameof go first, else a mere mention would count as
            // knowing.
            string code = Silent().Replace(File.ReadAllText(path), "");
            Types = [.. TypeDeclaration().Matches(code).Select(static match => match.Groups[1].Value).Distinct()];
            Statics = [.. StaticDeclaration().Matches(code).Select(static match => match.Groups[1].Value)];
            Names = [.. Name().Matches(code).Select(static match => match.Result("$1$2"))];
            Names.RemoveWhere(name => code.Contains($" {name} {{ get") || code.Contains($" {name} =") || code.Contains($" {name};")); // its own member
            // Inside its own class a static is written without the type, so each bare word is
            // tried as a member. Words that are no static fall back to the lowest level of the
            // type, which cannot be above this file.
            if (Types.Length == 1) Names.UnionWith(Word().Matches(code).Select(match => $"{Types[0]}.{match.Value}"));
        }
    }

    [GeneratedRegex("""///?.*|"(?:\\.|[^"\\\n])*"|^using .*|nameof\([^)]*\)""", RegexOptions.Multiline)]
    private static partial Regex Silent();

    [GeneratedRegex(@"\b(?:class|interface|enum|struct|record|delegate \S+) (\w+)")]
    private static partial Regex TypeDeclaration();

    /// <summary>
    /// Four spaces at the start of the line keep this to direct members of a top-level type; nested
    /// ones stand deeper.
    /// </summary>
    [GeneratedRegex(@"^    (?:public|internal|private|protected) (?:static|const) [^=;({]*?(\w+)(?:<\w+>)?(?: =|;|\(| =>|\r?\n    \{)", RegexOptions.Multiline)]
    private static partial Regex StaticDeclaration();

    /// <summary>
    /// At most one member is kept: A.B.C gives A.B, and C is skipped because a dot stands before
    /// it.
    /// </summary>
    [GeneratedRegex(@"(?<![\w.])([A-Z]\w+)(?:\s*(\.\w+))?")]
    private static partial Regex Name();

    [GeneratedRegex(@"(?<![\w.])\w+")]
    private static partial Regex Word();
}
