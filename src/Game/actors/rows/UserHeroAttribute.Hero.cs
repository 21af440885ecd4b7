namespace Gorvath;

public sealed partial class UserHeroAttribute
{
    /// <summary>Writes a hero of the run into his row; false when he has none. The run keeps him in its save and doesn't ask for it.</summary>
    public static bool UpdateHero(Hero hero, string userId) => new UserHeroAttribute
    {
        id = hero.userHeroId,
        userId = userId,
        baseHeroId = hero.id,
        level = hero.level,
        exp = hero.exp,
        hp = hero.maxAttr.hp,
        magic = hero.maxAttr.magic,
        strength = hero.maxAttr.strength,
        dex = hero.maxAttr.dex,
        intelligence = hero.maxAttr.intelligence,
        stamina = hero.maxAttr.stamina,
        mf = hero.maxAttr.extAttr.mf,
        storageSlotNums = hero.storageSlotNums,
    }.UpdateDataToDb();
}
