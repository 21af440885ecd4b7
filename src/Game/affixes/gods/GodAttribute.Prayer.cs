/*
 * Prices a prayer to the worshipped god and words the tip for it. Pray first checks everything
 * that the god asks for, and only then takes it, so a refused prayer costs nothing. The tip is
 * built apart from the payment, so a changed price must be changed in both.
 */
namespace Gorvath;

public sealed partial class GodAttribute
{
    private const int SoulPrice = 5, LeastMana = 2;

    public static string GetPrayTips(GodType type, int needHp)
    {
        var (god, arguments) = type switch
        {
            GodType.eGodOfRock => ("rock", (object[])[needHp]),
            GodType.eGodOfContract => ("contract", [needHp, SoulPrice, 1]),
            GodType.eGodOfRevenge => ("revenge", [0.5f]),
            GodType.eGodOfMagic => ("magic", [needHp, 1]),
            GodType.eGodOfGoblin => ("treasure", [needHp, 0.1f]),
            GodType.eGodOfCure => ("cure", [needHp, SoulPrice]),
            GodType.eGodOfCombat => ("combat", [needHp, 1]),
            GodType.eGodOfDesolation => ("desolation", [needHp]),
            GodType.eGodOfEvil => ("evil", []),
            _ => ("", []),
        };
        // A type without a tip gives an empty string and never reaches the localization.
        return god == "" ? "" : string.Format(Localization.Get($"at_god_pray_tip_{god}"), arguments);
    }

    /// <summary>Pays what the worshipped god asks for a way down; false when the hero can't.</summary>
    public bool Pray(int needHp)
    {
        if (curGod is not { } god || Hero.GetCurHero() is not { } hero) return false;
        // This god takes nothing here, so neither life nor needHp matters.
        if (god.type == GodType.eGodOfEvil) return true;
        int full = hero.MaxHp;
        bool isRevenge = god.type == GodType.eGodOfRevenge;
        // At least one point of maximum life must remain. Revenge ignores needHp and takes half,
        // rounded down: of 7 it takes 3, and of 1 it would take nothing, so that is refused.
        if (isRevenge ? full < 2 : needHp >= full) return false;
        bool takesMana = god.type is GodType.eGodOfContract or GodType.eGodOfMagic, takesSouls = god.type is GodType.eGodOfContract or GodType.eGodOfCure;
        // One point of maximum mana must be left after paying one, and the bottle may shrink to
        // SmallestBottle but not below it.
        if (takesMana && hero.maxAttr.magic < LeastMana || takesSouls && MagicBltUI.MaxMagicVal - SoulPrice < MagicBltUI.SmallestBottle) return false;
        // One stone of each grade is needed; a single missing grade refuses the prayer before any
        // is deleted.
        if (god.type == GodType.eGodOfDesolation && !Stones.All(static grade => MorvaneManager.CheckMorvaneEnough(grade, 1))) return false;
        hero.AttrMaxEnhance(new BaseAttribute { hp = isRevenge ? -(full / 2) : -needHp, magic = takesMana ? -1 : 0 }, true);
        if (takesSouls) MagicBltUI.IncMaxLvl(-SoulPrice);
        if (god.type == GodType.eGodOfCombat) hero.dmgAllBuff--;
        if (god.type == GodType.eGodOfGoblin) hero.PickUpCoin(-Rates.ShareUp(GameData.userProperty?.goldCoins ?? 0, 0.1f), false);
        if (god.type == GodType.eGodOfDesolation)
        {
            foreach (var grade in Stones) MorvaneManager.DeleteRandomMorvane(grade, 1);
        }
        return true;
    }

    private static readonly SceneStarType[] Stones = [SceneStarType.eCopper, SceneStarType.eSilver, SceneStarType.eGold];
}
