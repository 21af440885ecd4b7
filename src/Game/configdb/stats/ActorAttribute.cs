namespace Gorvath;

/// <summary>The stats of an actor, with the damage of one blow.</summary>
public sealed class ActorAttribute : BaseAttribute
{
    public const int MaxMana = 25;

    public int damage;
    public bool isCritical;

    public int GetFullHp() => Math.Min(Rates.Up(hp * (1 + extAttr.hpRate)), MaxStat);

    public int GetFullMp() => Math.Min(Rates.Up(magic * (1 + extAttr.mpRate)), MaxMana);
}
