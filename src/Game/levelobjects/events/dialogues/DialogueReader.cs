/*
 * Turns the text of a conversation into a Conversation in one pass from top to bottom. Read cuts
 * each line into its first word and the rest, and Take places it by its indentation and by the
 * speaker list, section or step that is still open, so the order of lines matters. MakeStep and
 * Terms build the steps and their conditions. A line that fits nowhere is noted in faults and
 * reading goes on. The fields are not reset, so each text needs a reader of its own.
 */
using System.Text.RegularExpressions;

namespace Gorvath;

/// <summary>
/// Reads a conversation from its file; <c>content/README.md</c> tells the form. Each line belongs to the one above it that stands further left.
/// </summary>
public sealed partial class DialogueReader
{
    /// <summary>Asks the results of the choice, and not the hero.</summary>
    private const string Use = "IsOfUse";

    /// <summary>
    /// A first word found here can't name a speaker, since MakeStep takes all others for one.
    /// </summary>
    private static readonly Dictionary<string, DialogueStepType> Words = new()
    {
        ["tell"] = DialogueStepType.eTell, ["choice"] = DialogueStepType.eChoice, ["go"] = DialogueStepType.eGo, ["do"] = DialogueStepType.eDo,
        ["set"] = DialogueStepType.eSet, ["clear"] = DialogueStepType.eClear, ["forever"] = DialogueStepType.eForever,
    };

    private readonly Conversation conversation = new();
    private readonly List<(int Line, string What)> faults = [];
    /// <summary>
    /// Of section and speaker at most one is set; each header at indent 0 closes the other.
    /// </summary>
    private List<DialogueStep>? section;
    private DialogueStep? step;
    private Dictionary<string, string>? speaker;

    /// <summary>Lines that make no sense; the content tool refuses them, so that none ships.</summary>
    public IReadOnlyList<(int Line, string What)> Faults => faults;

    public Conversation Read(string text)
    {
        string[] lines = text.Split('\n');
        for (int i = 0; i < lines.Length; i++)
        {
            string words = lines[i].Trim();
            if (words == "" || words[0] == '#') continue;
            int space = words.IndexOf(' ');
            var (first, rest) = space < 0 ? (words, "") : (words[..space], words[space..].Trim());
            // Counts characters, so a tab is one and not two. Faults are numbered from 1.
            if (!Take(lines[i].TakeWhile(char.IsWhiteSpace).Count(), first, rest, i + 1)) faults.Add((i + 1, $"\"{words}\" is not expected there"));
        }
        return conversation;
    }

    private bool Take(int indent, string first, string rest, int line)
    {
        switch (indent)
        {
            case 0 when first == "who":
                (speaker, section, step) = ([], null, null);
                // After a repeated language the names below go into a list that nobody keeps, so
                // only this header is a fault. Repeated sections behave alike.
                return rest != "" && conversation.speakers.TryAdd(rest, speaker);
            case 0:
                (speaker, section, step) = (null, [], null);
                // The first section in the text begins the conversation.
                if (conversation.sections.Count == 0) conversation.start = first;
                return rest == "" && conversation.sections.TryAdd(first, section);
            case 2 when speaker != null:
                return speaker.TryAdd(first, rest);
            case 2 when section != null:
                section.Add(step = MakeStep(first, rest, line));
                return true;
            case 4 when step != null && first == "if":
                step.seenIf = Terms(rest);
                return step.type == DialogueStepType.eChoice;
            case 4 when step != null && first == "need":
                var terms = Terms(rest);
                // "need IsOfUse and gold >= 5" leaves one term of two, and the shorter list sets
                // isForUse.
                step.terms = Array.FindAll(terms, static term => term.Left != Use);
                step.isForUse = step.terms.Length < terms.Length;
                return step.type == DialogueStepType.eChoice;
            case 4 when step != null:
                return step.texts.TryAdd(first, rest);
            default:
                return false;
        }
    }

    private static DialogueStep MakeStep(string first, string rest, int line)
    {
        if (!Words.TryGetValue(first, out var type)) return new DialogueStep(DialogueStepType.eSpeak, first, rest, line);
        string[] parts = rest.Split(' ', 2, StringSplitOptions.TrimEntries);
        string value = parts.ElementAtOrDefault(1) ?? "";
        // "go end if gold >= 5" gets the target "end", an empty value and one term.
        if (type != DialogueStepType.eGo || !value.StartsWith("if ", StringComparison.Ordinal)) return new DialogueStep(type, parts[0], value, line);
        return new DialogueStep(type, parts[0], "", line) { terms = Terms(value[3..]) };
    }

    private static DialogueTerm[] Terms(string text) => Array.ConvertAll(text.Split(" and "), static term =>
    {
        var parts = Term().Match(term.Trim()).Groups;
        return new DialogueTerm(parts[1].Success, parts[2].Value, parts[3].Value, parts[4].Value);
    });

    /// <summary>
    /// "not gold &gt;= 5" gives the negation, "gold", "&gt;=" and "5"; a bare word leaves the last
    /// two empty. &lt;= must stand before &lt;, or "= 5" would become the right side.
    /// </summary>
    [GeneratedRegex(@"^(not\s+)?(.*?)(?:\s*(==|!=|<=|>=|<|>)\s*(.*))?$")]
    private static partial Regex Term();
}
