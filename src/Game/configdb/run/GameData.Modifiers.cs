namespace Gorvath;

public static partial class GameData
{
    // What the conquest of the run changes.
    public static bool isBanCarryover;
    public static bool isBanAuxiliary;
    public static bool isBanGodRef;
    public static bool isBanMagicDrop;
    public static bool isAtkUpAndLifeDown;
    public static float equipBonusFactor = 1;
    public static float morvaneExtraDropMulti = 1;

    // The sums of the perks; nobody reads them while isBanCarryover is set.
    public static float extraDropRate;
    public static int extraLucky;
    public static int extraExp;
    public static int extraCoin;
    public static int extraHp;
    public static int extraMagic;
    public static int extraSoul;
    public static float extraTrapImmuneRate;
    public static float extraPriceOffRate;
    public static int extraSoulOff;

    /// <summary>What a rune word leaves of the life that vials and perks bring.</summary>
    public static int GetLifeForHero(int life) => isAtkUpAndLifeDown ? Rates.ShareUp(life, 0.5f) : life;

    /// <summary>The luck with which a hero finds items: his own and that of the perk.</summary>
    public static int GetLuck(int own) => own + (isBanCarryover ? 0 : extraLucky);
}
