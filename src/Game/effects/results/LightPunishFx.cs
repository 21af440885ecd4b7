namespace Gorvath;

/// <summary>The lucky coin shows death: the hero loses all his hit points.</summary>
public sealed class LightPunishFx : SpriteAniWorkBase
{
    protected override void ApplyResult()
    {
        if (Hero.GetCurHero() is not { } hero) return;
        GameData.SetHeroDieByLuckyCoin("coin_rotate_08");
        hero.LoseHpByMax(1);
    }
}
