namespace Gorvath;

public sealed partial class GameSaveManager
{
    /// <summary>
    /// Wears, worships and learns everything again, which brings its effects back; that also moves stats, so they are
    /// set to the saved ones at the end.
    /// </summary>
    public void HeroDataInit()
    {
        if (GetHeroStash() is not { } stash || Hero.GetCurHero() is not { } hero) return;
        hero.exp = stash.exp;
        hero.LevelCheck(stash.level);
        SetStats(hero, Clonable.DeepCopy(stash.baseAttr), Clonable.DeepCopy(stash.finalAttr), Clonable.DeepCopy(stash.maxAttr),
            Clonable.DeepCopy(stash.enhanceAttr), Clonable.DeepCopy(stash.equipEnhanceAttr));
        ValidEquipContent(hero, hero.equipList = stash.equipedEquipList ?? [], true);
        ValidEquipContent(hero, hero.itemList = stash.unequipedEquipList ?? [], false);
        ValidEquipContent(hero, hero.backupEquipList = stash.backupEquipList ?? [], false);
        if (stash.statisticsObj is { } run)
        {
            DataStatistics.total = run;
            DataStatistics.data.curLvlKilledMonsters = run.curLvlKilledMonsters;
        }
        InitGod(stash);
        InitProp(stash);
        InitSkill(stash);
        stash.Exchange(hero, new BothWays(IsBack: true));
        if (stash.magicBltStashInfo is { } bottle) MagicBltUI.SetStashInfo(bottle);
        InitBonuses(hero, stash);
        CurseAffix.ForceInit();
        EtchAffix.ForceInit();
        WeakenAffix.ForceInit();
        ConquerFactory.InitHero(hero);
        if (stash.buffDisplayList is { } icons && icons.Count == HeroStashInfo.Icons.Length)
        {
            for (int i = 0; i < icons.Count; i++) BuffManagerBase.GetInstance().setBuff(HeroStashInfo.Icons[i], icons[i]);
        }
        SetStats(hero, stash.baseAttr, stash.finalAttr, stash.maxAttr, stash.enhanceAttr, stash.equipEnhanceAttr);
        MagicBltUI.CheckPropCanUse();
    }

    /// <summary>Texts in the present language, and who holds it; what is worn works again.</summary>
    public static void ValidEquipContent(Hero owner, List<EquipAttribute?>? list, bool isPutOn)
    {
        foreach (var item in list ?? [])
        {
            if (item is null) continue;
            item.InitEquipInfo();
            item.owner = owner;
            if (isPutOn && item.isValid) item.PutOn(false, true);
        }
    }

    /// <summary>Worships every god as often as the hero had. The score has counted that already.</summary>
    public static void InitGod(HeroStashInfo heroStash)
    {
        if (!CommonUtils.IsListValid(heroStash.godStashList)) return;
        int score = DataStatistics.data.extraBonus;
        foreach (var saved in heroStash.godStashList)
        {
            if (GameData.godMap?.GetValueOrDefault(saved.type) is not { } god) continue;
            god.isBetrayal = saved.isBetrayal;
            bool isCurrent = saved.type == heroStash.curGodType;
            if (!isCurrent && saved.curLvl < 2) continue;
            int first = isCurrent ? 0 : 1; // the blessing of the first step leaves with the worship
            god.SetUnLockLevel(first);
            for (int step = first; step < saved.curLvl; step++) god.Sati(isCurrent);
        }
        DataStatistics.data.extraBonus = score;
    }

    public static void InitProp(HeroStashInfo heroStash)
    {
        foreach (var type in heroStash.propTypeList ?? [])
        {
            if (GameData.propMap?.GetValueOrDefault(type) is { } prop) PropUIManager.AddProp(prop, 0);
        }
    }

    public static void InitSkill(HeroStashInfo heroStash)
    {
        foreach (var type in heroStash.skillTypeList ?? [])
        {
            if (HeroSkillTemplete.GetSkillByType(type) is { } skill) SkillUI.LearnSkill(skill, isForce: true);
        }
    }

    private static void SetStats(Hero hero, ActorAttribute? baseAttr, ActorAttribute? finalAttr, ActorAttribute? maxAttr, BaseAttribute? enhanceAttr, EquipAttribute? equipEnhanceAttr) =>
        (hero.baseAttr, hero.finalAttr, hero.maxAttr, hero.enhanceAttr, hero.equipEnhanceAttr) =
        (baseAttr ?? new(), finalAttr ?? new(), maxAttr ?? new(), enhanceAttr ?? new(), equipEnhanceAttr ?? new());

    /// <summary>Only who has left by himself keeps the bonuses of the moment.</summary>
    private void InitBonuses(Hero hero, HeroStashInfo stash)
    {
        if (GetGameStash()?.isSafeExit ?? false) (hero.dmgAllBuff, hero.dmgPhyBuff, hero.dmgMagBuff) = (stash.dmgAllBuff, stash.dmgPhyBuff, stash.dmgMagBuff);
        else hero.dmgAllBuff += stash.weakenVal; // whoever lifts the curse gives that back
    }
}
