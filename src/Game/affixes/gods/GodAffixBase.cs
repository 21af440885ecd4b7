namespace Gorvath;

/// <summary>What a god gives or takes once, and gives back when it ends.</summary>
public abstract class GodAffixBase : AffixSkillBase
{
    protected GodAffixBase() => isTargetSelf = true;

    public override bool Init()
    {
        if (!isUsed) Apply(1);
        return isUsed = true;
    }

    public override void UnInit()
    {
        if (isUsed) Apply(-1);
        isUsed = false;
    }

    /// <param name="sign">1 when it begins, -1 when it ends.</param>
    protected abstract void Apply(int sign);

    protected void Enhance(BaseAttribute block) => target.AttrMaxEnhance(block, true);

    protected void Hold(ActorBuffState state, int sign)
    {
        if (sign > 0) target.AddBuffState(state);
        else target.RemoveBuffState(state);
    }
}
