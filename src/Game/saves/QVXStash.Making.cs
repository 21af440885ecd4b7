/*
 * Turns the run in play into a QVXStash. MakeStash first clears what belongs to the floor when the
 * player is forced out, then StashHero reads the hero and StashGame the floor, its stories and the
 * place where the run goes on. The order counts: each step changes the running game, and the next
 * one reads what it has left.
 */
namespace Gorvath;

public sealed partial class QVXStash
{
    /// <summary>Tasks of a floor: whoever continues begins the floor anew.</summary>
    public static readonly QuestEventCondType[] OfFloor =
    [
        QuestEventCondType.eKillAllMonsterTask, QuestEventCondType.eIsLevelCleared,
        QuestEventCondType.eSubTaskOfResetMan, QuestEventCondType.eSubTaskOfDemonRage, QuestEventCondType.eSubTaskOfHellKitchen,
        QuestEventCondType.eSubTaskOfMagicAddict, QuestEventCondType.eSubTaskOfEscapeFromCage,
    ];

    /// <summary>
    /// The run as it stands. It refers to what is in play, so it becomes text at once. Making it closes the floor's
    /// statistics and tasks in the running game too.
    /// </summary>
    public static QVXStash MakeStash(bool isForceQuit)
    {
        // Thrown before anything is touched, so a failed call leaves the run as it was.
        var hero = Hero.GetCurHero() ?? throw new InvalidOperationException("there is no hero to save");
        if (isForceQuit)
        {
            // These calls come before StashHero, so the saved hero already shows what they change.
            EventDispatcher.TakeBack();
            hero.ClearByLevel();
            GameData.ResetEventWorkListByLevel();
            GameData.CleanEventWorkListByLevel();
        }
        // Initializers run in the written order: the hero is read before StashGame clears the
        // floor's tasks.
        return new QVXStash { heroStash = StashHero(hero), gameStash = StashGame(isForceQuit) };
    }

    private static HeroStashInfo StashHero(Hero hero)
    {
        hero.SettleStats();
        hero.SetStatistics();
        DataStatistics.SubTotal();
        // propPlaceList and propUsesList both walk PropUIManager.Filled, so equal positions mean
        // the same slot; a slot without a skill counts 0 uses. buffDisplayList likewise follows
        // the order of HeroStashInfo.Icons.
        var stash = new HeroStashInfo
        {
            exp = hero.exp,
            level = hero.level,
            baseAttr = hero.baseAttr,
            finalAttr = hero.finalAttr,
            maxAttr = hero.maxAttr,
            enhanceAttr = hero.enhanceAttr,
            equipEnhanceAttr = hero.equipEnhanceAttr,
            magicBltStashInfo = MagicBltUI.GetStashInfo(),
            dmgAllBuff = hero.dmgAllBuff,
            dmgPhyBuff = hero.dmgPhyBuff,
            dmgMagBuff = hero.dmgMagBuff,
            buffDisplayList = [.. HeroStashInfo.Icons.Select(BuffManagerBase.GetInstance().GetBuffCount)],
            lentRates = RateLoan.SumOf(hero),
            callList = [.. HeroStashInfo.Calls.Where(hero.IsHasBuffState)],
            curGodType = GodAttribute.curGod?.type ?? GodType.eUnkonw,
            statisticsObj = DataStatistics.total,
            godStashList = GodAttribute.GetGodStashList(),
            propTypeList = PropUIManager.GetPropsTypeList(),
            propPlaceList = [.. PropUIManager.Filled.Select(static slot => slot.propIndex)],
            propUsesList = [.. PropUIManager.Filled.Select(static slot => slot.propSkill?.GetLeftUseCount() ?? 0)],
            skillTypeList = SkillUI.GetTypesList(),
            skillPlaceList = [.. SkillUI.Learned.Select(static slot => slot.skillIndex)],
            equipedEquipList = hero.equipList,
            backupEquipList = hero.backupEquipList,
            unequipedEquipList = hero.itemList,
            giftList = Gifts.Items,
            giftPropList = Gifts.Props,
        };
        stash.Exchange(hero, default);
        return stash;
    }

    private static GameStashInfo StashGame(bool isForceQuit)
    {
        bool isOnHisWay = GameData.nextLevel > 0 && !GameData.IsInitialLevel(); // what has taken him there is spent
        // on another floor they may ask again, unless he has left them
        var asking = OfFloor.Where(task => !isOnHisWay && GameData.condsMap.GetValueOrDefault(task))
            .Select(EventManager.Wishes.GetValueOrDefault).OfType<EventAttribute>();
        // The query above is lazy and runs only here. It must be read out before the loop below
        // sets the same conditions to false, or no asking event would be found. Distinct keeps an
        // event that is in both sources from being listed twice.
        List<int> stories = [.. EventManager.Left.Concat(asking).Select(static one => one.id).Distinct()];
        bool isArriving = isOnHisWay || GameData.isNewGame && !GorvathScene.hasBegun; // one that he has come back to has begun before
        // Needs the kill task's condition as it was in play, so it too stands before the loop that
        // clears it.
        if (isForceQuit && !isArriving && GameData.condsMap.GetValueOrDefault(QuestEventCondType.eKillAllMonsterTask))
            GameData.SetCondState(QuestEventCondType.eHasCurse, false); // what she has asked for is forgotten
        foreach (var task in OfFloor) GameData.SetCondState(task, false);
        // With nextLevel 5 on floor 4, curLvl is 5, isArriving true and the theme 0; with
        // nextLevel 0 it is floor 4 with its own theme, or 0 if it has none.
        var stash = new GameStashInfo
        {
            conquerType = GameData.selectedConquer,
            sceneMode = GameData.sceneMode,
            curLvl = isOnHisWay ? GameData.nextLevel : GameData.GetCurrentLevel(),
            isArriving = isArriving,
            curSpecialSceneType = isOnHisWay ? 0 : SpecialSceneManager.FloorTheme?.type ?? 0,
            eventIdList = stories,
        };
        stash.Exchange(default);
        return stash;
    }
}
