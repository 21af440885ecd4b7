/*
 * Holds armor, magic find, extra damage and the rates that accompany a BaseAttribute, which passes
 * its own sums on to the methods here. Each operation works in place over all fields and then
 * applies the limits asked for. A new field has to be entered in all three operations, or it is
 * lost from the sums. Its name matters as well, since CommonUtils.CopyFields fills these fields
 * from a flat row by name.
 */
namespace Gorvath;

/// <summary>The second half of a block of stats. Rates are fractions of 1.</summary>
public class BaseExtAttribute : Clonable
{
    /// <summary>
    /// Caps magic find as well as armor.
    /// </summary>
    private const int MaxArmor = 9999;

    public int armor;

    /// <summary>Magic find.</summary>
    public int mf;
    public int dmgExtra;

    public float hpRate;
    public float dexRate;
    public float intelligenceRate;
    public float strengthRate;
    public float mpRate;
    public float staminaRate;
    public float hitRate;
    public float dodgeRate;
    public float blkRate;
    public float criticalAtkRate;
    public float armorRate;
    public float atkRate;
    public float mfRate;
    public float mgRate;
    public float stunRate;
    public float resistRate;
    public float expRate;
    public float coinRate;
    public float helpHandHitRate;

    /// <summary>
    /// A null block leaves everything as it is, unchecked.
    /// </summary>
    public virtual void AddVal(BaseExtAttribute? attr, bool isCheckMin = false, bool isCheckMax = false)
    {
        if (attr is null) return;
        armor += attr.armor;
        mf += attr.mf;
        dmgExtra += attr.dmgExtra;
        // Rates add up and do not compound: 0.1 and 0.2 make 0.3, which GenerateFinal applies once
        // to the base stat.
        hpRate += attr.hpRate;
        dexRate += attr.dexRate;
        intelligenceRate += attr.intelligenceRate;
        strengthRate += attr.strengthRate;
        mpRate += attr.mpRate;
        staminaRate += attr.staminaRate;
        hitRate += attr.hitRate;
        dodgeRate += attr.dodgeRate;
        blkRate += attr.blkRate;
        criticalAtkRate += attr.criticalAtkRate;
        armorRate += attr.armorRate;
        atkRate += attr.atkRate;
        mfRate += attr.mfRate;
        mgRate += attr.mgRate;
        stunRate += attr.stunRate;
        resistRate += attr.resistRate;
        expRate += attr.expRate;
        coinRate += attr.coinRate;
        helpHandHitRate += attr.helpHandHitRate;
        Check(isCheckMin, isCheckMax);
    }

    /// <summary>
    /// Takes off what AddVal put on. Integers come back exactly if no limit cut them; float rates
    /// may keep a tiny rounding remainder, so don't compare them with zero for equality.
    /// </summary>
    public virtual void SubVal(BaseExtAttribute? attr, bool isCheckMin = false, bool isCheckMax = false)
    {
        if (attr is null) return;
        armor -= attr.armor;
        mf -= attr.mf;
        dmgExtra -= attr.dmgExtra;
        hpRate -= attr.hpRate;
        dexRate -= attr.dexRate;
        intelligenceRate -= attr.intelligenceRate;
        strengthRate -= attr.strengthRate;
        mpRate -= attr.mpRate;
        staminaRate -= attr.staminaRate;
        hitRate -= attr.hitRate;
        dodgeRate -= attr.dodgeRate;
        blkRate -= attr.blkRate;
        criticalAtkRate -= attr.criticalAtkRate;
        armorRate -= attr.armorRate;
        atkRate -= attr.atkRate;
        mfRate -= attr.mfRate;
        mgRate -= attr.mgRate;
        stunRate -= attr.stunRate;
        resistRate -= attr.resistRate;
        expRate -= attr.expRate;
        coinRate -= attr.coinRate;
        helpHandHitRate -= attr.helpHandHitRate;
        Check(isCheckMin, isCheckMax);
    }

    /// <summary>
    /// Multiplies the bare rates, not 1 plus the rate: 0.2 times 0.5 gives 0.1. A field that is 0
    /// in the other block becomes 0 here.
    /// </summary>
    public virtual void MultiplyVal(BaseExtAttribute? attr, bool isCheckMin = false, bool isCheckMax = false)
    {
        if (attr is null) return;
        armor *= attr.armor;
        mf *= attr.mf;
        dmgExtra *= attr.dmgExtra;
        hpRate *= attr.hpRate;
        dexRate *= attr.dexRate;
        intelligenceRate *= attr.intelligenceRate;
        strengthRate *= attr.strengthRate;
        mpRate *= attr.mpRate;
        staminaRate *= attr.staminaRate;
        hitRate *= attr.hitRate;
        dodgeRate *= attr.dodgeRate;
        blkRate *= attr.blkRate;
        criticalAtkRate *= attr.criticalAtkRate;
        armorRate *= attr.armorRate;
        atkRate *= attr.atkRate;
        mfRate *= attr.mfRate;
        mgRate *= attr.mgRate;
        stunRate *= attr.stunRate;
        resistRate *= attr.resistRate;
        expRate *= attr.expRate;
        coinRate *= attr.coinRate;
        helpHandHitRate *= attr.helpHandHitRate;
        Check(isCheckMin, isCheckMax);
    }

    /// <summary>
    /// Only these six have a floor. The stat rates may stay negative, which is how a block lowers a
    /// stat: an hpRate of -0.25 makes GenerateFinal turn 100 hp into 75.
    /// </summary>
    public void CheckMin()
    {
        CommonUtils.ClampMinimum2Int(ref armor, 0);
        CommonUtils.ClampMinimum2Int(ref mf, 0);
        CommonUtils.ClampMinimum2Float(ref dodgeRate, 0);
        CommonUtils.ClampMinimum2Float(ref blkRate, 0);
        CommonUtils.ClampMinimum2Float(ref criticalAtkRate, 0);
        CommonUtils.ClampMinimum2Float(ref helpHandHitRate, 0);
    }

    /// <summary>
    /// Of the rates only resistRate is capped, at 1, and it has no floor in CheckMin. The others
    /// may pass 1: an hpRate of 1.5 makes 100 hp into 250.
    /// </summary>
    public void CheckMax()
    {
        CommonUtils.ClampMaximum2Int(ref armor, MaxArmor);
        CommonUtils.ClampMaximum2Int(ref mf, MaxArmor);
        CommonUtils.ClampMaximum2Float(ref resistRate, 1);
    }

    /// <summary>
    /// With neither flag the raw sums stay, which keeps them reversible.
    /// </summary>
    private void Check(bool isCheckMin, bool isCheckMax)
    {
        if (isCheckMin) CheckMin();
        if (isCheckMax) CheckMax();
    }
}
