/*
 * Adds, subtracts and multiplies blocks of stats field by field, in place, and hands the second
 * half of each block to BaseExtAttribute with the same flags. Limits apply only when the caller
 * asks for them, and only to the six base stats, after the arithmetic. GenerateFinal is the step
 * that turns the collected rates into stats, so it belongs after the sums.
 */
namespace Gorvath;

/// <summary>A block of stats: what an actor has, or what an item, a buff or a floor adds to one.</summary>
public class BaseAttribute : Clonable
{
    /// <summary>
    /// Also the cap for ActorAttribute.GetFullHp; mana has its own, lower cap there.
    /// </summary>
    public const int MaxStat = 999;

    /// <summary>Only carried along: sums leave it alone.</summary>
    public int price;
    public int hp;
    public int dex;
    public int intelligence;
    public int strength;
    public int magic;
    public int stamina;
    public int minATK;
    public int maxATK;
    public int minDEF;
    public int maxDEF;

    /// <summary>The rates and the rest; never missing.</summary>
    public BaseExtAttribute extAttr = new();

    /// <summary>
    /// A null block changes nothing and skips the limits too. A capped sum can't be taken back: 990
    /// hp plus 20 becomes 999 with isCheckMax, and subtracting the 20 again leaves 979.
    /// </summary>
    public virtual void AddVal(BaseAttribute? attr, bool isCheckMin = false, bool isCheckMax = false)
    {
        if (attr is null) return;
        hp += attr.hp;
        strength += attr.strength;
        magic += attr.magic;
        dex += attr.dex;
        stamina += attr.stamina;
        intelligence += attr.intelligence;
        minATK += attr.minATK;
        maxATK += attr.maxATK;
        minDEF += attr.minDEF;
        maxDEF += attr.maxDEF;
        Check(isCheckMin, isCheckMax);
        extAttr.AddVal(attr.extAttr, isCheckMin, isCheckMax);
    }

    /// <summary>
    /// Without isCheckMin a stat may go below zero: 5 hp minus 8 stays -3, so that adding the 8
    /// again restores 5. With the flag it becomes 0.
    /// </summary>
    public virtual void SubVal(BaseAttribute? attr, bool isCheckMin = false, bool isCheckMax = false)
    {
        if (attr is null) return;
        hp -= attr.hp;
        strength -= attr.strength;
        magic -= attr.magic;
        dex -= attr.dex;
        stamina -= attr.stamina;
        intelligence -= attr.intelligence;
        minATK -= attr.minATK;
        maxATK -= attr.maxATK;
        minDEF -= attr.minDEF;
        maxDEF -= attr.maxDEF;
        Check(isCheckMin, isCheckMax);
        extAttr.SubVal(attr.extAttr, isCheckMin, isCheckMax);
    }

    /// <summary>
    /// The other block holds factors, not rates: 1 keeps a stat and 0 wipes it. A freshly made
    /// block is all zeros, so each factor has to be set, those in extAttr included.
    /// </summary>
    public virtual void MultiplyVal(BaseAttribute? attr, bool isCheckMin = false, bool isCheckMax = false)
    {
        if (attr is null) return;
        hp *= attr.hp;
        strength *= attr.strength;
        magic *= attr.magic;
        dex *= attr.dex;
        stamina *= attr.stamina;
        intelligence *= attr.intelligence;
        minATK *= attr.minATK;
        maxATK *= attr.maxATK;
        minDEF *= attr.minDEF;
        maxDEF *= attr.maxDEF;
        Check(isCheckMin, isCheckMax);
        extAttr.MultiplyVal(attr.extAttr, isCheckMin, isCheckMax);
    }

    /// <summary>Applies the rates to the six base stats, each rounded up. The rates stay.</summary>
    public virtual BaseAttribute GenerateFinal(bool isCheckMin, bool isCheckMax)
    {
        // A strength of 10 with a rate of 0.25 gives 12.5, thus 13. Because the rates stay, a
        // second call would raise the 13 to 17.
        hp = Rates.Up(hp * (extAttr.hpRate + 1));
        strength = Rates.Up(strength * (extAttr.strengthRate + 1));
        magic = Rates.Up(magic * (extAttr.mpRate + 1));
        dex = Rates.Up(dex * (extAttr.dexRate + 1));
        stamina = Rates.Up(stamina * (extAttr.staminaRate + 1));
        intelligence = Rates.Up(intelligence * (extAttr.intelligenceRate + 1));
        // Limits come after rounding, so 900 hp with a rate of 0.25 ends at 999, not 1125. The
        // rates themselves are not checked here.
        Check(isCheckMin, isCheckMax);
        return this;
    }

    /// <summary>Attack and defence have no limits.</summary>
    public void CheckMin()
    {
        CommonUtils.ClampMinimum2Int(ref hp, 0);
        CommonUtils.ClampMinimum2Int(ref magic, 0);
        CommonUtils.ClampMinimum2Int(ref strength, 0);
        CommonUtils.ClampMinimum2Int(ref dex, 0);
        CommonUtils.ClampMinimum2Int(ref stamina, 0);
        CommonUtils.ClampMinimum2Int(ref intelligence, 0);
    }

    /// <summary>
    /// Caps the same six stats that CheckMin floors.
    /// </summary>
    public void CheckMax()
    {
        CommonUtils.ClampMaximum2Int(ref hp, MaxStat);
        CommonUtils.ClampMaximum2Int(ref magic, MaxStat);
        CommonUtils.ClampMaximum2Int(ref strength, MaxStat);
        CommonUtils.ClampMaximum2Int(ref dex, MaxStat);
        CommonUtils.ClampMaximum2Int(ref stamina, MaxStat);
        CommonUtils.ClampMaximum2Int(ref intelligence, MaxStat);
    }

    private void Check(bool isCheckMin, bool isCheckMax)
    {
        if (isCheckMin) CheckMin();
        if (isCheckMax) CheckMax();
    }
}
