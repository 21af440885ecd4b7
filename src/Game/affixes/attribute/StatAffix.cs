using Gorvath.Engine;

namespace Gorvath;

/// <summary>One stat more. Whole numbers take the value without its fraction.</summary>
public abstract class StatAffix : AttributeAffixBase
{
    public override void SetEffect(float val)
    {
        if (!target.Exists()) return;
        var block = new BaseAttribute();
        Change(block, val);
        Give(block);
    }

    protected abstract void Change(BaseAttribute block, float val);
}
