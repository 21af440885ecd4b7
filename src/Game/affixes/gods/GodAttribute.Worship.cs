/*
 * Leads the hero through joining, advancing with and leaving a god. Sati finds the row for
 * currentLvl, lets Become switch gods if needed, and has Bless activate the affix before the level
 * rises. Betrayal leaves with curses, BetrayalByNoDebuff without them. All of them share the
 * static curGod, and SetCond keeps the quest conditions in step with it, so it must run while
 * curGod still names the old god.
 */
namespace Gorvath;

public sealed partial class GodAttribute
{
    /// <summary>The next step of the tattoo; false when there is none.</summary>
    /// <param name="isSati">The hero worships this god from now on; otherwise he only gets the blessing.</param>
    public bool Sati(bool isSati)
    {
        // Unlocked and saved even if no further step is found below.
        if (!isUnlock)
        {
            Change2Unlock(true);
            SteamWork.SmallSaveCloudData();
        }
        // currentLvl is the level of the row to give next: with rows 0 to 3, the call at 4 returns
        // false.
        if (currentLvl >= buffList.Count || buffList.Find(row => row.level == currentLvl) is not { } buff) return false;
        if (isSati && curGod?.type != type)
        {
            Become();
            if (currentLvl > 0 && buffList.Find(static row => row.level == 0) is { } first) Bless(first); // he had left in peace, and it with him
        }
        Bless(buff);
        // The first step, level 0, is no tattoo and isn't counted. The achievement comes with the
        // ninth.
        if (currentLvl > 0 && ++totalTattooes > 8) SteamWork.UnlockAchievement(AchType.eACH9);
        currentLvl++;
        return true;
    }

    /// <summary>The hero leaves this god, and takes its curses along.</summary>
    public bool Betrayal()
    {
        SetCond(curGod, false);
        // The curses start while curGod is still set, since one may read it, as EvilDebuffAffix
        // does for the god's name.
        foreach (var row in debuffList) Curse(GodDebuffAffixFactory.GenerateByType(row.type), row.detail, row.effectVal);
        (isSati, isBetrayal, curGod) = (false, true, null);
        betrayalCounts++;
        DataStatistics.data.extraBonus += 500;
        GameData.SetInitialGodType(GodType.eUnkonw);
        SteamWork.UnlockAchievement(AchType.eACH7);
        if (betrayalCounts > 1) SteamWork.UnlockAchievement(AchType.eACH8);
        return true;
    }

    /// <summary>
    /// Leaves in peace: the god's buffs are removed, no curse is added, and isBetrayal stays false.
    /// </summary>
    public void BetrayalByNoDebuff()
    {
        SetCond(curGod, false);
        Hero.GetCurHero()?.RemoveGodBuff();
        (isSati, isBetrayal, curGod) = (false, false, null);
        GameData.SetInitialGodType(GodType.eUnkonw);
    }

    /// <summary>What it costs to worship outside a temple.</summary>
    public bool ExtraDebuff()
    {
        // These come from a list of their own, but end up in the hero's godDebuffSkillList like
        // those of a betrayal.
        foreach (var row in extraDebuffList) Curse(GodOutDebuffAffixFactory.GenerateByType(row.type), row.detail, row.effectVal);
        return true;
    }

    /// <summary>
    /// The fixed cost plus a tenth of the coins, cut to a whole number: 259 coins add 25. Without
    /// user data only the fixed cost is left.
    /// </summary>
    public int GetOutSatiGold() => outSatiCost + (int)((GameData.userProperty?.goldCoins ?? 0) * 0.1f);

    /// <summary>
    /// The old god is cleared first, so if both are the same the condition ends up set.
    /// </summary>
    public void CheckCond()
    {
        SetCond(curGod, false);
        SetCond(this, true);
    }

    public static void SetCond(GodAttribute? god, bool state)
    {
        // With no god before, there is nothing to clear.
        if (god is null) return;
        var (condition, achievement) = god.type switch
        {
            GodType.eGodOfRock => (QuestEventCondType.eGodOfRock, AchType.eACH18),
            GodType.eGodOfContract => (QuestEventCondType.eGodOfContract, AchType.eACH19),
            GodType.eGodOfRevenge => (QuestEventCondType.eGodOfRevenge, AchType.eACH20),
            GodType.eGodOfMagic => (QuestEventCondType.eGodOfMagic, AchType.eACH21),
            GodType.eGodOfGoblin => (QuestEventCondType.eGodOfGoblin, AchType.eACH22),
            GodType.eGodOfCure => (QuestEventCondType.eGodOfCure, AchType.eACH23),
            GodType.eGodOfCombat => (QuestEventCondType.eGodOfCombat, AchType.eACH17),
            GodType.eGodOfDesolation => (QuestEventCondType.eGodOfDesolation, AchType.eACH24),
            GodType.eGodOfEvil => (QuestEventCondType.eGodOfEvil, AchType.eACH25),
            _ => (QuestEventCondType.eUnknow, AchType.eACH6),
        };
        SteamWork.UnlockAchievement(achievement);
        SteamWork.UnlockAchievement(AchType.eACH6);
        GameData.SetCondState(condition, state);
    }

    private static void Bless(GodBuffAttribute buff)
    {
        if (Hero.GetCurHero() is not { } hero || GodBuffAffixFacotry.GenerateByType(buff.type) is not { } affix) return;
        affix.godBuff = buff;
        // Equal bounds leave no spread, so the blessing has just the value of its row.
        var gift = new AffixBaseAttribute { affixDetail = buff.detail, minVal = buff.effectVal, maxVal = buff.effectVal, triggerRate = buff.triggerRate };
        affix.Activate(gift, hero);
        (buff.level == 0 ? hero.godBuffSkillList : hero.godLearnedSkillList).Add(affix);
    }

    private void Become()
    {
        // Must come before the assignment, because it clears the condition of the god that curGod
        // still holds.
        CheckCond();
        curGod = this;
        (isTattooAppearNextFloor.Saved, appeared.Saved) = (true, [.. appeared.Value, type]);
        DMSystem.godPreAppearedFloor.Keep();
        satiCounts++;
        GameData.SetInitialGodType(type);
        DataStatistics.data.extraBonus += 100;
    }

    private static void Curse(AffixSkillBase? affix, string detail, float val)
    {
        // Without a hero or an affix for the type, the row is skipped and the remaining curses
        // still go on.
        if (affix is null || Hero.GetCurHero() is not { } hero) return;
        affix.Activate(new AffixBaseAttribute { affixDetail = detail, minVal = val, maxVal = val }, hero);
        hero.godDebuffSkillList.Add(affix);
    }
}
