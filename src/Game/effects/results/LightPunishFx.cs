namespace Gorvath;

/// <summary>The coin has fallen on the wrong side.</summary>
public sealed class LightPunishFx : SpriteAniWorkBase
{
    protected override void ApplyResult()
    {
        if (Hero.GetCurHero() is not { } hero) return;
        GameData.SetHeroDieByLuckyCoin("coin_rotate_08");
        hero.LoseHpByMax(1);
    }
}
