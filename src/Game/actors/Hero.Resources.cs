using Gorvath.Engine;

namespace Gorvath;

// What he gains and spends in a run.
public sealed partial class Hero
{
    /// <summary>Another level will come when he has killed enough.</summary>
    public bool IsLearning => isCanUpgrade && level < lvlMax;

    public void AddExp(int gained)
    {
        if (!IsLearning || gained <= 0) return;
        exp += Rates.Up(gained * (1 + finalAttr.extAttr.expRate));
        Log.Info($"Exp = {exp}");
        UpdateExp();
    }

    public void UpdateExp()
    {
        if (!LevelManager.CalculateLevel()) return;
        Log.Info($"Hero Upgrade,Level is {level}");
        GameData.userProperty?.UpdateDataToDb();
        ReadExpRange();
    }

    public void ForceLevelUpgrade()
    {
        if (!isCanUpgrade) return;
        exp = HeroLevelAttribute.GetMaxExpByLevel(level) + 1;
        UpdateExp();
    }

    /// <summary>After a saved run was restored.</summary>
    /// <param name="known">The saved level: experience above the last level's tells none.</param>
    public void LevelCheck(int? known = null)
    {
        level = known ?? HeroLevelAttribute.GetLevelByExp(exp);
        ReadExpRange();
        SkillUI.UnLockSlotByHeroLevel();
    }

    /// <summary>The bar is full when no level will come.</summary>
    public float GetCurExpRatio() => !IsLearning ? 1 : maxExp > minExp ? (float)(exp - minExp) / (maxExp - minExp) : 0;

    /// <summary>How far the next level is.</summary>
    public string TellExp() => IsLearning ? $"{exp - minExp}/{maxExp - minExp}" : Localization.Get("cm_hud_highest_level");

    /// <summary>Spends when negative, and only what he has.</summary>
    /// <param name="isPlusBonus">His own and the perk's bonus are added.</param>
    public bool PickUpCoin(int num, bool isPlusBonus)
    {
        if (GameData.userProperty is not { } purse || purse.goldCoins + num < 0) return false;
        if (num < 0) DataStatistics.data.usedCoins -= num;
        else
        {
            if (isPlusBonus) num = WithBonus(num);
            DataStatistics.data.gainedCoins += num;
        }
        purse.goldCoins += num;
        return true;
    }

    /// <summary>What found coins bring to the purse.</summary>
    public int WithBonus(int coins) => Rates.Up(coins * (1 + finalAttr.extAttr.coinRate)) + (GameData.isBanCarryover ? 0 : GameData.extraCoin);

    public static bool PickUpTokenCoin(int num)
    {
        if (GameData.userProperty is not { } purse || purse.tokenCoins + num < 0) return false;
        purse.tokenCoins += num;
        if (num < 0) DataStatistics.data.usedTokenCoins -= num;
        else DataStatistics.data.getTokenCoins += num;
        return true;
    }

    /// <summary>Takes what fits; false when something stays in the box.</summary>
    public bool PickUpTreasureBox(TreasureBoxAttr boxAttr)
    {
        string items = string.Join(", ", boxAttr.equipList.Select(static item => item.name));
        Log.Info($"Coin num in treasure box : {boxAttr.coinNum}, Token Coins num in treasure box : {boxAttr.tokenCoins}, Equip in treasure box : {items}");
        if (boxAttr.coinNum > 0) PickUpCoin(boxAttr.coinNum, true);
        if (boxAttr.tokenCoins > 0) PickUpTokenCoin(boxAttr.tokenCoins);
        boxAttr.coinNum = boxAttr.tokenCoins = 0;
        boxAttr.equipList.RemoveAll(TakeEquip);
        if (boxAttr.equipList.Count == 0) return true;
        AudioManager.GetInstance()?.PlayWrong();
        CommonTooltip.Instance?.ShowToast(Localization.Get("at_not_enough_backpack_slot"), 3, false);
        return false;
    }

    /// <summary>
    /// Wears an item, or else puts it into the bag; false when there is room for neither. A second weapon makes both hands miss more: that
    /// is for him to choose.
    /// </summary>
    public bool TakeEquip(EquipAttribute item)
    {
        bool isSecondWeapon = item.type == EquipType.eOffensive && CheckIsEquiped(EquipSlot.eMainHand);
        if (!isSecondWeapon && PutOnEquipIfNotEquiped(item)) return true;
        if (GetEmptyItemCount() == 0) return false;
        Store(item);
        return true;
    }

    public static void PickUpMorvane(SceneStarType mainType, SceneStarSubType subType, int num) => MorvaneManager.PickUpMorvane(mainType, subType, num);

    /// <summary>Who he is, how far he came and when, for the page at the end and the saved run.</summary>
    public void SetStatistics()
    {
        var data = DataStatistics.data;
        (data.endTime, data.avatarName) = ($"{Clock.Calendar():yyyy-MM-dd HH:mm:ss}", actorName);
        (data.finalLvl, data.finalFloor) = (level, GameData.GetCurrentLevel());
    }

    private void ReadExpRange() => (minExp, maxExp) = (HeroLevelAttribute.GetMinExpByLevel(level), HeroLevelAttribute.GetMaxExpByLevel(level));
}
