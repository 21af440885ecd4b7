namespace Gorvath;

public static partial class GameData
{
    /// <summary>The language table: key to text. Rows hold keys; their loaders put the texts in their place.</summary>
    public static Dictionary<string, string>? localizationDBMap;

    // Null until loaded. The entries are shared: whoever changes one works on a deep copy.
    public static Dictionary<LocalizationType, string>? localizationMap;
    public static List<HeroAttrClone>? heroBaseList;
    public static Dictionary<int, EquipAttribute>? equipBaseMap;
    public static Dictionary<PropType, PropAttribute>? propMap;
    public static Dictionary<ActorBuffState, BuffInfoAttribute>? buffAttrInfos;
    public static Dictionary<ActorDebuffState, DebuffInfoAttribute>? debuffAttrInfos;
    public static Dictionary<GodType, GodAttribute>? godMap;
    public static Dictionary<ConquerType, ConquerAttribute>? conquerBaseMap;
    public static Dictionary<int, MonsterAffixAttribute>? monsterAffixMap;
    public static Dictionary<int, MonsterAttrClone>? monsterBaseMap;
    public static Dictionary<int, MonsterAttrClone>? eliteMonsterBaseMap;
    public static Dictionary<int, BossMonsterAttrClone>? bossMonsterBaseMap;
    public static Dictionary<TrapType, TrapAttribute>? trapBaseMap;
    public static Dictionary<AuxiliaryType, AuxiliaryAttribute>? auxiliaryBaseMap;
    public static Dictionary<TerrainType, TerrainAttribute>? terrainBaseMap;

    // The player's own.
    public static UserPropertyAttribute? userProperty;
    public static List<UserStarsAttribute>? starList;
    public static Dictionary<CarryOverType, UserCarryOverAttribute>? userCarryOverMap;
}
