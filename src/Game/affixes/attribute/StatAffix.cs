using Gorvath.Engine;

namespace Gorvath;

/// <summary>One stat more. Whole numbers take the value without its fraction.</summary>
public abstract class StatAffix : AttributeAffixBase
{
    /// <summary>The icon of a temple's gift.</summary>
    protected virtual ActorBuffState Icon => ActorBuffState.eUnknow;

    public override void SetEffect(float val)
    {
        if (!target.Exists()) return;
        var block = new BaseAttribute();
        Change(block, val);
        Give(block);
        if (isShowBuff && Icon != ActorBuffState.eUnknow) BuffManagerBase.GetInstance().setBuff(Icon, val == affectVal ? 1 : 0);
    }

    protected abstract void Change(BaseAttribute block, float val);
}
