/*
 * Remembers what last hurt the hero, so that the kind of death, the names and the ids can be asked
 * for afterwards. Each setter overwrites just the fields it knows and leaves the others as an
 * earlier blow set them, so a reader must look at the kind first and then only at what belongs to
 * that kind.
 */
namespace Gorvath;

// Whoever hurts the hero leaves his name here, in case that it was the end.
public static partial class GameData
{
    private const int ThroneId = 999;

    private static HeroDieType mHeroDieType;
    private static string mHeroDieSpriteName = "", mHeroDieName = "";
    private static ActorBuffState monsterExtraAffix;
    private static int monsterId, trapId;

    public static HeroDieType GetHeroDieType() => mHeroDieType;
    public static string GetHeroDieSpriteName() => mHeroDieSpriteName;
    public static string GetHeroDieName() => mHeroDieName;
    public static ActorBuffState GetMonsterExtraAffix() => monsterExtraAffix;
    public static int GetHeroDieByMonsterId() => monsterId;
    public static int GetHeroDieByTrapId() => trapId;

    public static void SetHeroDieByMonster(string spriteName, MonsterBase monster)
    {
        if (Hero.GetCurHero() is { state: ActorState.eDied }) return; // what still hits him has not killed him
        (mHeroDieType, mHeroDieSpriteName, mHeroDieName) = (HeroDieType.eMonsterAttack, spriteName, monster.actorName);
        // One state is kept: a monster that has both is recorded with eExplode, one that has
        // neither with eUnknow.
        monsterExtraAffix = monster.IsHasBuffState(ActorBuffState.eExplode) ? ActorBuffState.eExplode
            : monster.IsHasBuffState(ActorBuffState.eEliteHp2Atk) ? ActorBuffState.eEliteHp2Atk : ActorBuffState.eUnknow;
        // This boss is recorded as 999, whatever id its own row has.
        monsterId = monster.monsterType == MonsterType.eIronThroneBoss ? ThroneId : monster.id;
    }

    public static void SetHeroDieByTrap(string spriteName, int trap, HeroDieType dieType)
    {
        // Searches the rows by their id, not by the key of the map. Without a map or a matching
        // row the name is empty, and the record is made all the same.
        string name = trapBaseMap?.Values.FirstOrDefault(row => row.id == trap)?.name ?? "";
        (mHeroDieType, mHeroDieSpriteName, mHeroDieName, trapId) = (dieType, spriteName, name, trap);
    }

    public static void SetHeroDieByLuckyCoin(string spriteName) => (mHeroDieType, mHeroDieSpriteName, mHeroDieName) = (HeroDieType.eLuckyCoin, spriteName, "");

    public static void SetHeroDieByDropMode() => mHeroDieType = HeroDieType.eDropMode;

    public static void SetHeroDieByGod(string godName) => (mHeroDieType, mHeroDieName) = (HeroDieType.eGod, godName);

    public static void SetHeroDieByEvent(string eventName) => (mHeroDieType, mHeroDieName) = (HeroDieType.eEvent, eventName);

    public static void SetHeroDieBySelf() => mHeroDieType = HeroDieType.eSelf;
}
