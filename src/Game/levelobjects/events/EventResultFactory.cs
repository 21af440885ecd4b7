/*
 * Carries out one result of a conversation on the current hero, his belongings or the run.
 * DoneByType asks StatsOf, ChangeHero and ChangeThings in turn, and the first that knows the type
 * ends the search; what none of them claims goes to ChangeRun. LossBy changes nothing: Dialogue
 * adds up its numbers beforehand to tell whether an answer is deadly, so it has to agree with what
 * ChangeHero does to the hero's life.
 */
namespace Gorvath;

/// <summary>What comes of a conversation, for the hero and his run.</summary>
public static partial class EventResultFactory
{
    /// <summary>
    /// Given by eBlessOfExp whatever number the result carries.
    /// </summary>
    private const int Experience = 100;
    /// <summary>
    /// The chance of eMagic when a gift may be of either quality; the remaining 0.2 falls to eRare.
    /// </summary>
    private const float MagicRate = 0.8f;

    public static void DoneByType(QuestEventResultType type, float val)
    {
        // Without a hero nothing happens at all, not even a result that would touch only the run.
        if (Hero.GetCurHero() is not { } hero) return;
        GameData.SetHeroDieByEvent("");
        // The cast drops the fraction, so 0.25 becomes 0. Results that work by rate therefore need
        // val itself, which is why StatsOf and ChangeThings get both.
        int n = (int)val;
        // A type listed in StatsOf never reaches the switches below. The && stops at the first
        // method that returns true, so exactly one branch acts; a type handled in two places would
        // only take effect in the earlier one.
        if (StatsOf(type, n, val) is { } stats) hero.AttrMaxEnhance(stats, true);
        else if (!ChangeHero(hero, type, n) && !ChangeThings(hero, type, n, val)) ChangeRun(hero, type, n);
    }

    /// <summary>The life that a result takes; armor stops none of them, and curses leave the last point.</summary>
    public static int LossBy(Hero hero, QuestEventResultType type, int n) => type switch
    {
        QuestEventResultType.eLoseHp => Math.Max(n, 1),
        QuestEventResultType.eBeAttacked when !hero.IsHasBuffState(ActorBuffState.eDmg2Hp) => n,
        QuestEventResultType.eLoseAllHp or QuestEventResultType.eCurseOfDied => hero.Hp,
        _ => 0,
    };

    /// <summary>Stats that change for the rest of the run; null for all other results.</summary>
    private static BaseAttribute? StatsOf(QuestEventResultType type, int n, float val) => type switch
    {
        QuestEventResultType.eCurseOfHp => new() { hp = -n },
        QuestEventResultType.eBlessOfHp => new() { hp = n },
        QuestEventResultType.eCurseOfHpByRate => new() { extAttr = new BaseExtAttribute { hpRate = -val } },
        QuestEventResultType.eCurseOfMp => new() { magic = -n },
        QuestEventResultType.eBlessOfMp => new() { magic = n },
        QuestEventResultType.eCurseOfStrength => new() { strength = -n },
        QuestEventResultType.eBlessOfStrength => new() { strength = n },
        QuestEventResultType.eCurseOfDex => new() { dex = -n },
        QuestEventResultType.eBlessOfDex => new() { dex = n },
        QuestEventResultType.eCurseOfIntelligence => new() { intelligence = -n },
        QuestEventResultType.eBlessOfIntelligence => new() { intelligence = n },
        QuestEventResultType.eCurseOfStamina => new() { stamina = -n },
        QuestEventResultType.eBlessOfStamina => new() { stamina = n },
        QuestEventResultType.eCurseOfAllAttr => All(-n),
        QuestEventResultType.eBlessOfAllAttr => All(n),
        QuestEventResultType.eCurseOfLucky => new() { extAttr = new BaseExtAttribute { mf = -n } },
        QuestEventResultType.eBlessOfLucky => new() { extAttr = new BaseExtAttribute { mf = n } },
        _ => null,
    };

    /// <summary>
    /// One number for four stats; life and magic are left alone. All(-2) takes 2 from each of the
    /// four.
    /// </summary>
    private static BaseAttribute All(int n) => new() { strength = n, dex = n, intelligence = n, stamina = n };

