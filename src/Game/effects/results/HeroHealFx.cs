namespace Gorvath;

/// <summary>The lucky coin shows life: the hero is whole again.</summary>
public sealed class HeroHealFx : FxWorkBase
{
    public override void BeginWork()
    {
        base.BeginWork();
        Hero.GetCurHero()?.ForceRestoreAllHp();
    }
}
