/*
 * Keeps lasting stat bonuses, looked up by hero type, and adds them to a hero through
 * PlusHeroAttr, which InitHero calls before it sets the base attributes. ResetHeroPlus sets the
 * bonuses back to 0 row by row.
 */
namespace Gorvath;

/// <summary>What the player has earned for a hero for good.</summary>
[DBTableAttr("hero_templete_plus")]
public sealed class HeroAttrClonePlus : DbObjectBase<HeroAttrClonePlus>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("hero_type")] public HeroType heroType;
    [DBFieldAttr("hp")] public int hp;
    [DBFieldAttr("magic")] public int magic;
    [DBFieldAttr("strength")] public int strength;
    [DBFieldAttr("dex")] public int dex;
    [DBFieldAttr("intelligence")] public int intelligence;
    [DBFieldAttr("stamina")] public int stamina;

    public static HeroAttrClonePlus? GetPlusByHeroType(HeroType type) => GetWhere("hero_type", type)?[0];

    public static void ResetHeroPlus()
    {
        // The rows stay in the table with zeros, so later lookups still find them; a null result
        // leaves nothing to do.
        foreach (var row in GetAllDataFromDb() ?? [])
        {
            row.hp = row.magic = row.strength = row.dex = row.intelligence = row.stamina = 0;
            row.UpdateDataByType();
        }
    }

    /// <summary>Negative bonuses count as none.</summary>
    public void PlusHeroAttr(ref HeroAttrClone hero)
    {
        hero.hp += Math.Max(hp, 0);
        hero.magic += Math.Max(magic, 0);
        hero.strength += Math.Max(strength, 0);
        hero.dex += Math.Max(dex, 0);
        hero.intelligence += Math.Max(intelligence, 0);
        hero.stamina += Math.Max(stamina, 0);
    }

    /// <summary>
    /// The row to write is chosen by heroType, not by id.
    /// </summary>
    public bool UpdateDataByType() => UpdateDataToDb(null, [GetCoupleItem(this, nameof(heroType))!]);
}
