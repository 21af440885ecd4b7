/*
 * Gathers the hero queries in one place and holds the loaded heroes in GameData.heroBaseList.
 * GetHeroBaseTable has to run before GetHeroById can find anything, since that lookup reads the
 * list and not the table. The active hero and the player's heroes are handled by classes of their
 * own.
 */
namespace Gorvath;

/// <summary>The heroes, and the one whom the player has chosen.</summary>
public static partial class HeroDatabase
{
    public static bool GetHeroBaseTable()
    {
        // Loaded once; a null query result is kept as an empty list, so it is not asked for again.
        GameData.heroBaseList ??= HeroAttrClone.GetAllHeros() ?? [];
        return true;
    }

    public static HeroAttrClone? GetHeroById(int id) => GameData.heroBaseList?.Find(row => row.id == id);

    public static int GetActiveHeroId(string userId) => UserActiveHeroAttribute.GetUserActiveHeroId(userId);

    public static bool SetActiveHero(string userId, int heroId) => UserActiveHeroAttribute.UpdateUserActiveHero(userId, heroId);

    public static bool AddUserHero(HeroAttrClone? hero) => hero != null && UserHeroAttribute.AddHero(GameData.talvoId, hero);

    /// <summary>None: every hero belongs to every player.</summary>
    public static List<HeroAttrClone>? GetAllUserHero(string userId) => null;

    public static bool UnlockHero(int id, bool unlock) => HeroAttrClone.UnlockHero(id, unlock);

    /// <summary>Only those who are there from the start.</summary>
    public static void ResetHeroLockState()
    {
        GetHeroBaseTable();
        foreach (var hero in GameData.heroBaseList!)
        {
            if (hero.hitRate <= 0) throw new DbException($"table hero_templete, id {hero.id}: the hit rate must be above 0");
            // An unlock_level of 1 unlocks and any other value locks, so heroes unlocked during
            // play are locked again.
            HeroAttrClone.UnlockHero(hero.id, hero.unlockLvl == 1);
        }
    }

    /// <summary>
    /// Tests the current run against the goal of a hero type: a normal nightmare run meets eWitch
    /// at floor 10 but not at 9, and types without a case give false.
    /// </summary>
    private static bool HasReached(HeroType type)
    {
        var (mode, difficulty, conquest, floor) = (GameData.gameMode, GameData.sceneMode, GameData.selectedConquer, GameData.GetCurrentLevel());
        return type switch
        {
            HeroType.eWitch => mode == GameMode.eNormal && difficulty == SceneMode.eNightmare && floor >= 10,
            HeroType.eVampire => mode == GameMode.eNormal && difficulty == SceneMode.eNightmare && floor >= 15,
            HeroType.eDruid => mode == GameMode.eInfinite && floor >= 10,
            HeroType.ePaladin => mode == GameMode.eNormal && difficulty == SceneMode.eHell && conquest == ConquerType.eAtkUpAndLifeRefDown && floor >= 15,
            HeroType.eCook => mode == GameMode.eNormal && difficulty == SceneMode.eHell && conquest == ConquerType.eBanMagicDrop && floor >= 15,
            _ => false,
        };
    }
}
