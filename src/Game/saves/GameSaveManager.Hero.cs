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
        hero.SetStats(Copy(stash.baseAttr), Copy(stash.finalAttr), Copy(stash.maxAttr), Copy(stash.enhanceAttr), Copy(stash.equipEnhanceAttr));
        ValidEquipContent(hero, hero.equipList = stash.equipedEquipList ?? [], true);
        ValidEquipContent(hero, hero.itemList = stash.unequipedEquipList ?? [], false);
        ValidEquipContent(hero, hero.backupEquipList = stash.backupEquipList ?? [], false);
        if (stash.statisticsObj is { } run)
        {
            DataStatistics.total = run;
            DataStatistics.data.curLvlKilledMonsters = run.curLvlKilledMonsters;
        }
        Gifts.Restore(stash.giftList ?? [], stash.giftPropList ?? []);
        ValidEquipContent(hero, [.. Gifts.Items], false);
        InitGod(stash);
        InitProp(stash);
        InitSkill(stash);
        stash.Exchange(hero, new BothWays(IsBack: true));
        if (stash.magicBltStashInfo is { } bottle) MagicBltUI.SetStashInfo(bottle);
        (hero.dmgAllBuff, hero.dmgPhyBuff, hero.dmgMagBuff) = (stash.dmgAllBuff, stash.dmgPhyBuff, stash.dmgMagBuff);
        CurseAffix.ForceInit();
        EtchAffix.ForceInit();
        WeakenAffix.ForceInit();
        ConquerFactory.InitHero(hero);
        if (stash.buffDisplayList is { } icons && icons.Count == HeroStashInfo.Icons.Length)
        {
            for (int i = 0; i < icons.Count; i++) BuffManagerBase.GetInstance().setBuff(HeroStashInfo.Icons[i], icons[i]);
        }
        stash.callList?.ForEach(hero.AddBuffState);
        if (stash.callList is [var call, ..]) BuffManagerBase.GetInstance().setBuff(call, 1); // the stronger one tells of both
        hero.SetStats(stash.baseAttr ?? new(), stash.finalAttr ?? new(), stash.maxAttr ?? new(), stash.enhanceAttr ?? new(), stash.equipEnhanceAttr ?? new());
        if (stash.lentRates is { } lent)
        {
            var back = new BaseAttribute();
            back.extAttr.SubVal(lent);
            hero.AttrMaxEnhance(back, true);
        }
        MagicBltUI.CheckPropCanUse();

        static T Copy<T>(T? saved) where T : BaseAttribute, new() => Clonable.DeepCopy(saved) ?? new();
    }

    /// <summary>Texts in the present language, and who holds it; what is worn works again.</summary>
    public static void ValidEquipContent(Hero owner, List<EquipAttribute?>? list, bool isPutOn)
    {
        foreach (var item in list ?? [])
        {
            if (item is null) continue;
            item.InitEquipInfo();
            item.owner = owner;
            if (isPutOn && item.isValid) item.PutOn(isRefresh: false, isForce: true);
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
            if (!isCurrent && saved.curLvl < 2)
            {
                god.SetUnLockLevel(saved.curLvl);
                continue;
            }
            int first = isCurrent ? 0 : 1; // the blessing of the first step leaves with the worship
            god.SetUnLockLevel(first);
            for (int step = first; step < saved.curLvl; step++) god.Sati(isCurrent);
        }
        DataStatistics.data.extraBonus = score;
    }

    /// <summary>Each on its own place, with the uses that it has left. Saves of older versions know only the kinds.</summary>
    public static void InitProp(HeroStashInfo heroStash)
    {
        for (int i = 0; i < heroStash.propTypeList?.Count; i++)
        {
            if (GameData.propMap?.GetValueOrDefault(heroStash.propTypeList[i]) is not { } prop) continue;
            int uses = At(heroStash.propUsesList, i) ?? 0;
            if (At(heroStash.propPlaceList, i) is not { } place || !PropUIManager.AddPropAtIndex(prop, place, uses)) PropUIManager.AddProp(prop, uses);
        }
    }

    public static void InitSkill(HeroStashInfo heroStash)
    {
        for (int i = 0; i < heroStash.skillTypeList?.Count; i++)
        {
            if (HeroSkillTemplete.GetSkillByType(heroStash.skillTypeList[i]) is not { } skill) continue;
            SkillUI.LearnSkill(skill, isForce: true, At(heroStash.skillPlaceList, i) ?? -1);
        }
    }

    private static int? At(List<int>? list, int index) => index < list?.Count ? list[index] : null;
}
