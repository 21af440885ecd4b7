/*
 * Turns an answer in the current conversation into a number, so that answers can be compared.
 * WorthOf reads the conversation once by its name, and Section follows the answer's target through
 * effects, jumps and further choices, adding up what Result gives for each effect. Result looks at
 * the hero as he is now, so only the conversations are kept, never their worth.
 */
using System.Globalization;
using Gorvath.Engine;

namespace Gorvath.Benchmark;

/// <summary>What an answer in a conversation is worth, in points of life: he has heard them all before.</summary>
internal static class Answers
{
    /// <summary>
    /// Large enough to outweigh common gains even when a jump halves it to -500.
    /// </summary>
    private const float Deadly = -1000;

    private static readonly Dictionary<string, Conversation> known = [];

    /// <summary>
    /// Needs a current event, and a text under the name of its conversation.
    /// </summary>
    public static float WorthOf(DialogueStep answer)
    {
        string name = EventDispatcher.curEvent!.conversationName;
        if (!known.TryGetValue(name, out var talk)) known[name] = talk = new DialogueReader().Read(Resources.ReadText("Dialogues/" + name)!);
        return Section(talk, answer.target, 0);
    }

    /// <summary>Where chance or an attribute decides, the way that it may go counts for half.</summary>
    private static float Section(Conversation talk, string name, int depth)
    {
        // Depths 0 to 3 are read: the answer's own section and three levels below it. Without this
        // limit, sections that lead back to each other would recurse without end.
        if (depth > 3) return 0; // they ask in a circle
        float worth = 0;
        // Effects add up in full. A jump to a section worth 30 adds 15, and a second jump inside
        // that one is halved again. An effect whose name is not in the enum throws.
        foreach (var step in talk.sections[name])
        {
            if (step.type == DialogueStepType.eDo) worth += Result(Enum.Parse<QuestEventResultType>(step.target), Amount(step));
            else if (step.type == DialogueStepType.eGo) worth += Section(talk, step.target, depth + 1) / 2;
            else if (step.type == DialogueStepType.eForever) worth += 5;
            else if (step.type == DialogueStepType.eSet) worth += 1; // the story goes on
        }
        // Of further choices only the best counts, since the player is free to take it. A section
        // worth 5 with choices worth -10 and 12 gives 17; if all are bad, the least bad one is
        // still added.
        float[] next =
            [.. talk.sections[name].Where(static step => step.type == DialogueStepType.eChoice).Select(step => Section(talk, step.target, depth + 1))];
        return next.Length == 0 ? worth : worth + next.Max();
    }

    /// <summary>
    /// A step without a readable number counts as one. The invariant culture keeps the point a
    /// decimal sign on every machine.
    /// </summary>
    private static float Amount(DialogueStep step) => float.TryParse(step.value, CultureInfo.InvariantCulture, out float value) ? value : 1;

    /// <summary>
    /// Losing life weighs more the weaker he is: 20 points cost 20 at an HpRate of 1 but 30 at 0.5,
    /// and a loss that reaches his present life is deadly. Restoring is worth no more than what is
    /// missing, so a hero in full health gains nothing by it.
    /// </summary>
    private static float Result(QuestEventResultType type, float n)
    {
        var me = Sight.Me;
        // A type without a line of its own is worth 0, so a new one neither draws nor deters until
        // it is added here.
        return type switch
        {
            QuestEventResultType.eCurseOfDied => Deadly,
            QuestEventResultType.eLoseHp or QuestEventResultType.eBeAttacked => n >= me.Hp ? Deadly : -n * (2 - me.HpRate),
            QuestEventResultType.eRestoreHp => Math.Min(n, me.LostHp),
            QuestEventResultType.eRestoreAllHp => me.LostHp,
            QuestEventResultType.eCurseOfHp => -1.5f * n,
            QuestEventResultType.eBlessOfHp => 1.5f * n,
            QuestEventResultType.eBlessOfMp => 2 * n,
            QuestEventResultType.eBlessOfAtk => 15 * n,
            QuestEventResultType.eBlessOfAllAttr => 25 * n,
            QuestEventResultType.eBlessOfStrength or QuestEventResultType.eBlessOfDex
                or QuestEventResultType.eBlessOfIntelligence or QuestEventResultType.eBlessOfStamina => 8 * n,
            QuestEventResultType.eCurseOfStrength or QuestEventResultType.eCurseOfDex
                or QuestEventResultType.eCurseOfIntelligence or QuestEventResultType.eCurseOfStamina => -8 * n,
            QuestEventResultType.eBlessOfLucky => 0.1f * n,
            QuestEventResultType.eCurseOfLucky => -0.1f * n,
            QuestEventResultType.eBlessOfSoul => 0.5f * n,
            QuestEventResultType.eRestoreSoul => 0.5f * n,
            QuestEventResultType.eRestoreAllSoul => 25,
            QuestEventResultType.eLoseAllSoul => -0.5f * MagicBltUI.MagicVal,
            QuestEventResultType.eRestoreMp => Math.Min(n, me.MaxMp - me.Mp),
            QuestEventResultType.eRestoreAllMp => me.MaxMp - me.Mp,
            QuestEventResultType.eLoseMp => -Math.Min(n, me.Mp),
            QuestEventResultType.eLoseAllMp => -me.Mp,
            QuestEventResultType.eBlessOfExp or QuestEventResultType.eLearnRandomSkill => 12,
            QuestEventResultType.eUpgrade => 30,
            QuestEventResultType.eGiveRareEquip => 25,
            QuestEventResultType.eGiveMagicEquip or QuestEventResultType.eGiveRareOrMagicEquip => 14,
            QuestEventResultType.eGiveRandomEquip or QuestEventResultType.eGiveRandomProp => 6,
            QuestEventResultType.eLoseRandomEquip or QuestEventResultType.eLoseRandomProp => -2 * n,
            QuestEventResultType.eGiveCoin => 0.1f * n,
            QuestEventResultType.eLoseCoin => -0.1f * n,
            QuestEventResultType.eGiveGoldMorvane or QuestEventResultType.eGiveSilverMorvane
                or QuestEventResultType.eGiveCopperMorvane or QuestEventResultType.eGiveRandomMorvane => 4 * n,
            QuestEventResultType.eLoseGoldMorvane or QuestEventResultType.eLoseSilverMorvane => -4 * n,
            QuestEventResultType.eDeposit => me.HpRate > 0.8f ? 20 : -20, // the arena: he is carried out alive
            QuestEventResultType.eGoNextLevel => -10,
            QuestEventResultType.eSatiGod => GodAttribute.curGod is null ? 10 : -20,
            _ => 0,
        };
    }
}
