/*
 * Reads the conversations of a folder with DialogueReader and checks them by themselves and
 * against the rows of event_templete. Check hands the sections to CheckSections and the texts of
 * the speakers to CheckTexts, then looks at the events that begin the conversation. Within
 * CheckSections, Fault judges one step by itself, while Unpaid and MayBeInVain read what a choice
 * costs and gives from the section it leads to. Events without a conversation come after the last
 * file, since the set of known names is full only then.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Gorvath.ContentTool.Rules;

/// <summary>Conversations lead somewhere, name what the game knows, and each event has one.</summary>
internal static partial class DialogueRules
{
    /// <summary>The gate of the arena asks for it by name; all others belong to an event.</summary>
    private const string ArenaGate = "Arena";

    /// <summary>
    /// What IsValue takes as a number by name. Hole has its own list for texts: Prize stands only
    /// there and RandomSeed only here, so a new name may be needed in both.
    /// </summary>
    private static readonly string[] Numbers =
    [
        "Strength", "Dex", "Intelligence", "Stamina", "Coins", "PropCount", "Mana", "Armor", "Souls", "Bottle",
        "BagCount", "MagicCount", "RareCount", "Floor", "Deposit", "RandomSeed",
    ];

    private static readonly string[] Attributes = ["eHp", "eMp", "eStrength", "eDex", "eIntelligence", "eStamina"];

    /// <summary>What a result takes away, and what asks whether it is there. Life always is.</summary>
    private static readonly Dictionary<string, string> Taken = new()
    {
        [nameof(QuestEventResultType.eLoseCoin)] = "Coins",
        [nameof(QuestEventResultType.eLoseCoinByRate)] = "Coins",
        [nameof(QuestEventResultType.eLoseMp)] = "Mana",
        [nameof(QuestEventResultType.eLoseAllMp)] = "Mana",
        [nameof(QuestEventResultType.eLoseSoul)] = "Souls",
        [nameof(QuestEventResultType.eLoseAllSoul)] = "Souls",
        [nameof(QuestEventResultType.eLoseArmor)] = "Armor",
        [nameof(QuestEventResultType.eLoseAllArmor)] = "Armor",
        [nameof(QuestEventResultType.eLoseRandomProp)] = "PropCount",
        [nameof(QuestEventResultType.eLoseAllProp)] = "PropCount",
        [nameof(QuestEventResultType.eLoseRandomEquip)] = "BagCount",
        [nameof(QuestEventResultType.eLoseAllEquip)] = "BagCount",
        [nameof(QuestEventResultType.eLoseMagicEquip)] = "MagicCount",
        [nameof(QuestEventResultType.eLoseRareEquip)] = "RareCount",
        [nameof(QuestEventResultType.eLoseRandomSkill)] = nameof(QuestEventCondType.eLearnedManySkill),
        [nameof(QuestEventResultType.eLoseAllSkill)] = nameof(QuestEventCondType.eLearnedManySkill),
        [nameof(QuestEventResultType.eLoseGoldMorvane)] = "eGold",
        [nameof(QuestEventResultType.eLoseSilverMorvane)] = "eSilver",
        [nameof(QuestEventResultType.eLoseCopperMorvane)] = "eCopper",
        [nameof(QuestEventResultType.eChangeGoldMorvane)] = "eGold",
        [nameof(QuestEventResultType.eChangeSilverMorvane)] = "eSilver",
        [nameof(QuestEventResultType.eChangeCopperMorvane)] = "eCopper",
    };

    public static void Check(string folder, Dictionary<string, Table> tables, Faults faults)
    {
        // Several rows can begin the same conversation. A name without rows gives an empty group,
        // so the loop over events[name] is then skipped.
        var events = tables.Of("event_templete").ToLookup(static row => row["conversation_name"]);
        var known = new HashSet<string>();
        // Ordinal order, so that the faults come in the same order on each machine.
        foreach (string file in Directory.EnumerateFiles(folder, "*.txt").Order(StringComparer.Ordinal))
        {
            string name = Path.GetFileNameWithoutExtension(file);
            known.Add(name);
            var reader = new DialogueReader();
            var conversation = reader.Read(File.ReadAllText(file));
            foreach (var (line, what) in reader.Faults) faults.Add(new Place(file, line), what);
            CheckSections(conversation, file, faults);
            foreach (var (speaker, texts) in conversation.speakers) CheckTexts(speaker, texts, new Place(file, 1), faults);
            if (!events.Contains(name) && name != ArenaGate) faults.Add(new Place(file, 1), $"no row of event_templete begins {name}");
            foreach (var row in events[name])
            {
                if (!conversation.speakers.ContainsKey(row["npc_name"]))
                    faults.Add(row.Place, $"event_templete, id {row["id"]}, npc_name: {name} has no speaker \"{row["npc_name"]}\"");
                if (EventRules.Endings.Contains(row["type"])) CheckEnding(conversation, file, faults);
                // Three ways to pass: the event comes once, it is a first ending, or nothing in it
                // lasts. EventRules wants 0 for the first endings, so asking them for 1 here would
                // leave them no right value.
                if (row["is_appeared_once"] != "1" && !EventRules.FirstEndings.Contains(row["type"]) && GivesForEver(conversation))
                    faults.Add(row.Place, $"event_templete, id {row["id"]}, is_appeared_once: what {name} gives for ever can't be had again and again: 1");
            }
        }
        foreach (var row in tables.Of("event_templete").Where(row => !known.Contains(row["conversation_name"])))
            faults.Add(row.Place, $"event_templete, id {row["id"]}, conversation_name: "
                + $"content/dialogues has no {row["conversation_name"]}.txt{NearNames.Hint(row["conversation_name"], known)}");
        if (!known.Contains(ArenaGate)) faults.Add(new Place(folder, 1), $"{ArenaGate}.txt is missing, which the gate of the arena asks for");
    }

    private static bool GivesForEver(Conversation conversation) =>
        conversation.sections.Values.Any(static steps => steps.Exists(static step => step.type == DialogueStepType.eForever));

    private static void CheckSections(Conversation conversation, string file, Faults faults)
    {
        // The start needs no step that leads to it. For the other sections it is enough that some
        // choice or go names them; the way from the start is not followed.
        var reached = new HashSet<string> { conversation.start };
        foreach (var (name, steps) in conversation.sections)
        {
            foreach (var step in steps)
            {
                var place = new Place(file, step.line);
                if (step.type is DialogueStepType.eChoice or DialogueStepType.eGo) reached.Add(step.target);
                if (Fault(step, conversation) is { } what) faults.Add(place, what);
                if (step.type == DialogueStepType.eChoice && Unpaid(step, conversation) is { } price)
                    faults.Add(place, $"{step.target} takes what may not be there: need {price} >= …");
                if (step.type == DialogueStepType.eChoice && !step.isForUse && MayBeInVain(step, steps, conversation))
                    faults.Add(place, $"{step.target} may give nothing for what it takes: need IsOfUse");
                foreach (var term in step.terms.Concat(step.seenIf).Where(static term => !IsKnown(term)))
                    faults.Add(place, $"\"{term.Left} {term.Sign} {term.Right}\" is neither a comparison nor a condition");
                if (step.type is DialogueStepType.eSpeak or DialogueStepType.eTell or DialogueStepType.eChoice)
                    CheckTexts(step.target, step.texts, place, faults);
            }
            int choice = steps.FindIndex(static step => step.type == DialogueStepType.eChoice);
            if (choice < 0) continue;
            if (steps.Skip(choice).FirstOrDefault(static step => step.type != DialogueStepType.eChoice) is { } late)
                faults.Add(new Place(file, late.line), "nothing comes after a choice: put it into a section");
            // A choice with terms or with isForUse may be out of reach, so it doesn't count as
            // free.
            if (!steps.Skip(choice).Any(IsFree))
                faults.Add(new Place(file, steps[choice].line), $"in {name}, one choice must be free, or some can't go on");
        }
        foreach (string section in conversation.sections.Keys.Where(section => !reached.Contains(section)))
            faults.Add(new Place(file, 1), $"nothing leads to the section {section}");
    }

    /// <summary>
    /// Returns null for a good step. The order of the two arms for eDo matters: the first takes
    /// names that are no result, and ePlusForever, so the second judges the value of the remaining
    /// ones. The value of a lasting gift is cut at its space: "eHp 5" gives an attribute and a
    /// whole number.
    /// </summary>
    private static string? Fault(DialogueStep step, Conversation conversation) => step.type switch
    {
        DialogueStepType.eSpeak => conversation.speakers.ContainsKey(step.target) && step.value == "" ? null : $"there is no speaker \"{step.target}\"",
        DialogueStepType.eChoice or DialogueStepType.eGo => conversation.sections.ContainsKey(step.target) ? null : $"there is no section \"{step.target}\"",
        DialogueStepType.eSet or DialogueStepType.eClear => IsMember<QuestEventCondType>(step.target) ? null : $"\"{step.target}\" is no QuestEventCondType",
        DialogueStepType.eDo when !IsMember<QuestEventResultType>(step.target) || step.target == nameof(QuestEventResultType.ePlusForever) =>
            $"\"{step.target}\" is no result",
        DialogueStepType.eDo => IsValue(step.value) ? null : $"{step.target} needs a value, not \"{step.value}\"",
        DialogueStepType.eForever => IsMember<HeroType>(step.target) && step.value.Split(' ') is [var attribute, var points]
            && Attributes.Contains(attribute) && int.TryParse(points, out _) ? null : "a lasting gift looks like: forever eWitch eHp 5",
        _ => null,
    };

    /// <summary>Who pays with nothing gets something for nothing.</summary>
    private static string? Unpaid(DialogueStep choice, Conversation conversation)
    {
        // A section that doesn't exist counts as empty here; Fault has told it already.
        var results = conversation.sections.GetValueOrDefault(choice.target, []).Where(static step => step.type == DialogueStepType.eDo);
        string[] taken = [.. results.Select(static step => Taken.GetValueOrDefault(step.target)).OfType<string>()];
        // If the section does eLoseMp, a choice without a term on Mana gets "Mana" back, which the
        // caller puts into its message. Where several things are taken, a term on one of them is
        // enough, and its left side decides.
        return taken.Length == 0 || choice.terms.Concat(choice.seenIf).Any(term => taken.Contains(term.Left)) ? null : taken[0];
    }

    private static bool IsFree(DialogueStep choice) => choice is { terms: [], seenIf: [], isForUse: false };

    /// <summary>
    /// All that it gives are things that can't always come, and he pays for them, or gives up what the other answers bring. Where every free
    /// answer hurts, he pays for getting away.
    /// </summary>
    private static bool MayBeInVain(DialogueStep choice, List<DialogueStep> answers, Conversation conversation)
    {
        var results = ResultsOf(choice, conversation);
        // Gifts are what is left when prices, harm and eNothingHappened are taken out, so a new
        // result type counts as a gift until it is listed as something else.
        var gifts = results.FindAll(static result => !Taken.ContainsKey($"{result}") && !IsHarm(result) && result != QuestEventResultType.eNothingHappened);
        if (gifts.Count == 0 || !gifts.TrueForAll(EventResultFactory.MayFail)) return false;
        // These two count even when the choice costs nothing; other gifts go on to the question of
        // the price.
        if (gifts.Exists(static gift => gift is QuestEventResultType.eLearnRandomSkill or QuestEventResultType.eUpgrade)) return true;
        // The index can't fail: without that section there would be no gifts, and the method would
        // have returned above. The price is sought in the section itself, not behind its go steps.
        // A curse is a price, lost life is not.
        bool isPaid = Results(conversation.sections[choice.target])
            .Exists(static result => Taken.ContainsKey($"{result}") || $"{result}".StartsWith("eCurseOf", StringComparison.Ordinal));
        // Say a choice takes coins for a gift that may fail. If another free answer does no harm,
        // the choice is reported; if the only other free answer has eLoseHp, it isn't.
        return isPaid && answers.Exists(answer => answer.type == DialogueStepType.eChoice && IsFree(answer) && answer != choice
            && !ResultsOf(answer, conversation).Exists(IsHarm));
    }

    /// <summary>Also where luck or the hero's strength may lead.</summary>
    private static List<QuestEventResultType> ResultsOf(DialogueStep choice, Conversation conversation)
    {
        var steps = conversation.sections.GetValueOrDefault(choice.target, []);
        // Follows one go, with or without terms. What lies behind a second go or a further choice
        // is not counted.
        var ways = steps.Where(static step => step.type == DialogueStepType.eGo).SelectMany(step => conversation.sections.GetValueOrDefault(step.target, []));
        return Results(steps.Concat(ways));
    }

    /// <summary>
    /// Names are filtered first, since Enum.Parse throws on an unknown one.
    /// </summary>
    private static List<QuestEventResultType> Results(IEnumerable<DialogueStep> steps) =>
        [.. steps.Where(static step => step.type == DialogueStepType.eDo && IsMember<QuestEventResultType>(step.target))
            .Select(static step => Enum.Parse<QuestEventResultType>(step.target))];

    /// <summary>
    /// Curses are known by the beginning of their name, so a new eCurseOf member is harm without a
    /// change here.
    /// </summary>
    private static bool IsHarm(QuestEventResultType result) => result is QuestEventResultType.eLoseHp or QuestEventResultType.eBeAttacked
        || $"{result}".StartsWith("eCurseOf", StringComparison.Ordinal);

    /// <summary>
    /// Without a sign, the left side must be a condition. HeroType is compared with the name of a
    /// hero. Otherwise both sides must be values, as in Coins &gt;= 10.
    /// </summary>
    private static bool IsKnown(DialogueTerm term) => term.Sign == "" ? IsMember<QuestEventCondType>(term.Left) || term.Left == "IsLevelCleared"
        : term.Left == "HeroType" ? IsMember<HeroType>(term.Right)
        : IsValue(term.Left) && IsValue(term.Right);

    /// <summary>
    /// Coins*0.5 is cut at the star, and both halves must be values themselves; 2*3*4 has three
    /// parts and fits no form. The invariant culture makes the decimal point mean the same on each
    /// machine. The last form needs three groups: the whole match, God or Monster, and a name that
    /// must belong to that enum.
    /// </summary>
    private static bool IsValue(string text) => text.Split('*') is [var left, var right] && IsValue(left) && IsValue(right)
        || double.TryParse(text, CultureInfo.InvariantCulture, out _) || Numbers.Contains(text) || Stones().IsMatch(text) || Draw().IsMatch(text)
        || Member().Match(text).Groups is [_, { Success: true } kind, var name]
            && (kind.Value == "God" ? IsMember<GodType>(name.Value) : IsMember<MonsterType>(name.Value));

    /// <summary>
    /// A go with terms may be passed over, so the conversation can stop in that section, and
    /// CheckEnding has to look at it.
    /// </summary>
    private static bool LeadsOn(DialogueStep step) => step.type == DialogueStepType.eChoice || step is { type: DialogueStepType.eGo, terms: [] };

    /// <summary>
    /// IsDefined compares a string with the names exactly, so "3" is refused, though Enum.Parse
    /// would take it.
    /// </summary>
    private static bool IsMember<T>(string name) where T : struct, Enum => Enum.IsDefined(typeof(T), name);

    /// <summary>Every way out of it ends the run, or the hero stands before an empty throne for ever.</summary>
    private static void CheckEnding(Conversation conversation, string file, Faults faults)
    {
        foreach (var (name, steps) in conversation.sections.Where(static section => !section.Value.Exists(LeadsOn)))
        {
            // Sections that surely lead on were left out above, so this asks the places where the
            // conversation can stop.
            if (!steps.Exists(static step => step.target == nameof(QuestEventResultType.eGameOver)))
                faults.Add(new Place(file, 1), $"an ending does eGameOver, and the section {name} does not");
        }
    }

    /// <summary>Numbers stand in texts by name here, and by place elsewhere.</summary>
    private static void CheckTexts(string name, Dictionary<string, string> texts, Place place, Faults faults)
    {
        string[] values = [.. Hole().Matches(texts.GetValueOrDefault("en", "")).Select(static match => match.Value)];
        // With "{Coins} on {Floor}" in English, {Coins} becomes {0} and {Floor} becomes {1} in
        // each language, whatever their order there. A hole that English lacks gets the number of
        // English holes, here {2}, which none of those has, so the difference stays visible.
        string ByPlace(Match match) => $"{{{(Array.IndexOf(values, match.Value) is >= 0 and var at ? at : values.Length)}}}";
        TextReader.Check(new TextEntry(name, place, texts.ToDictionary(static pair => pair.Key, pair => Hole().Replace(pair.Value, ByPlace))), faults);
    }

    /// <summary>
    /// eGold and eSilver.eTypeII both match: the type may be left out.
    /// </summary>
    [GeneratedRegex(@"^e(Copper|Silver|Gold)(\.eTypeI{1,3})?$")]
    private static partial Regex Stones();

    /// <summary>
    /// Two whole numbers without a sign, as in ClampValue(1, 6).
    /// </summary>
    [GeneratedRegex(@"^ClampValue\(\d+, *\d+\)$")]
    private static partial Regex Draw();

    [GeneratedRegex(@"^Change(God|Monster)Type2Num\((\w+)\)$")]
    private static partial Regex Member();

    /// <summary>
    /// The factor belongs to the hole, so {Coins} and {Coins*0.5} are two different values for
    /// CheckTexts.
    /// </summary>
    [GeneratedRegex(@"\{(Strength|Dex|Intelligence|Stamina|Coins|PropCount|Mana|Armor|Souls|Bottle|BagCount|MagicCount|RareCount"
        + @"|Floor|Deposit|Prize)(\*[0-9.]+)?\}")]
    private static partial Regex Hole();
}
