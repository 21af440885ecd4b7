/*
 * Fills the current hero for the battle page and, apart from that, frees new heroes during a run.
 * GetActiveHero works in a fixed order: the id picks the row, the row fills the hero, and only
 * then come backpack slots, stored items and skills. UnlockCheck walks GameData.heroBaseList and
 * does nothing while that is null.
 */
namespace Gorvath;

// The hero on the battle page.
public static partial class HeroDatabase
{
    private const int TutorialHero = (int)HeroType.eSoldier;
    private const float SecondsToTell = 4;

    /// <summary>Fills the hero on the battle page; false when he has no skill to start with.</summary>
    public static bool GetActiveHero(string userId)
    {
        if (Hero.GetCurHero() is not { } hero) return false;
        bool isComplete = false;
        DbManagerEx.InBatch(() =>
        {
            hero.id = GameData.curSceneType == SceneType.eTutorial ? TutorialHero : GetActiveHeroId(userId);
            HeroAttrClone.GetHeroById(hero.id).SetToHero(hero);
            // Adds empty slots, so itemList holds nulls that readers have to skip.
            hero.itemList.AddRange(new EquipAttribute?[GameMacro.backpackSlotNum]);
            InitHeroEquips(hero);
            isComplete = InitHeroSkills(hero);
        });
        return isComplete;
    }

    /// <summary>Who has come far enough in the present run frees another hero.</summary>
    public static void UnlockCheck()
    {
        foreach (var hero in GameData.heroBaseList ?? [])
        {
            if (hero.isUnlock || !HasReached(hero.heroType)) continue;
            HeroAttrClone.UnlockHero(hero.id, true);
            // Marks the list in memory too, so the next check passes him over and doesn't tell the
            // news twice.
            hero.isUnlock = true;
            CommonTooltip.Instance?.ShowNews(string.Format(Localization.Get("at_hero_unlocked"), hero.actorName), SecondsToTell, isLasting: true);
            SteamWork.SmallSaveCloudData();
        }
    }

    private static void InitHeroEquips(Hero hero)
    {
        foreach (var stored in UserHeroEquipAttribute.GetEquipListByHeroId(hero.userHeroId))
        {
            // A foreach variable can't be passed by ref, and the two calls below need one.
            var item = stored;
            item.owner = hero;
            EquipDatabase.InitEquipPrefix(ref item);
            EquipDatabase.InitEquipSuffix(ref item);
            // With the backup set in use, a worn backup item goes to equipList and one of the main
            // set to backupEquipList.
            if (!item.isEquiped) hero.PickUpEquip(item);
            else (item.isBackup == hero.isUsingBackupEquip ? hero.equipList : hero.backupEquipList)[(int)item.curEquipedSlot] = item;
        }
    }

    private static bool InitHeroSkills(Hero hero)
    {
        hero.passiveSkill = HeroPassiveSkillAttribute.GetByHeroId(hero.id);
        var skills = HeroSkillBindTemplete.GetDefaultSkillList(hero.id);
        hero.skillList.AddRange(skills);
        return skills.Count > 0;
    }
}
