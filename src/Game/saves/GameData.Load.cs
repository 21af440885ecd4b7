namespace Gorvath;

// Reading the tables, in their fixed order.
public static partial class GameData
{
    /// <summary>What the town needs.</summary>
    public static void DBLoadWorkFirst(bool isLoadAll)
    {
        DataFactory.GetLocalizationTable();
        HeroDatabase.GetHeroBaseTable();
        EquipDatabase.GetEquipBaseTable();
        DataFactory.GetPropsTable();
        CarryOverFactory.InitCarryOver();
        buffAttrInfos ??= BuffInfoAttribute.GetInfoList();
        debuffAttrInfos ??= DebuffInfoAttribute.GetInfoList();
        if (isLoadAll) DBLoadWorkAll();
    }

    /// <summary>What a run changes: read anew each time.</summary>
    public static void DBLoadWorkAll()
    {
        userProperty?.UpdateDataToDb(); // the purse is spent in memory
        godMap = GodAttribute.GetGodMap();
        userProperty = UserPropertyAttribute.GetUserProperty(talvoId);
        starList = UserStarsAttribute.GetByUserId(talvoId);
        conquerBaseMap = ConquerAttribute.GetConquerMap();
    }

    /// <summary>What the dungeon needs.</summary>
    public static void DBLoadWorkLast(bool isLoadAll)
    {
        MonsterDatabase.GetMonsterAffixMap();
        MonsterDatabase.GetMonsterBaseMap();
        trapBaseMap ??= TrapAttribute.GetTrapMap();
        auxiliaryBaseMap ??= AuxiliaryAttribute.GetAuxiliaryMap();
        terrainBaseMap ??= TerrainAttribute.GetTerrainMap();
        if (isLoadAll) DBLoadWorkAll();
    }

    /// <summary>Once a run, before its first board.</summary>
    public static void InitWork()
    {
        if (isNewGame)
        {
            eventManagerList = EventAttribute.GetEventsList() ?? [];
            InitCondMap();
        }
        else GameSaveManager.GetInstance().GameDataInit();
        DBLoadWorkLast(true);
    }
}
