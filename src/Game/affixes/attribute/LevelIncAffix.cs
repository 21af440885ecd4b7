namespace Gorvath;

/// <summary>The hero may learn for some levels more.</summary>
public sealed class LevelIncAffix : AttributeAffixBase
{
    public override void SetEffect(float val)
    {
        if (target is Hero hero) hero.lvlMax += (int)val;
    }
}
