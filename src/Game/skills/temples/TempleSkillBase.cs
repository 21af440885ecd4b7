namespace Gorvath;

/// <summary>A temple's blessing for some rounds. The temples of the floors bless for longer, and in another way.</summary>
public abstract class TempleSkillBase : SkillBase
{
    private const int ToastSeconds = 3;

    public TempleType type;

    private readonly RateLoan loan = new();

    protected TempleSkillBase(TempleAttribute row) => (type, attr, isTargetActive) = (row.type, new TempleSkillAttribute(row), true);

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

    public virtual void DisableEffect() => loan.TakeBack();

    protected static void Tell(string text) => CommonTooltip.Instance?.ShowToast(text, ToastSeconds, false);
}
