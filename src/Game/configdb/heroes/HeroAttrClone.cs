/*
 * Loads heroes and turns raw rows into usable ones. GetAllHeros and GetHeroById fetch rows and
 * pass them through InitHero, which adds the lasting bonuses, sets the base attributes and
 * translates the texts. UnlockHero takes a raw row instead and writes its unlock state back
 * through Change2Unlock. InitHero changes the row it is given, so a second pass over the same
 * object would add the bonuses and the starting equipment again.
 */
namespace Gorvath;

/// <summary>A hero. A row is prepared once: its bonuses are added and its keys become texts.</summary>
[DBTableAttr("hero_templete")]
public sealed partial class HeroAttrClone : BaseAttrClone<HeroAttrClone>
{
    [DBFieldAttr("hp")] public int hp;
    [DBFieldAttr("damage")] public int damage;
    [DBFieldAttr("magic")] public int magic;
    [DBFieldAttr("dex")] public int dex;
    [DBFieldAttr("strength")] public int strength;
    [DBFieldAttr("stamina")] public int stamina;
    [DBFieldAttr("intelligence")] public int intelligence;
    [DBFieldAttr("mf")] public int mf;
    [DBFieldAttr("atk_rate")] public float atkRate;
    [DBFieldAttr("type")] public HeroType heroType;
    [DBFieldAttr("package_slot_nums")] public int packageSlotNums;
    [DBFieldAttr("storage_slot_nums")] public int storageSlotNums;

    /// <summary>1 marks a hero that is there from the start.</summary>
    [DBFieldAttr("unlock_level")] public int unlockLvl;
    [DBFieldAttr("is_unlock")] public bool isUnlock;
    [DBFieldAttr("buy_to_unlock")] public bool buyToUnlock;
    [DBFieldAttr("buy_price")] public int unlockPrice;

    /// <summary>Hit points for a point of stamina.</summary>
    [DBFieldAttr("stamina_2_hp")] public int stamina2Hp;
    [DBFieldAttr("class")] public string actorClass = "";
    [DBFieldAttr("select_avatar")] public string selectAvatarName = "";
    [DBFieldAttr("display_order")] public int displayOrder;
    [DBFieldAttr("base_equip_1")] public int baseEquip1;
    [DBFieldAttr("base_equip_2")] public int baseEquip2;
    [DBFieldAttr("base_equip_3")] public int baseEquip3;
    [DBFieldAttr("helphand_hit_rate")] public float helpHandHitRate;
    [DBFieldAttr("critical_factor")] public float criticalFactor;
    [DBFieldAttr("upgrade_hp_factor")] public int upgradeHpFactor;
    [DBFieldAttr("unlock_detail")] public string unlockDetail = "";

    public List<int> baseEquipList = [];
    public int userHeroId;

    public static HeroAttrClone InitHero(HeroAttrClone hero)
    {
        // Added before InitSelf, so that SetToBaseAttr already works with the raised values;
        // skipped while carryover is banned or when the hero type has no bonus row.
        if (!GameData.isBanCarryover) HeroAttrClonePlus.GetPlusByHeroType(hero.heroType)?.PlusHeroAttr(ref hero);
        hero.InitSelf();
        hero.actorName = Translate(hero.actorName);
        hero.actorDetail = Translate(hero.actorDetail);
        hero.actorClass = Translate(hero.actorClass);
        hero.unlockDetail = TranslateIfAny(hero.unlockDetail);
        // Slots with an id of 0 or less are empty: 12, 0 and 7 add 12 and 7 to the list.
        hero.baseEquipList.AddRange(new[] { hero.baseEquip1, hero.baseEquip2, hero.baseEquip3 }.Where(static id => id > 0));
        return hero;
    }

    public static List<HeroAttrClone>? GetAllHeros()
    {
        var heroes = ExecuteQuery($"SELECT * FROM {GetTableName()} ORDER BY display_order");
        heroes?.ForEach(static hero => InitHero(hero));
        return heroes;
    }

    public static HeroAttrClone GetHeroById(int id) =>
        InitHero(GetDataById(id) ?? throw new DbException($"table {GetTableName()}: there is no hero {id}"));

    /// <summary>
    /// An unknown id gives false here, while GetHeroById throws for it.
    /// </summary>
    public static bool UnlockHero(int heroId, bool isUnlock)
    {
        if (GetDataById(heroId) is not { } hero) return false;
        hero.Change2Unlock(isUnlock);
        return true;
    }

    public void InitSelf() => SetToBaseAttr();

    public void Change2Unlock(bool state)
    {
        isUnlock = state;
        // Only this one field goes into the update, so the raised stats and translated texts of a
        // prepared hero stay out of the table.
        UpdateDataToDb([GetCoupleItem(this, nameof(isUnlock))!]);
    }
}
