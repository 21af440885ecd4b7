using Gorvath.Engine;

namespace Gorvath;

// How his run ends or is put aside.
public sealed partial class Hero
{
    public override void OnActorDied()
    {
        base.OnActorDied();
        EventDispatcher.ClearEventList();
        finalAttr.hp = 0;
        if (!GameData.isBossBattle) MaskControl.instance?.OpenAllMask();
        foreach (var cover in GameData.maskList.ToArray())
        {
            if (cover.Exists() && cover.Owner.IsActive) cover.OnlyOpenGrid();
        }
        ResetStash();
        CommonTooltip.Instance?.ShowGameOver(true, false);
        StockedShopPanel.RenewTown();
    }

    /// <summary>Leaves the dead run, for a new one in the shop level.</summary>
    public void DoHeroDied(OnChangeSceneBefore? before) => Loading.ResetScene(false, () =>
    {
        before?.Invoke();
        DataStatistics.data.levelInfo.Add(new LevelInfo { levelIndex = GameData.GetCurrentLevel(), heroLevel = level });
        BeginAnew();
    });

    /// <summary>What a later hero finds: two things that he wore, and half of his strength.</summary>
    public void SaveDieGift()
    {
        List<EquipSlot> slots = [EquipSlot.eMainHand, EquipSlot.eHead, EquipSlot.eWaist, EquipSlot.eHelpHand, EquipSlot.eFeet, EquipSlot.eHand, EquipSlot.eChest];
        var items = new EquipAttribute?[2];
        for (int i = 0; i < items.Length; i++)
        {
            var slot = Chance.Rules.Pick(slots);
            slots.Remove(slot);
            if (GetEquipBySlot(slot) is not { } item) continue;
            item.GetOff(false, false);
            item.isBackup = item.isPutOn = false;
            if (item.weaponByHand == WeaponByHand.eTwoHanded) slots.RemoveAll(static one => one is EquipSlot.eMainHand or EquipSlot.eHelpHand);
            items[i] = item;
        }
        var gift = new HeroGiftInfo { type = heroType, hp = MaxHp / 2, mp = MaxMp / 2, equip1 = items[0], equip2 = items[1] };
        Preferences.SetInt("diedLevel", GameData.GetCurrentLevel());
        Preferences.SetString("HeroGift", CommonUtils.EncryptData(gift.ChangeToString()));
    }

    /// <summary>Saves the run, to go on with it later.</summary>
    public static void Stash(bool isForceQuit)
    {
        Preferences.SetInt("GamePause", 1);
        GameData.SetInitialGodType(GodAttribute.curGod?.type ?? GodType.eUnkonw);
        Preferences.SetString("QVXStash", CommonUtils.EncryptData(QVXStash.MakeStash(isForceQuit).ChangeToString()));
        SteamWork.SaveSoon(); // the next start takes the run from the profile
    }

    public static void ResetStash()
    {
        Preferences.SetString("QVXStash", "");
        GameData.SetInitialGodType(GodType.eUnkonw);
        SteamWork.SaveSoon(); // or a dead hero comes back to life
    }

    /// <summary>Level 1 again.</summary>
    public void ResetHeroData()
    {
        DataFactory.Reset();
        ClearByLevel();
        (level, exp, attrPoints, geniusPoints) = (1, 0, 0, 0);
        if (GameData.heroBaseList?.Find(row => row.id == id)?.baseAttr is { } first)
            (baseAttr.hp, baseAttr.strength, baseAttr.dex, baseAttr.intelligence, baseAttr.stamina) = (first.hp, first.strength, first.dex, first.intelligence, first.stamina);
        UserPlayInfoAttribute.UpdateCurrentLvl(GameData.talvoId, 0);
        DataStatistics.Reset();
        GameData.RemoveAutoWork(this);
    }

    public override void RemoveAllAffix()
    {
        base.RemoveAllAffix();
        RemoveLearnedGodBuff();
        RemoveGodBuff();
        RemoveGodDebuff();
        ClearAffixList(GameData.eventList);
        ClearSkillBase(autoworkList);
        autoworkList.Clear();
    }

    /// <summary>A new run from the shop level.</summary>
    /// <param name="isInShop">He is there now: what he has chosen for the run stays.</param>
    public static void Restart(bool isInShop, OnChangeSceneBefore? before) => Loading.ResetScene(isInShop, () =>
    {
        before?.Invoke();
        GetCurHero()?.BeginAnew();
    });

    /// <summary>To the town.</summary>
    public static void ForceQuit(bool gotoMain, bool isSaveGame)
    {
        if (gotoMain) Loading.GotoMainScene(() => LeaveRun(isSaveGame));
    }

    /// <summary>Behind the doors to the town.</summary>
    public static void LeaveRun(bool isSaveGame)
    {
        if (isSaveGame) GameData.StashData(true);
        else ResetStash();
        SteamWork.SaveCloudData();
        GetCurHero()?.ResetHeroData();
        GetCurHero()?.RemoveAllAffix();
        BackpackInit.CloseIfOpen();
        Loading.QuitAll();
    }

    /// <summary>A fresh row for the chosen hero.</summary>
    public static void InitHero() => DbManagerEx.InBatch(static () =>
        HeroDatabase.AddUserHero(HeroAttrClone.GetHeroById(UserActiveHeroAttribute.GetUserActiveHeroId(GameData.talvoId))));

    private void BeginAnew()
    {
        GameOverUI.Settle(); // he may have won, and not waited for the page
        ResetHeroData();
        ResetStash();
        RemoveAllAffix();
        SteamWork.SaveCloudData();
        InitHero();
    }
}
