using Gorvath.Engine;

namespace Gorvath;

/// <summary>What a saved run knows of its hero.</summary>
public sealed class HeroStashInfo
{
    public int exp;
    public int preArmor, curArmor, maxArmor;
    public ActorAttribute? baseAttr, finalAttr, maxAttr;
    public EquipAttribute? equipEnhanceAttr;
    public BaseAttribute? enhanceAttr;
    public MagicBltStashInfo? magicBltStashInfo;
    public int dmgAllBuff, dmgPhyBuff, dmgMagBuff;
    public int takeDmgAllDebuff, takeDmgPhyDeuff, takeDmgMagDebuff;

    // The curses of slain monsters: their sums, and how many struck.
    public int curseVal, curseOverlapCount;
    public int etchVal, etchOverlapCount;
    public int weakenVal, weakenOverlapCount;

    /// <summary>The icons of <see cref="Icons"/>, in that order.</summary>
    public List<int>? buffDisplayList = [];
    public GodType curGodType;
    public int betrayalCounts;
    public int prayCounts;
    public DataInfo? statisticsObj;

    /// <summary>One entry for each slot; an empty one is null.</summary>
    public List<EquipAttribute?>? equipedEquipList = [];
    public List<EquipAttribute?>? unequipedEquipList = [];
    public List<EquipAttribute?>? backupEquipList = [];
    public List<PropType>? propTypeList = [];
    public List<SkillType>? skillTypeList = [];
    public List<GodStashInfo>? godStashList = [];

    /// <summary>Points that the player has not spent yet.</summary>
    public int attrPoints;

    // Older saves lack these: what the game has then stays.
    public int? geniusPoints, reliveMutiple;

    /// <summary>What is in the stats above for some rounds only.</summary>
    public BaseExtAttribute? lentRates;

    /// <summary>What the next blow has been promised.</summary>
    public List<ActorBuffState>? callList;
    public int? level;
    public bool? isCoinPunished;

    /// <summary>Which set of weapons is the worn one.</summary>
    public bool? isUsingBackupEquip;
    public int? skillCostBuff;
    public float? coinBonus;
    public int? satiCounts, totalTattooes;
    public int? godPreAppearedFloor;
    public List<GodType>? godAppearedList;
    public bool? isTattooAppearNextFloor;

    /// <summary>Monsters slain since the last floor began: some heroes rest the better for it.</summary>
    public int? killCount, killCountByRate;

    /// <summary>Where the props and skills of the lists above have their place, and the uses that each prop has left.</summary>
    public List<int>? propPlaceList, propUsesList, skillPlaceList;

    /// <summary>For a cleared floor or side level: he has left before he chose.</summary>
    public List<BonusAttribute>? owedReward;

    /// <summary>Gifts that he had no room for, and has not fetched.</summary>
    public List<EquipAttribute>? giftList;
    public List<PropType>? giftPropList;

    public static readonly ActorBuffState[] Calls = [ActorBuffState.eCriticalCall, ActorBuffState.eHitCall];
    public static readonly ActorBuffState[] Icons = [ActorBuffState.eHpUp, ActorBuffState.eAllResistUp, ActorBuffState.eMfUp, ActorBuffState.eCoinUp];

    /// <summary>What is saved and restored as it stands. The rest is worn, worshipped and learned again.</summary>
    internal void Exchange(Hero hero, BothWays way)
    {
        hero.attrPoints = way.Of(hero.attrPoints, ref attrPoints);
        hero.geniusPoints = way.OfKept(hero.geniusPoints, ref geniusPoints);
        hero.isUsingBackupEquip = way.OfKept(hero.isUsingBackupEquip, ref isUsingBackupEquip);
        hero.preArmor = way.Of(hero.preArmor, ref preArmor);
        hero.curArmor = way.Of(hero.curArmor, ref curArmor);
        hero.maxArmor = way.Of(hero.maxArmor, ref maxArmor);
        hero.takeDmgAllDebuff = way.Of(hero.takeDmgAllDebuff, ref takeDmgAllDebuff);
        hero.takeDmgPhyDeuff = way.Of(hero.takeDmgPhyDeuff, ref takeDmgPhyDeuff);
        hero.takeDmgMagDebuff = way.Of(hero.takeDmgMagDebuff, ref takeDmgMagDebuff);
        hero.PrayCounts = way.Of(hero.PrayCounts, ref prayCounts);
        Hero.skillCostBuff = way.OfKept(Hero.skillCostBuff, ref skillCostBuff);
        GodAttribute.betrayalCounts = way.Of(GodAttribute.betrayalCounts, ref betrayalCounts);
        CurseAffix.curseVal = way.Of(CurseAffix.curseVal, ref curseVal);
        CurseAffix.overlapCount = way.Of(CurseAffix.overlapCount, ref curseOverlapCount);
        EtchAffix.etchVal = way.Of(EtchAffix.etchVal, ref etchVal);
        EtchAffix.overlapCount = way.Of(EtchAffix.overlapCount, ref etchOverlapCount);
        WeakenAffix.weakenVal = way.Of(WeakenAffix.weakenVal, ref weakenVal);
        WeakenAffix.overlapCount = way.Of(WeakenAffix.overlapCount, ref weakenOverlapCount);
        GameOverUI.isCoinPunished = way.OfKept(GameOverUI.isCoinPunished, ref isCoinPunished);
        GameOverUI.coinBonus = way.OfKept(GameOverUI.coinBonus, ref coinBonus);
        Rebirth2Affix.mutiple = way.OfKept(Rebirth2Affix.mutiple, ref reliveMutiple);
        GodAttribute.satiCounts = way.OfKept(GodAttribute.satiCounts, ref satiCounts);
        GodAttribute.totalTattooes = way.OfKept(GodAttribute.totalTattooes, ref totalTattooes);
        DMSystem.godPreAppearedFloor.Saved = way.OfKept(DMSystem.godPreAppearedFloor.Saved, ref godPreAppearedFloor);
        GodAttribute.appeared.Saved = way.OfKept(GodAttribute.appeared.Saved, ref godAppearedList);
        GodAttribute.isTattooAppearNextFloor.Saved = way.OfKept(GodAttribute.isTattooAppearNextFloor.Saved, ref isTattooAppearNextFloor);
        CommonTooltipDungeonReward.owed = way.Of(CommonTooltipDungeonReward.owed, ref owedReward);
        HeroLifeRestoreSkill.killCount = way.OfKept(HeroLifeRestoreSkill.killCount, ref killCount);
        HeroLifeRestoreByRateSkill.killCount = way.OfKept(HeroLifeRestoreByRateSkill.killCount, ref killCountByRate);
    }

    public bool CheckDataValid()
    {
        if (DbManager.CheckValidByAND(baseAttr, finalAttr, maxAttr, equipEnhanceAttr, enhanceAttr, magicBltStashInfo, buffDisplayList,
                equipedEquipList, unequipedEquipList, backupEquipList, propTypeList, skillTypeList, godStashList)) return true;
        Log.Info("HeroStashInfo CheckDataValid false");
        return false;
    }
}
