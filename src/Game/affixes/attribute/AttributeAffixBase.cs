using Gorvath.Engine;

namespace Gorvath;

/// <summary>Changes something while it is held, and gives back exactly what it gave.</summary>
public abstract class AttributeAffixBase : AffixSkillBase
{
    /// <summary>The target's stats are recomputed at once; otherwise whoever made the affix does it later.</summary>
    public bool isAutoRefresh;

    /// <summary>Shows its icon among the buffs.</summary>
    public bool isShowBuff;

    private bool isGiven;

    /// <summary>The icon of a temple's gift.</summary>
    protected virtual ActorBuffState Icon => ActorBuffState.eUnknow;

    protected AttributeAffixBase()
    {
        usageType = AffixUsageType.eAttribute;
        isTargetSelf = true;
    }

    public override void SetOwner(Actor actor)
    {
        base.SetOwner(actor);
        actor.attrAffixList.Add(this);
    }

    public override bool Init()
    {
        if (isGiven) return true;
        isGiven = true;
        SetEffect(affectVal);
        ShowIcon(1);
        return true;
    }

    public override void UnInit()
    {
        owner.attrAffixList.Remove(this);
        if (!isGiven) return;
        isGiven = false;
        SetEffect(-affectVal);
        ShowIcon(0);
    }

    /// <summary>There is nothing left to take back.</summary>
    public override void Forget(MonsterBase monster) => isGiven = false;

    /// <summary>Called with the value when it begins and with its negative when it ends.</summary>
    public virtual void SetEffect(float val) { }

    protected void Give(BaseAttribute block)
    {
        if (!target.Exists()) return;
        target.AttrMaxEnhance(block, isAutoRefresh);
    }

    protected void Give(BaseExtAttribute rates) => Give(new BaseAttribute { extAttr = rates });

    private void ShowIcon(int count)
    {
        if (isShowBuff && Icon != ActorBuffState.eUnknow) BuffManagerBase.GetInstance().setBuff(Icon, count);
    }
}
