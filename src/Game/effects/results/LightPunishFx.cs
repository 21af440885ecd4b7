namespace Gorvath;

/// <summary>The lucky coin shows death: the hero loses all his hit points.</summary>
public sealed class LightPunishFx : SpriteAniWorkBase
{
    /// <summary>The coin has fallen so, and nobody has died of it yet.</summary>
    public static bool isDue;

    static LightPunishFx() => GameData.onResetAllData += static () => isDue = false;

    /// <summary>Whoever leaves the floor before the lightning comes does not escape it.</summary>
    public static void Settle()
    {
        if (!isDue || Hero.GetCurHero() is not { } hero) return;
        Strike(hero);
        hero.CheckDied();
    }

    protected override void ApplyResult()
    {
        if (Hero.GetCurHero() is { } hero) Strike(hero);
    }

    private static void Strike(Hero hero)
    {
        isDue = false;
        GameData.SetHeroDieByLuckyCoin("coin_rotate_08");
        hero.LoseHpByMax(1);
    }
}
