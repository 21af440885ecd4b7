using Gorvath.Engine;

namespace Gorvath;

/// <summary>Which props lie on a floor: a few, and none twice.</summary>
public static partial class PropPool
{
    private static readonly List<PropType> curTypeList = [];

    /// <summary>Props on this floor.</summary>
    public static int propNum;

    /// <summary>A new floor begins.</summary>
    public static void Reset()
    {
        propNum = 0;
        curTypeList.Clear();
    }

    /// <summary>One try; each free cell of the floor gives one.</summary>
    public static bool CheckProp(bool isForce)
    {
        if (Hero.GetCurHero() is null || propNum >= (GameData.sceneAttr?.propMax ?? 0)) return false;
        var type = GetElement(isForce);
        if (type == PropType.eUnknow) return false;
        DropProp(type, "prop");
        propNum++;
        return true;
    }

    /// <summary>A draw by weight. It comes to nothing when it falls on a kind that lies on the floor already, or may not drop at present.</summary>
    public static PropType GetElement(bool isForce)
    {
        if (!isForce && !CommonUtils.CheckRate(GameMacro.propDropRate)) return PropType.eUnknow;
        int drawn = Chance.Rules.Range(0, dropPoolBase + 1), sum = 0;
        foreach (var row in Pool())
        {
            if (sum < drawn && drawn <= sum + row.dropBase && !curTypeList.Contains(row.type))
            {
                curTypeList.Add(row.type);
                return row.type;
            }
            sum += row.dropBase;
        }
        return PropType.eUnknow;
    }

    /// <summary>What comes out when props are melted together; nothing when that fails.</summary>
    public static PropType FuranceProp(float dropRate)
    {
        if (!CommonUtils.CheckRate(dropRate) || Pool() is not { Count: > 0 } rows)
        {
            DataStatistics.data.mixFailCounts++;
            return PropType.eUnknow;
        }
        DataStatistics.data.mixSucccessCounts++;
        return Chance.Rules.Pick(rows).type;
    }

    /// <summary>Those that may lie on a floor, and are never drawn for one.</summary>
    public static List<PropAttribute> GetLockProps() => Rows(static row => row is { canDrop: true, isInDropPool: false });

    public static PropAttribute? GetOneDropProp() => Rows(static row => row.canDrop) is { Count: > 0 } rows ? Chance.Rules.Pick(rows) : null;

    private static List<PropAttribute> Pool() => Rows(static row => row is { canDrop: true, isInDropPool: true });

    private static List<PropAttribute> Rows(Func<PropAttribute, bool> isMeant) => [.. GameData.propMap?.Values.Where(isMeant) ?? []];
}
