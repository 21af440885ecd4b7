/*
 * Works out the hero's stats on top of what the base class does. InitAttr sets his own damage,
 * lets the base rebuild the maximum and final blocks, and then applies the penalty for two weapons
 * and the hard limits to the final one. During that rebuild the base calls AddDerivedRates, which
 * turns dexterity and intelligence into rates. GetTotalAttrVal takes the same steps on a separate
 * block, so changes to the penalty or the limits reach both.
 */
namespace Gorvath;

// What his stats are made of.
public sealed partial class Hero
{
    private const float TwoWeaponsPenalty = 0.25f, HelpHandPenalty = 0.2f;
    private const int TutorialDamage = 10;

    /// <summary>He holds a weapon in each hand.</summary>
    public bool isTwoOffensiveEquips;

    /// <summary>
    /// A rate of 1 is certainty: 10 points of dexterity give 0.1 here, but 0.05 for the other hand.
    /// </summary>
    public static float CalculateHitRateEx(int dex) => dex * 0.01f;
    public static float CalculateHelpHandHitRateEx(int dex) => dex * 0.005f;
    public static float CalculateDodgeRateEx(int dex) => dex * 0.01f;
    public static float CalculateResistRateEx(int intel) => intel * 0.01f;

    // What spending points would change.
    public int CalculateDeltaHp(int delta) => delta * stamina2Hp;
    /// <summary>
    /// Dex must already contain the points in question: with Dex at 12 and a delta of 3 it is 0.12
    /// - 0.09 = 0.03.
    /// </summary>
    public float CalculateDeltaHitRate(int delta) => CalculateHitRateEx(Dex) - CalculateHitRateEx(Dex - delta);
    public float CalculateDeltaDodgeRate(int delta) => CalculateDodgeRateEx(Dex) - CalculateDodgeRateEx(Dex - delta);
    public float CalculateDeltaResistRate(int delta) => CalculateResistRateEx(Intelligence) - CalculateResistRateEx(Intelligence - delta);
    public static int CalculateDeltaEquipBonusByStrength(int delta) => delta * EquipAttribute.STR_2_PHY_CLOSE;
    public static int CalculateDeltaEquipBonusByDex(int delta) => delta * EquipAttribute.DEX_2_PHY_REMOTE;
    public static int CalculateDeltaEquipBonusByIntel(int delta) => delta * EquipAttribute.INTL_2_MAG_REMOTE;
    /// <summary>
    /// The worth of a point of stamina comes from the caller: 50 life, 4 stamina and 10 per point
    /// make 90.
    /// </summary>
    public static int CalculateFullHp(int baseHp, int baseStamina, int stamina2Hp) => baseHp + baseStamina * stamina2Hp;

    public override void InitAttr(bool isReset, bool isInitEquip, bool isInitBase)
    {
        // Whole-number division: levels 1 to 5 give 1, level 6 gives 2. It must be set before the
        // base runs, which copies baseAttr into the other blocks.
        baseAttr.damage = (level - 1) / 5 + 1 + (GameData.curSceneType == SceneType.eTutorial ? TutorialDamage : 0);
        ClampAttr(baseAttr);
        base.InitAttr(isReset, isInitEquip, false);
        // Only the final block pays, and the base has just made it anew from maxAttr, so the
        // penalty doesn't pile up over repeated calls. The limits come after it: a second hand at
        // 0.1 would fall to -0.1 and ends at 0.
        if (isTwoOffensiveEquips) HoldTwoWeapons(finalAttr);
        ClampAttr(finalAttr);
        UpdateEquipedEquips();
        if (!isReset) onHeroAttributeChange?.Invoke();
        // Judged by the maximum, so wounds and spent mana don't matter.
        if (maxAttr.hp >= 400) SteamWork.UnlockAchievement(AchType.eACH33);
        if (maxAttr.magic >= 20) SteamWork.UnlockAchievement(AchType.eACH34);
        if (maxAttr is { dex: > 4, stamina: > 4, strength: > 4, intelligence: > 4 }) SteamWork.UnlockAchievement(AchType.eACH76);
        UpdateBaseInfo();
    }

