namespace Gorvath;

/// <summary>Twice the attack, and one cover that is held shut can be broken open.</summary>
public sealed class HeroCrushSkill : HeroStatSkill
{
    public HeroCrushSkill()
    {
        worksAtOnce = true;
        buffType = BuffType.eBuff;
    }

    /// <summary>The last fist must have fallen before the next one is clenched.</summary>
    public override bool Init()
    {
        if (target.isCrushBlockGrid) return false;
        target.isCrushBlockGrid = true;
        return base.Init();
    }

    public override void EndWork()
    {
        base.EndWork();
        target.isCrushBlockGrid = false;
    }

    protected override void Apply() => Give(new BaseExtAttribute { atkRate = 1 }, ActorBuffState.eCrush);
}
