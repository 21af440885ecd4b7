/*
 * Builds heroes from their stored rows. ToHero fetches the base hero for base_hero_id, and
 * SetToHeroAttr lays the row's fields over it; both lookups end in that path.
 */
namespace Gorvath;

/// <summary>A hero of the player with stats of its own.</summary>
[DBTableAttr("user_hero")]
public sealed partial class UserHeroAttribute : DbObjectBase<UserHeroAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("user_id")] public string userId = "";
    [DBFieldAttr("base_hero_id")] public int baseHeroId;
    [DBFieldAttr("level")] public int level;
    [DBFieldAttr("exp")] public int exp;
    [DBFieldAttr("hp")] public int hp;
    [DBFieldAttr("magic")] public int magic;
    [DBFieldAttr("dex")] public int dex;
    [DBFieldAttr("strength")] public int strength;
    [DBFieldAttr("stamina")] public int stamina;
    [DBFieldAttr("intelligence")] public int intelligence;
    [DBFieldAttr("mf")] public int mf;
    [DBFieldAttr("package_slot_nums")] public int packageSlotNums;
    [DBFieldAttr("storage_slot_nums")] public int storageSlotNums;
    [DBFieldAttr("using_backup_weapon")] public bool isUsingBackupWeapon;

    /// <summary>
    /// Gives an empty list, not null, for a user without heroes.
    /// </summary>
    public static List<HeroAttrClone> GetUserHeroListByUserId(string userId) => [.. (GetWhere("user_id", userId) ?? []).Select(static row => row.ToHero())];

    /// <summary>
    /// Takes the first row that matches both user and base hero, or gives null.
    /// </summary>
    public static HeroAttrClone? GetSelectHero(string userId, int activeHeroId) =>
        GetDataFromDb([new TripleItem("user_id", "=", userId), new TripleItem("base_hero_id", "=", $"{activeHeroId}")])?[0].ToHero();

    /// <summary>The heroes of a run live in its save; the table stays as it was shipped.</summary>
    public static bool AddHero(string userId, HeroAttrClone hero) => true;

    public void SetToHeroAttr(HeroAttrClone hero)
    {
        // The row and the hero both have an id, with different meanings, so the hero's is kept
        // aside during the copy and put back after it. Row 7 laid over a hero with id 2 leaves id
        // 2 and userHeroId 7.
        int template = hero.id;
        CommonUtils.CopyFields(hero, this);
        hero.userHeroId = id;
        hero.id = template;
    }

    /// <summary>
    /// SetToHeroAttr writes straight into the object from GetHeroById, so that object must be one
    /// that may be changed.
    /// </summary>
    private HeroAttrClone ToHero()
    {
        var hero = HeroAttrClone.GetHeroById(baseHeroId);
        SetToHeroAttr(hero);
        return hero;
    }
}