    /// <summary>False when the result is none of these.</summary>
    private static bool ChangeHero(Hero hero, QuestEventResultType type, int n)
    {
        // Each case has to leave by break: that leads to the true at the end and keeps the result
        // from being looked up again among things and the run.
        switch (type)
        {
            // Takes all life just as eLoseAllHp does, but can also unlock an achievement, and only
            // when the current event is the lich's skull.
            case QuestEventResultType.eCurseOfDied:
                hero.LoseAllHp();
                if (EventDispatcher.curEvent is { type: QuestEventType.eSkullOfLich }) SteamWork.UnlockAchievement(AchType.eACH53);
                break;
            // Adds to and subtracts from the same field as the blessing below, so a curse and a
            // blessing of equal size cancel out. No limit is applied here.
            case QuestEventResultType.eCurseOfAtk: hero.dmgAllBuff -= n; break;
            case QuestEventResultType.eBlessOfAtk: hero.dmgAllBuff += n; break;
            case QuestEventResultType.eDmgMagicBuff: hero.dmgMagBuff += n; break;
            case QuestEventResultType.eCurseOfSoul: MagicBltUI.IncMaxLvl(-n); break;
            case QuestEventResultType.eBlessOfSoul: MagicBltUI.IncMaxLvl(n); break;
            // Uses the fixed amount and ignores n.
            case QuestEventResultType.eBlessOfExp: hero.AddExp(Experience); break;
            case QuestEventResultType.eUpgrade: hero.ForceLevelUpgrade(); break;
            case QuestEventResultType.eRestoreHp: hero.RestoreHp(n); break;
            case QuestEventResultType.eRestoreAllHp: hero.ForceRestoreAllHp(); break;
            case QuestEventResultType.eLoseHp: hero.LoseHp(n); break;
            case QuestEventResultType.eLoseAllHp: hero.LoseAllHp(); break;
            // LossBy foresees n for this blow, or 0 while the hero has the eDmg2Hp buff. A change
            // to how the blow lands belongs there too.
            case QuestEventResultType.eBeAttacked: hero.BeForcePhysicalAttacked(n, isBeatBack: false, needSound: true); break;
            case QuestEventResultType.eRestoreMp: hero.RestoreMagic(n); break;
            case QuestEventResultType.eRestoreAllMp: hero.RestoreAllMagic(); break;
            case QuestEventResultType.eLoseMp: hero.LoseMagic(n); break;
            case QuestEventResultType.eLoseAllMp: hero.LoseAllMagic(); break;
            case QuestEventResultType.eRestoreSoul: MagicBltUI.IncreaseVal(n); break;
            case QuestEventResultType.eRestoreAllSoul: MagicBltUI.IncreaseValToMax(); break;
            case QuestEventResultType.eLoseSoul: MagicBltUI.DecreaseVal(n); break;
            // Takes away exactly what is there, so the current value is read at the moment of the
            // call.
            case QuestEventResultType.eLoseAllSoul: MagicBltUI.DecreaseVal(MagicBltUI.MagicVal); break;
            case QuestEventResultType.eRestoreArmor: hero.RestoreAmor(n); break;
            case QuestEventResultType.eRestoreAllArmor: hero.RestoreAllArmor(); break;
            case QuestEventResultType.eLoseArmor: hero.LoseArmor(n); break;
            // A rate of 1 is the whole of it.
            case QuestEventResultType.eLoseAllArmor: hero.LoseArmorByRate(1); break;
            // Whether this is of use is judged by DebuffIcon.Curable, while the removal is these
            // four calls. An ill added to that list needs its cleaning here, or the answer is
            // offered and leaves it in place.
            case QuestEventResultType.eDebuffClear:
                CurseAffix.Cleaner();
                EtchAffix.Cleaner();
                WeakenAffix.Cleaner();
                MPosionSkill.ForceUninit();
                break;
            // Not an error: it hands the type on to ChangeThings.
            default: return false;
        }
        return true;
    }

