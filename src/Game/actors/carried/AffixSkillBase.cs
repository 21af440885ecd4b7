using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// A small rule that an actor carries: an item's bonus, a monster's power, a god's gift. Its hook base decides when
/// <see cref="AutoWorkBase.AutoWork"/> runs. Whoever makes one calls <see cref="SetAffixAttr"/>, <see cref="SetOwner"/> and, when it
/// <see cref="isTargetSelf"/>, <see cref="SetTarget"/>; <see cref="Activate"/> does the three.
/// </summary>
public abstract class AffixSkillBase : AutoWorkBase
{
    public AffixBaseAttribute? attr;
    public AffixUsageType usageType;

    /// <summary>On whom it acts now: the owner, or the other side of the present blow.</summary>
    public Actor target = null!;
    public Actor owner = null!;
    public bool isTargetSelf;

    /// <summary>Leaves with the floor.</summary>
    public bool isClearByLevel;

    /// <summary>Gets <see cref="ResetTarget"/> with a new floor.</summary>
    public bool isResetByLevel;

    /// <summary>The rolled value; -1 before there is one.</summary>
    public float affectVal = -1;
    public bool isUsed;
    public bool isSuspend;

    /// <summary>The blessing that made it.</summary>
    public GodBuffAttribute? godBuff;

    /// <summary>The value as a whole number.</summary>
    protected int Amount => (int)affectVal;

    public virtual void SetAffixAttr(AffixBaseAttribute? row)
    {
        attr = row;
        GetAffectVal();
    }

    /// <summary>Rolls the value of the row.</summary>
    public void GetAffectVal()
    {
        if (attr is null || attr.minVal > attr.maxVal) affectVal = 0;
        else affectVal = attr.minVal == attr.maxVal ? attr.maxVal : Chance.Rules.Range(attr.minVal, attr.maxVal);
    }

    public virtual void SetTarget(Actor actor)
    {
        target = actor;
        Init();
    }

    public virtual void RemoveTarget() => UnInit();

    public virtual void ResetTarget() { }

    public virtual void SetOwner(Actor actor) => owner = actor;

    public virtual void Resume() => isSuspend = false;

    public virtual void Suspend() => isSuspend = true;

    /// <summary>The owner has turned to stone.</summary>
    public virtual void OnPetrochemicalDebuffSet() { }

    public void Activate(AffixBaseAttribute? row, Actor actor)
    {
        SetAffixAttr(row);
        SetOwner(actor);
        if (isTargetSelf) SetTarget(actor);
    }

    protected bool Roll() => CommonUtils.CheckRate(attr?.triggerRate ?? 0);
}