    public override EquipAttribute GetTotalAttrVal(AttrOperateAction act)
    {
        var total = base.GetTotalAttrVal(act);
        // Enhancements alone are listed without the penalty; the base and the full total carry it.
        if (act != AttrOperateAction.eGetEnhance && isTwoOffensiveEquips) HoldTwoWeapons(total);
        ClampAttr(total);
        return total;
    }

    /// <summary>The hard limits of a hero.</summary>
    public static void ClampAttr(BaseAttribute attr)
    {
        var rates = attr.extAttr;
        CommonUtils.ClampMaximum2Int(ref attr.hp, BaseAttribute.MaxStat);
        CommonUtils.ClampMaximum2Int(ref attr.magic, ActorAttribute.MaxMana);
        // The main hand has an upper limit only, unlike the rates below.
        rates.hitRate = MathF.Min(rates.hitRate, 0.95f);
        rates.helpHandHitRate = Math.Clamp(rates.helpHandHitRate, 0, 0.85f);
        rates.resistRate = Math.Clamp(rates.resistRate, 0, 0.95f);
        rates.blkRate = Math.Clamp(rates.blkRate, 0, 0.95f);
        // Dodging may reach 1, where resisting and blocking stop at 0.95.
        rates.dodgeRate = Math.Clamp(rates.dodgeRate, 0, 1);
        // From here on there are lower limits only: curses can bring these to 0, but not below.
        CommonUtils.ClampMinimum2Int(ref rates.mf, 0);
        CommonUtils.ClampMinimum2Float(ref rates.hpRate, 0);
        CommonUtils.ClampMinimum2Float(ref rates.strengthRate, 0);
        CommonUtils.ClampMinimum2Float(ref rates.mpRate, 0);
        CommonUtils.ClampMinimum2Float(ref rates.dexRate, 0);
        CommonUtils.ClampMinimum2Float(ref rates.staminaRate, 0);
        CommonUtils.ClampMinimum2Float(ref rates.intelligenceRate, 0);
        CommonUtils.ClampMinimum2Float(ref rates.criticalAtkRate, 0);
        CommonUtils.ClampMinimum2Float(ref rates.atkRate, 0);
        CommonUtils.ClampMinimum2Float(ref rates.armorRate, 0);
        CommonUtils.ClampMinimum2Float(ref rates.coinRate, 0);
    }

    public void HpMaxChange(float rate)
    {
        // Stored among the enhancements, so it outlasts later rebuilds until the same rate is
        // given back with a minus. Current life moves along: 0.1 on a maximum of 100 gives him
        // about 10 points.
        enhanceAttr.extAttr.hpRate += rate;
        InitAttr(isReset: false, isInitEquip: false, isInitBase: false);
    }

    /// <summary>Dexterity and intelligence of the base are worth rates. They are computed each time, never stored.</summary>
    protected override void AddDerivedRates(BaseAttribute attr)
    {
        // Reads baseAttr, not the block it fills, so dexterity from items is worth no rates. It
        // adds to what is there, so pass a fresh block and never baseAttr itself, which would grow
        // with each call.
        attr.extAttr.hitRate += CalculateHitRateEx(baseAttr.dex);
        attr.extAttr.helpHandHitRate += CalculateHelpHandHitRateEx(baseAttr.dex);
        attr.extAttr.dodgeRate += CalculateDodgeRateEx(baseAttr.dex);
        attr.extAttr.resistRate += CalculateResistRateEx(baseAttr.intelligence);
    }

    /// <summary>Both hands miss more.</summary>
    internal static void HoldTwoWeapons(BaseAttribute attr)
    {
        // Takes the penalty off again at every call and sets no limits: call it once for a fresh
        // block, and clamp afterwards.
        attr.extAttr.hitRate -= TwoWeaponsPenalty;
        attr.extAttr.helpHandHitRate -= HelpHandPenalty;
    }
}
