/*
 * Describes a talent and fills its text with the number for a given level.
 */
namespace Gorvath;

/// <summary>A talent. Nothing gives one yet.</summary>
public sealed class GeniusAttribute : Clonable
{
    public int id;
    public int userGeniusId;
    public string geniusName = "genius";
    public string geniusNameEn = "genius";
    public int level;

    /// <summary>"{0}" stands for the chance or, when it always works, for the value.</summary>
    public string detail = "genius";
    public string detailEn = "genius";
    public GeniusType type;
    public GeniusSubType subType;
    public GeniusSubType preSubType;
    public GeniusAffixType affixType;
    public List<UserStarsAttribute> requireStarList = [];
    public List<int> requireStarNumList = [];
    public float affixVal;
    public float triggerRate;
    public bool isLearned;

    /// <summary>
    /// Not symmetrical: the setter stores the pattern, the getter returns it filled in for the
    /// current level.
    /// </summary>
    public string Detail
    {
        get => DetailForLevel(level);
        set => detail = value;
    }

    /// <summary>
    /// Returned as stored, with no number filled in.
    /// </summary>
    public string DetailEn
    {
        get => detailEn;
        set => detailEn = value;
    }

    public string DetailForLevel(int lvl)
    {
        // A rate of 0.25 at level 3 shows 75%; a rate of 1 with affixVal 4 shows 12. The size for
        // one level picks the format, so 0.25 at level 5 still reads 125%.
        float each = triggerRate < 1 ? triggerRate : affixVal;
        return string.Format(detail, string.Format(each < 1 ? "{0:0%}" : "{0}", lvl * each));
    }

    /// <summary>
    /// Both ends are equal, which fixes the value; the level is not applied.
    /// </summary>
    public AffixBaseAttribute GetAffixAttr() => new() { minVal = affixVal, maxVal = affixVal, triggerRate = triggerRate };
}
