/*
 * Answers whether a result of a conversation would change anything for the hero at this moment.
 * The table pairs the result types that can come to nothing with a test of the hero, his interface
 * or the board. Dialogue.FindVain first keeps the results of an answer that MayFail names, then
 * lets IsOfUse run their tests; one that passes is enough to keep the answer open. Without a hero
 * nothing is of use, and a type outside the table always is while there is one. LackOf turns a
 * refused type into a text key.
 */
namespace Gorvath;

// Some gifts can't come at any time.
public static partial class EventResultFactory
{
    /// <summary>What each of them asks for. All others always change something.</summary>
    private static readonly Dictionary<QuestEventResultType, Func<Hero, bool>> Asked = new()
    {
        [QuestEventResultType.eLearnRandomSkill] = static _ => SkillUI.GetUsableSlot() != null && Hero.GetNewSkills().Count > 0,
        [QuestEventResultType.eUpgrade] = LevelManager.CanRise,
        [QuestEventResultType.eBlessOfExp] = static hero => hero.IsLearning,
        [QuestEventResultType.eRestoreHp] = static hero => hero.CanHeal,
        [QuestEventResultType.eRestoreAllHp] = static hero => !hero.IsFullHp(),
        [QuestEventResultType.eRestoreMp] = static hero => hero.CanGainMana,
        [QuestEventResultType.eRestoreAllMp] = static hero => hero.CanGainMana,
        [QuestEventResultType.eRestoreSoul] = static _ => MagicBltUI.CanGainSouls,
        [QuestEventResultType.eRestoreAllSoul] = static _ => MagicBltUI.CanGainSouls,
        [QuestEventResultType.eRestoreArmor] = static hero => hero.curArmor < hero.maxArmor,
        [QuestEventResultType.eRestoreAllArmor] = static hero => hero.curArmor < hero.maxArmor,
        [QuestEventResultType.eDebuffClear] = static _ => Array.Exists(DebuffIcon.Curable, static ill => DebuffIcon.GetDebuffCount(ill) > 0),
        [QuestEventResultType.eMarkAllMonster] = static _ => HelpBehavior.IsAnyUnmarked(MaskGridBindType.eMonster),
        [QuestEventResultType.eMarkAllTrap] = static _ => HelpBehavior.IsAnyUnmarked(MaskGridBindType.eTrap),
    };

    /// <summary>
    /// True means only that a test exists, not that it fails now: eRestoreArmor gives true even for
    /// a hero without armor, eGiveCoin gives false.
    /// </summary>
    public static bool MayFail(QuestEventResultType type) => Asked.ContainsKey(type);

    /// <summary>It would change something now.</summary>
    public static bool IsOfUse(QuestEventResultType type) =>
        Hero.GetCurHero() is { } hero && (!Asked.TryGetValue(type, out var isOfUse) || isOfUse(hero));

    /// <summary>Says why a gift can't come.</summary>
    public static string LackOf(QuestEventResultType type) => type switch
    {
        QuestEventResultType.eLearnRandomSkill => "at_talk_lack_place",
        QuestEventResultType.eUpgrade or QuestEventResultType.eBlessOfExp => "at_talk_lack_level",
        _ => "at_talk_lack_need",
    };
}