    /// <summary>What he has: equipment, skills, props, gold, stones. False when the result is none of these.</summary>
    private static bool ChangeThings(Hero hero, QuestEventResultType type, int n, float val)
    {
        // Second of the two switches, with the same rule: break for a type that was handled, false
        // for one that ChangeRun should get.
        switch (type)
        {
            case QuestEventResultType.eGiveRandomEquip: hero.RandomPickUpEquip(n); break;
            case QuestEventResultType.eGiveMagicEquip: hero.RandomPickUpEquip(EquipQuality.eMagic, n); break;
            case QuestEventResultType.eGiveRareEquip: hero.RandomPickUpEquip(EquipQuality.eRare, n); break;
            case QuestEventResultType.eGiveRareOrMagicEquip:
                // Drawn once per call, so a single result never mixes the two qualities.
                hero.RandomPickUpEquip(CommonUtils.CheckRate(MagicRate) ? EquipQuality.eMagic : EquipQuality.eRare, n);
                break;
            case QuestEventResultType.eLoseRandomEquip: hero.RandomLoseEquipments(EquipQuality.eUnknow, n); break;
            case QuestEventResultType.eLoseMagicEquip: hero.RandomLoseEquipments(EquipQuality.eMagic, n); break;
            case QuestEventResultType.eLoseRareEquip: hero.RandomLoseEquipments(EquipQuality.eRare, n); break;
            case QuestEventResultType.eLoseAllEquip: hero.LoseAllEquip(); break;
            case QuestEventResultType.eLearnRandomSkill: Hero.RandomLearnSkill(n, true); break;
            case QuestEventResultType.eLoseRandomSkill: SkillUI.LoseRandomSkill(n); break;
            case QuestEventResultType.eLoseAllSkill: SkillUI.LoseAllSkill(); break;
            case QuestEventResultType.eGiveRandomProp: PropUIManager.PickUpRandomProp(n); break;
            case QuestEventResultType.eLoseRandomProp: PropUIManager.LoseRandomProp(n); break;
            case QuestEventResultType.eLoseAllProp: PropUIManager.LoseAllProp(); break;
            case QuestEventResultType.eGiveCoin: hero.PickUpCoin(n, true); break;
            // Losing is picking up a negative amount; the flag is true for gifts and false for
            // losses.
            case QuestEventResultType.eLoseCoin: hero.PickUpCoin(-n, false); break;
            // Works on val, since n would be 0 for a share below 1. With 250 coins and 0.25 the
            // product 62.5 is rounded down and 62 are taken. Without a userProperty the hero
            // counts as having 0 coins.
            case QuestEventResultType.eLoseCoinByRate: hero.PickUpCoin(-(int)MathF.Floor((GameData.userProperty?.goldCoins ?? 0) * val), false); break;
            case QuestEventResultType.eGiveGoldMorvane: GiveStones(SceneStarType.eGold, n); break;
            case QuestEventResultType.eGiveSilverMorvane: GiveStones(SceneStarType.eSilver, n); break;
            case QuestEventResultType.eGiveCopperMorvane: GiveStones(SceneStarType.eCopper, n); break;
            // Has no grade to pass to GiveStones, so it unlocks the same achievement itself.
            case QuestEventResultType.eGiveRandomMorvane:
                MorvaneManager.PickUpRandomMorvane(n);
                SteamWork.UnlockAchievement(AchType.eACH49);
                break;
            case QuestEventResultType.eLoseGoldMorvane: MorvaneManager.DeleteRandomMorvane(SceneStarType.eGold, n); break;
            case QuestEventResultType.eLoseSilverMorvane: MorvaneManager.DeleteRandomMorvane(SceneStarType.eSilver, n); break;
            case QuestEventResultType.eLoseCopperMorvane: MorvaneManager.DeleteRandomMorvane(SceneStarType.eCopper, n); break;
            case QuestEventResultType.eLoseRandomMorvane: MorvaneManager.DeleteRandomMorvane(n); break;
            // The first grade is given up; one of the two others comes in its place.
            case QuestEventResultType.eChangeCopperMorvane: ChangeStones(SceneStarType.eCopper, SceneStarType.eSilver, SceneStarType.eGold, n); break;
            case QuestEventResultType.eChangeSilverMorvane: ChangeStones(SceneStarType.eSilver, SceneStarType.eCopper, SceneStarType.eGold, n); break;
            case QuestEventResultType.eChangeGoldMorvane: ChangeStones(SceneStarType.eGold, SceneStarType.eSilver, SceneStarType.eCopper, n); break;
            default: return false;
        }
        return true;
    }

    /// <summary>
    /// Keeps the gift and its achievement together for the three fixed grades.
    /// </summary>
    private static void GiveStones(SceneStarType grade, int n)
    {
        MorvaneManager.PickUpRandomMorvane(grade, n);
        SteamWork.UnlockAchievement(AchType.eACH49);
    }

    /// <summary>Nobody gets stones for those that he does not have.</summary>
    /// <param name="n">0 for all of them.</param>
    private static void ChangeStones(SceneStarType from, SceneStarType one, SceneStarType other, int n)
    {
        // Counted before the exchange, because the number asked for may be larger than what he
        // owns.
        int held = UserStarsAttribute.GetStarNumsByMainType(GameData.starList, from);
        // With none held, nothing is drawn or changed. Otherwise one even draw picks the new grade
        // for the whole exchange, not stone by stone. Asked for 5 with 3 held, it changes 3; an n
        // of 0 stays 0 and so keeps its meaning of all.
        if (held > 0) MorvaneManager.ChangeMorvane(from, CommonUtils.CheckRate(0.5f) ? one : other, Math.Min(n, held));
    }
}
