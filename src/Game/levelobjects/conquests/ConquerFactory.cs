using Gorvath.Engine;

namespace Gorvath;

/// <summary>What a conquest does to its run. The reset of the run takes all of it back.</summary>
public static class ConquerFactory
{
    private const float CoinBonus = 4, Luck = 2;

    public static void InitByType(ConquerType type)
    {
        if (type == ConquerType.eUnknow || GameData.conquerBaseMap?.GetValueOrDefault(type) is not { } conquest) return;
        GameOverUI.conquerFactor = conquest.conquerFactor;
        Log.Info($"conquerfactor => {conquest.conquerFactor}");
        var hero = Hero.GetCurHero();
        switch (type)
        {
            case ConquerType.eInfiniteMode: GameData.gameMode = GameMode.eInfinite; break;
            case ConquerType.eDownthrowMode: GameData.gameMode = GameMode.eDownthrow; break;
            case ConquerType.eLucky: GiveLuck(hero); break;
            case ConquerType.eBanCarryover:
                GameData.isBanCarryover = true;
                if (hero != null && HeroAttrClonePlus.GetPlusByHeroType(hero.heroType) is { } plus)
                    hero.AttrMaxEnhance(new BaseAttribute { hp = -plus.hp, magic = -plus.magic }, true);
                break;
            case ConquerType.eBanAuxiliary: GameData.isBanAuxiliary = true; break;
            case ConquerType.eBanGodRef: GameData.isBanGodRef = true; break;
            case ConquerType.eBanMagicDrop: GameData.isBanMagicDrop = true; break;
            case ConquerType.eAtkUpAndLifeRefDown:
                GameData.isAtkUpAndLifeDown = true;
                GameData.equipBonusFactor = 2;
                hero?.AttrMaxEnhance(new BaseAttribute { hp = -hero.Hp / 2 }, true);
                break;
            case ConquerType.eCoinBoost: GameOverUI.coinBonus += CoinBonus; break;
            case ConquerType.eMorvaneBoost: GameData.morvaneExtraDropMulti = 2; break;
        }
        GameData.selectedConquer = type;
    }

    /// <summary>What a run under it pays, compared with an ordinary one.</summary>
    public static float GetPayFactor(ConquerAttribute conquest) =>
        conquest.conquerFactor * (conquest.type == ConquerType.eCoinBoost ? 1 + CoinBonus : 1 / GameOverUI.ConquestWorth);

    /// <summary>A run that goes on knows its conquest before it has its hero, and his stats are saved; only this one comes with him.</summary>
    public static void InitHero(Hero hero)
    {
        if (GameData.selectedConquer == ConquerType.eLucky) GiveLuck(hero);
    }

    private static void GiveLuck(Hero? hero)
    {
        if (hero != null) new LuckyTotemAffix().Activate(new AffixBaseAttribute { minVal = Luck, maxVal = Luck }, hero);
    }
}
