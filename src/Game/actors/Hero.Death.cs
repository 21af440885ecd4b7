using Gorvath.Engine;

namespace Gorvath;

// How his run ends or is put aside.
public sealed partial class Hero
{
    private const float SecondsToFall = 0.7f;

    /// <summary>What comes after a blow has done its work by then.</summary>
    private const float LastBreath = 0.25f;

    private float secondsDown;

    /// <summary>His death can't wait for the next frame: he leaves, or is saved. Neither saves him from a coin that has fallen.</summary>
    public static void SettleDeath()
    {
        LightPunishFx.Settle();
        GetCurHero()?.CheckDied();
    }

    /// <summary>Whoever can keep him from death is asked once; the last one is his god.</summary>
    public override void CheckDied()
    {
        CheckState();
        if (state == ActorState.eDied && !HasFallen)
        {
            LightPunishFx.isDue = false; // one death is enough
            if (GameOverUI.IsWon || GameData.nextLevel > 0) GetUp(1);
            else if (ArenaScene.IsInsured) ArenaScene.ReviveOfDeposit(this); // the altar waits for a real death
            else AltarAuxiliary.Relive();
        }
        base.CheckDied();
    }

    public override void OnActorDied()
    {
        base.OnActorDied();
        GameData.GetLayerByName(BoardLayer.Things)?.Parent?.Get<Newcomer>()?.Begin(); // what comes to light now is not for him
        EventDispatcher.ClearEventList();
        finalAttr.hp = 0;
        if (!GameData.isBossBattle) MaskControl.instance?.OpenAllMask();
        foreach (var cover in GameData.maskList.ToArray())
        {
            if (cover.Exists() && cover.Owner.IsActive) cover.OnlyOpenGrid();
        }
        if (GameData.curSceneType != SceneType.eTutorial) // there he only learns, and another run may be waiting
        {
            ResetStash();
            StockedShopPanel.RenewTown();
        }
        GameOverUI.Fall();
        HelpBehavior.GetInstance()?.Run(EndRun());
    }

    /// <summary>In the last hall his own blow still works when he is down: who falls together with the boss has won.</summary>
    private bool IsAtLastBreath()
    {
        CheckState();
        secondsDown = state == ActorState.eDied ? secondsDown + Clock.Delta : 0;
        return GameData.isBossBattle && !GameOverUI.IsWon && secondsDown is > 0 and < LastBreath;
    }

    /// <summary>His death is seen before it is told.</summary>
    private IEnumerator<Wait> EndRun()
    {
        yield return Wait.Frame; // whoever falls with him still counts
        GameOverUI.Settle();
        yield return Wait.Seconds(SecondsToFall);
        yield return Wait.Until(static () => CommonTooltip.Instance is not { loading.isShowingLoading: true }); // the doors sweep every page away
        if (state == ActorState.eDied) CommonTooltip.Instance?.ShowGameOver(true, isGameOver: false);
    }

    /// <summary>What a later hero finds: two things that he wore, and half of his strength.</summary>
    public void SaveDieGift()
    {
        List<EquipSlot> slots =
        [
            EquipSlot.eMainHand, EquipSlot.eHead, EquipSlot.eWaist, EquipSlot.eHelpHand, EquipSlot.eFeet, EquipSlot.eHand, EquipSlot.eChest,
        ];
        var items = new EquipAttribute?[2];
        for (int i = 0; i < items.Length; i++)
        {
            var slot = Chance.Rules.Pick(slots);
            slots.Remove(slot);
            if (GetEquipBySlot(slot) is not { } item) continue;
            item.GetOff(isRefresh: false, isForce: false);
            item.isBackup = item.isPutOn = false;
            if (item.weaponByHand == WeaponByHand.eTwoHanded) slots.RemoveAll(static one => one is EquipSlot.eMainHand or EquipSlot.eHelpHand);
            items[i] = item;
        }
        var gift = new HeroGiftInfo { type = heroType, hp = MaxHp / 2, mp = MaxMp / 2, equip1 = items[0], equip2 = items[1] };
        TombStone.isPlaced = false; // a stone on this floor was an earlier hero's
        Preferences.SetInt("diedLevel", GameData.GetCurrentLevel());
        Preferences.SetString("HeroGift", CommonUtils.EncryptData(gift.ChangeToString()));
    }

    /// <summary>Level 1 again.</summary>
    public void ResetHeroData()
    {
        DataFactory.Reset();
        ClearByLevel();
        (level, exp, attrPoints, geniusPoints) = (1, 0, 0, 0);
        if (GameData.heroBaseList?.Find(row => row.id == id)?.baseAttr is { } first)
        {
            (baseAttr.hp, baseAttr.strength, baseAttr.dex) = (first.hp, first.strength, first.dex);
            (baseAttr.intelligence, baseAttr.stamina) = (first.intelligence, first.stamina);
        }
        UserPlayInfoAttribute.UpdateCurrentLvl(GameData.talvoId, 0);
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

    /// <summary>A fresh row for the chosen hero.</summary>
    public static void InitHero() => DbManagerEx.InBatch(static () =>
        HeroDatabase.AddUserHero(HeroAttrClone.GetHeroById(UserActiveHeroAttribute.GetUserActiveHeroId(GameData.talvoId))));
}
