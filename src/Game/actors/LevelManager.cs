using Gorvath.Engine;

namespace Gorvath;

/// <summary>Raises the hero's level when he has learned enough.</summary>
public static class LevelManager
{
    private const int MostInNormalMode = 12, ScoreBonus = 200;
    private const float PointsDelay = 1.5f;

    /// <summary>Seconds after the blow, which is seen and heard first, with the death that it brought.</summary>
    private const float RiseDelay = 0.25f;

    /// <summary>True when he has risen.</summary>
    public static bool CalculateLevel()
    {
        if (Hero.GetCurHero() is not { } hero || IsAtTop(hero)) return false;
        int delta = HeroLevelAttribute.GetLevelByExp(hero.exp) - hero.level;
        if (delta <= 0) return false;
        hero.level += delta;
        LevelUpdate(hero, delta);
        SkillUI.UnLockSlotByHeroLevel();
        hero.Run(Celebrate());
        hero.Run(DelayShow());
        DataStatistics.data.extraBonus += ScoreBonus;
        if (hero.level == 12) SteamWork.UnlockAchievement(AchType.eACH4);
        else if (hero.level == 10) SteamWork.UnlockAchievement(AchType.eACH1);
        return true;
    }

    /// <summary>A level that somebody gives him would reach him.</summary>
    public static bool CanRise(Hero hero) => hero.isCanUpgrade && !IsAtTop(hero);

    /// <summary>He is whole again afterwards.</summary>
    public static void LevelUpdate(Hero hero, int deltaLvl)
    {
        hero.attrPoints += deltaLvl;
        hero.geniusPoints += deltaLvl;
        hero.baseAttr.hp += deltaLvl * hero.GetFixHp();
        hero.InitAttr(isReset: true, isInitEquip: false, isInitBase: false);
    }

    /// <summary>Points that a change of floors or the end of the program has kept from being spent.</summary>
    public static void OfferLeftPoints() => Hero.GetCurHero()?.Run(DelayShow());

    /// <summary>The player, or an altar, has left the floor before he chose.</summary>
    public static void OfferLeftReward() => Hero.GetCurHero()?.Run(DelayReward());

    private static IEnumerator<Wait> DelayReward()
    {
        var left = CommonTooltipDungeonReward.owed;
        yield return Wait.Seconds(PointsDelay);
        if (left != null && left == CommonTooltipDungeonReward.owed) CommonTooltip.Instance?.ShowDungeonReward(true, left);
    }

    private static bool IsAtTop(Hero hero) => GameData.gameMode == GameMode.eNormal && hero.level >= MostInNormalMode;

    private static IEnumerator<Wait> Celebrate()
    {
        yield return Wait.Seconds(RiseDelay);
        AudioManager.GetInstance()?.PlayLvlUP();
        SkillFxManager.ShowLevelUpFx();
    }

    private static IEnumerator<Wait> DelayShow()
    {
        yield return Wait.Seconds(PointsDelay);
        if (Hero.GetCurHero() is { attrPoints: > 0 }) CommonTooltip.Instance?.ShowPointModify(true);
    }
}
