namespace Gorvath;

// The souls of the run.
public sealed partial class MagicBltUI
{
    private const int GreatBottle = 80;

    /// <summary>Whatever is taken of it, the bottle holds a sip: without souls there is no prop either.</summary>
    public const int SmallestBottle = 20;

    /// <summary>The bottle may be drunk.</summary>
    public static bool isEnable = true;

    /// <summary>Souls reach the bottle; else the monster that steals them gets them.</summary>
    public static bool isRestoreEnable = true;

    /// <summary>The souls that make a sip, a draught and all of it.</summary>
    private static readonly int[] lvList = [20, 40, 60];

    private static int magicBase, magicVal, magicLevel, hpBase = 1, maxLv = 60, maxLvExtra;

    /// <summary>The run was restored, and its bottle with it.</summary>
    private static bool isInit;

    static MagicBltUI()
    {
        GameData.onClearByLevel += static () => isEnable = isRestoreEnable = true;
        GameData.onResetAllData += ResetRun;
    }

    public static int MagicVal => magicVal;
    public static int MaxMagicVal => maxLv;

    /// <summary>The bottle has room, and nobody steals what would fill it.</summary>
    public static bool CanGainSouls => isRestoreEnable && magicVal < maxLv;

    /// <summary>Rises by one step a gain at most: affixes count each of them.</summary>
    public static int GetMbLevel() => magicLevel;

    public static void IncreaseVal(int val) => IncreaseValEx(val + magicBase);

    public static void IncreaseValToMax() => IncreaseVal(maxLv);

    /// <summary>Without the bonus for each gain.</summary>
    public static void IncreaseValEx(int val)
    {
        if (isRestoreEnable)
        {
            if (Hero.GetCurHero() is { } hero && hero.IsHasBuffState(ActorBuffState.eRestoreHpBySoul) && magicVal < maxLv) hero.RestoreHp(val * hpBase);
            bool wasFull = magicVal >= maxLv;
            magicVal = Math.Min(magicVal + val, maxLv);
            if (!wasFull && magicVal >= maxLv) CommonTooltip.Instance?.ShowNews(static () => magicVal >= maxLv ? Localization.Get("at_bottle_full") : null, 3);
            DataStatistics.data.getSoulPoints += val;
            CheckLevel();
        }
        else if (GameData.FindMbRestoreLockMonster(null) is { } thief) SkillFxManager.SoulFly(GameMacro.HeroSPBarPosition, thief.Owner.Position, 0, false);
        CheckPropCanUse();
    }

    /// <summary>What was asked counts for the score, even if there was less.</summary>
    public static void DecreaseVal(int val)
    {
        magicVal = Math.Max(magicVal - val, 0);
        CheckPropCanUse();
        DataStatistics.data.soulScores += val;
    }

    public static void ResetMagicVal()
    {
        magicVal = magicLevel = 0;
        isInit = false;
        CheckPropCanUse();
    }

    /// <summary>The run is over: nothing of it may change the next one.</summary>
    public static void ResetRun()
    {
        (magicBase, hpBase, maxLvExtra, maxLv) = (0, 1, 0, lvList[^1]);
        ResetMagicVal();
    }

    public static void IncMaxLvl(int val)
    {
        maxLv = Math.Max(maxLv + val, SmallestBottle);
        CommonUtils.ClampMaximum2Int(ref magicVal, maxLv);
        if (maxLv >= GreatBottle) SteamWork.UnlockAchievement(AchType.eACH10);
    }

    public static void IncMaxLvExtra(int val) => maxLvExtra += val;

    public static void IncHpBase(int val) => hpBase += val;

    public static void SetMagicBase(int val) => magicBase = val;

    public static void CheckLevel()
    {
        if (magicLevel < lvList.Length && magicVal >= lvList[magicLevel]) magicLevel++;
    }

    /// <summary>Greys the props that the souls can't pay.</summary>
    public static void CheckPropCanUse()
    {
        foreach (var slot in PropUIManager.Slots) slot.CheckSoulEnough();
    }

    public static float GetHp(float baseHp) => MbBaseIncAffix.isEnable ? baseHp * 0.75f : baseHp;

    public static int GetMp(int baseMp) => MbBaseIncAffix.isEnable ? (int)(baseMp * 0.75f) : baseMp;

    public static MagicBltStashInfo GetStashInfo()
    {
        var stashInfo = new MagicBltStashInfo();
        Exchange(stashInfo, default);
        return stashInfo;
    }

    /// <summary>The caller then greys the props. Whoever kept it shut has stayed on the floor that was left.</summary>
    public static void SetStashInfo(MagicBltStashInfo stashInfo)
    {
        var onThisFloor = (isEnable, isRestoreEnable);
        Exchange(stashInfo, new BothWays(IsBack: true));
        (isEnable, isRestoreEnable) = onThisFloor;
        IncMaxLvl(0); // in older runs nothing may have been left of it
        isInit = true;
    }

    private static void Exchange(MagicBltStashInfo stashInfo, BothWays way)
    {
        isEnable = way.Of(isEnable, ref stashInfo.isEnable);
        isRestoreEnable = way.Of(isRestoreEnable, ref stashInfo.isRestoreEnable);
        magicBase = way.Of(magicBase, ref stashInfo.magicBase);
        magicVal = way.Of(magicVal, ref stashInfo.magicVal);
        magicLevel = way.Of(magicLevel, ref stashInfo.magicLevel);
        hpBase = way.Of(hpBase, ref stashInfo.hpBase);
        maxLv = way.Of(maxLv, ref stashInfo.maxLv);
        maxLvExtra = way.Of(maxLvExtra, ref stashInfo.maxLvExtra);
    }
}
