namespace Gorvath;

/// <summary>The coin has fallen on the right side.</summary>
public sealed class HeroHealFx : FxWorkBase
{
    public override void BeginWork()
    {
        base.BeginWork();
        Hero.GetCurHero()?.ForceRestoreAllHp();
    }
}
