using Gorvath.Engine;

namespace Gorvath;

/// <summary>A temple's blessing for some rounds. The temples of the floors bless for longer, and in another way.</summary>
public abstract class TempleSkillBase : SkillBase
{
    private const int ToastSeconds = 3;

    public TempleType type;

    private readonly RateLoan loan = new();
    private readonly string stat;

    /// <param name="stat">What the log calls the stat that it raises; nothing for what is given for good.</param>
    protected TempleSkillBase(TempleAttribute row, string stat = "") =>
        (type, attr, isTargetActive, this.stat) = (row.type, new TempleSkillAttribute(row), true, stat);

    /// <summary>What the hero has while it lasts.</summary>
    protected virtual BaseExtAttribute? Gift => null;

    /// <summary>Null for a type without a blessing.</summary>
    public static TempleSkillBase? GenerateTempleSkillByAttrbute(TempleAttribute row) => row.type switch
    {
        TempleType.eLife => new TempleSkillLife(row),
        TempleType.eMana => new TempleSkillMagic(row),
        TempleType.eRune => new TempleSkillRune(row),
        TempleType.eMoney => new TempleSkillMoney(row),
        TempleType.eResist => new TempleSkillResist(row),
        _ => null,
    };

    public override bool Init()
    {
        bool isRecast = IsAttached;
        if (!base.Init()) return false;
        isUsed = true; // the first round counts, too
        if (isRecast) return true;
        SetEffect();
        AuxiliaryBase.StatisticsAuxiliary();
        return true;
    }

    public override void EndWork() => DisableEffect();

    public virtual void SetEffect()
    {
        if (Gift is { } gift) loan.Give(target, gift);
    }

    public virtual void DisableEffect()
    {
        loan.TakeBack();
        if (stat != "") Log.Info($"{stat} restore to normal");
    }

    protected static void Tell(string text) => CommonTooltip.Instance?.ShowToast(text, ToastSeconds, false);
}
