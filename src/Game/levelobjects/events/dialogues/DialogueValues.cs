/*
 * Answers what dialogue terms and texts ask about hero and run. IsMet takes the terms, IsTrue
 * settles each one, and comparisons of numbers go through NumberOf, which tries a text as a
 * literal, a product, a call and a name, in that order. Answer handles the calls; StonesOf gets
 * each name that the list doesn't know. Fill uses the same NumberOf for the holes in a text. Terms
 * that must agree on the draw have to be asked of one instance.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>What a conversation can ask about hero and run. All is read anew each time, for a conversation changes much of it; only the draw stays.</summary>
public sealed partial class DialogueValues
{
    /// <summary>
    /// Drawn once with the object: of two choices with RandomSeed &lt; 0.3 and RandomSeed &gt;= 0.3
    /// exactly one holds, however often they are asked.
    /// </summary>
    private readonly float randomSeed = Chance.Rules.Fraction();

    /// <summary>
    /// All gives true for an empty collection, so a step without terms passes.
    /// </summary>
    public bool IsMet(IReadOnlyCollection<DialogueTerm> terms) => terms.All(IsMet);

    public bool IsMet(DialogueTerm term) => IsTrue(term) != term.IsNot;

    /// <summary>A number as it stands, the value of its name, or two of them multiplied.</summary>
    public double NumberOf(string text)
    {
        if (double.TryParse(text, CultureInfo.InvariantCulture, out double number)) return number;
        // Coins*0.5 with 25 coins gives 12. The split comes before the call, so a factor may
        // itself be a call: 2*ClampValue(1,3) gives 2, 4 or 6.
        if (text.Split('*') is [var left, var right]) return Math.Floor(NumberOf(left) * NumberOf(right));
        if (Call().Match(text) is { Success: true } call) return Answer(call.Groups[1].Value, call.Groups[2].Value.Split(',', StringSplitOptions.TrimEntries));
        var hero = Hero.GetCurHero();
        var stats = hero?.GetTotalAttrVal(AttrOperateAction.eGetAll);
        return text switch
        {
            "RandomSeed" => randomSeed,
            "Strength" => stats?.strength ?? 0,
            "Dex" => stats?.dex ?? 0,
            "Intelligence" => stats?.intelligence ?? 0,
            "Stamina" => stats?.stamina ?? 0,
            "Coins" => GameData.userProperty?.goldCoins ?? 0,
            "Floor" => GameData.GetCurrentLevel(),
            "PropCount" => PropUIManager.GetPropNum(),
            "Mana" => hero?.Mp ?? 0,
            "Armor" => hero?.curArmor ?? 0,
            "Souls" => MagicBltUI.MagicVal,
            "Bottle" => MagicBltUI.MaxMagicVal,
            "BagCount" => hero?.itemList.Count(static item => item != null) ?? 0,
            "MagicCount" => hero?.itemList.Count(static item => item?.quality == EquipQuality.eMagic) ?? 0,
            "RareCount" => hero?.itemList.Count(static item => item?.quality == EquipQuality.eRare) ?? 0,
            "Deposit" => SubSceneManager.arenaAttr?.deposit ?? 0,
            _ => StonesOf(text.Split('.')),
        };
    }

    /// <summary>Puts the numbers into a text: {Deposit}. {Prize} is what the arena gives for it.</summary>
    public string Fill(string text) => Hole().Replace(text, hole => hole.Groups[1].Value == "Prize" ? Prize : $"{NumberOf(hole.Groups[1].Value):0}");

    /// <summary>A draw between two whole numbers, both included.</summary>
    public static double ClampValue(double min, double max) => Chance.Rules.Range((int)min, (int)max + 1);

    public static double ChangeGodType2Num(string typeStr) => (double)Enum.Parse<GodType>(typeStr);

    public static double ChangeMonsterType2Num(string typeStr) => (double)Enum.Parse<MonsterType>(typeStr);

    private static string Prize => SubSceneManager.arenaAttr is { floor: > 1 and var fight } ? Localization.Get($"at_arena_prize_{fight}")
        : string.Format(Localization.Get("at_arena_prize_1"), Hero.GetCurHero()?.WithBonus(ArenaAttribute.FirstPrize) ?? ArenaAttribute.FirstPrize);

    private double Answer(string function, string[] values) => function switch
    {
        nameof(ClampValue) => ClampValue(NumberOf(values[0]), NumberOf(values[1])),
        nameof(ChangeGodType2Num) => ChangeGodType2Num(values[0]),
        nameof(ChangeMonsterType2Num) => ChangeMonsterType2Num(values[0]),
        _ => throw new FormatException($"A conversation asks for {function}, which nobody knows"),
    };

    private static double StonesOf(string[] names)
    {
        // Enum.Parse throws on an unknown name, so a misspelt value ends here with an exception
        // and not as 0. One name counts a whole grade, a second one after a dot narrows it to a
        // subtype.
        var grade = Enum.Parse<SceneStarType>(names[0]);
        return names.Length == 1 ? UserStarsAttribute.GetStarNumsByMainType(GameData.starList, grade)
            : UserStarsAttribute.GetStarNumsBySubType(GameData.starList, grade, Enum.Parse<SceneStarSubType>(names[1]));
    }

    private bool IsTrue(DialogueTerm term)
    {
        if (term is { Sign: "", Left: "IsLevelCleared" }) return KillAllMonsterTask.isCompleted;
        // A condition that the map lacks counts as false; a name that the enum lacks throws.
        if (term.Sign == "") return GameData.condsMap.GetValueOrDefault(Enum.Parse<QuestEventCondType>(term.Left));
        // Compared as text. The second == turns the result round for any sign but "==", so without
        // a hero "!=" is true.
        if (term.Left == "HeroType") return Hero.GetCurHero()?.heroType.ToString() == term.Right == (term.Sign == "==");
        double left = NumberOf(term.Left), right = NumberOf(term.Right);
        return term.Sign switch
        {
            "==" => left == right,
            "!=" => left != right,
            "<=" => left <= right,
            ">=" => left >= right,
            "<" => left < right,
            _ => left > right,
        };
    }

    [GeneratedRegex(@"^(\w+)\((.*)\)$")]
    private static partial Regex Call();

    /// <summary>
    /// Word characters and stars only: {Coins*2} is filled, while a call or a dotted name in braces
    /// stays as written.
    /// </summary>
    [GeneratedRegex(@"\{([\w*]+)\}")]
    private static partial Regex Hole();
}
