namespace Gorvath;

/// <summary>The lucky coin shows death: the hero loses all his hit points.</summary>
public sealed class LightPunishFx : SpriteAniWorkBase
{
    /// <summary>The coin has fallen so, and nobody has died of it yet.</summary>
    public static bool isDue;

    static LightPunishFx() => GameData.onResetAllData += static () => isDue = false;

    /// <summary>Whoever leaves or is saved before the lightning comes does not escape it.</summary>
    public static void Settle()
    {
        if (!isDue) return;
        SkillFxManager.ShowLightPunish();
        Strike();
    }

    protected override void ApplyResult() => Strike();

    private static void Strike()
    {
        if (!isDue || Hero.GetCurHero() is not { } hero) return;
        isDue = false;
        GameData.SetHeroDieByLuckyCoin("coin_rotate_08");
        hero.LoseHpByMax(1);
    }
}
