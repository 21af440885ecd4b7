/*
 * Answers for a bar without skills: lookups give null, the type list is empty and the other calls
 * change nothing. SetMonster returns true, which tells the caller that no skill took the monster.
 */
namespace Gorvath;

/// <summary>The skill bar: it holds no skills yet.</summary>
public sealed class SkillUI : SkillUIBase
{
    public static void InitSkillUI() { }

    public static void CheckDefaultSkill() { }

    public static void ClearSkillRound() { }

    public static void UnInitSkill() { }

    public static void UnLockSlotByHeroLevel() { }

    /// <summary>
    /// Null means that no slot is free, so callers must check before use.
    /// </summary>
    public static SkillUI? GetUsableSlot() => null;

    public static SkillUI? GetUseableSkillAtIndex(int index) => null;

    public static SkillUI? GetCurrentSkill() => null;

    public static void ClearSelectSkill() { }

    /// <summary>False when a skill took the monster as its target.</summary>
    public static bool SetMonster(Monster monster) => true;

    public static bool IsSkillLearned(SkillType type) => false;

    public static List<SkillType> GetTypesList() => [];

    /// <summary>
    /// The answer is false even with isForce, and nothing is stored.
    /// </summary>
    public static bool LearnSkill(HeroSkillAttribute skill, bool isForce) => false;

    public static void LoseRandomSkill(int num) { }

    public static void LoseAllSkill() { }
}
