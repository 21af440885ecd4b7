namespace Gorvath;

// A monster that stands becomes another one, or gets company. Nobody asks for it yet.
public static partial class MonsterFactory
{
    /// <summary>An elite of its kind.</summary>
    public static void UpgradeMonster(Monster monster) => monster.Become(InitEliteMonster(Again(monster)));

    /// <summary>An ordinary one again.</summary>
    public static void DowngradeMonster(Monster monster) => monster.Become(Again(monster));

    /// <summary>False when the board has no such kind.</summary>
    public static bool Remote2Close(Monster monster) => Change(monster, closeMonsterList);

    public static bool Close2Remote(Monster monster) => Change(monster, remoteMonsterList);

    /// <summary>One more below a cover.</summary>
    public static bool AddCloseMonster()
    {
        if (closeMonsterList.Count == 0) return false;
        GenerateMonsterInst([GenerateCloseMonster(true)], true);
        return true;
    }

    /// <summary>Who was called during the fight may be of no kind of the board.</summary>
    private static MonsterAttrClone Again(Monster monster) =>
        Draw([GameData.curLvlMonsterBaseMap.GetValueOrDefault(monster.id) ?? MonsterAttrClone.GetMonsterById(monster.id, true)]);

    private static bool Change(Monster monster, List<MonsterAttrClone> kinds)
    {
        if (kinds.Count == 0) return false;
        monster.Become(Draw(kinds));
        GameData.remoteMonsterList.Remove(monster);
        if (monster.rangeMode == AttackRange.eRemote && !monster.isInit) GameData.remoteMonsterList.Add(monster);
        return true;
    }
}
