namespace Gorvath;

/// <summary>Gold on its way to the purse; it can be spent when it has landed.</summary>
public sealed class MoneyFlyFx : PositionFxBase
{
    public int coinNum;

    /// <summary>What raises his gold counts for it.</summary>
    public bool isPlusBonus;

    public override void EndWork()
    {
        base.EndWork();
        Hero.GetCurHero()?.PickUpCoin(coinNum, isPlusBonus);
    }
}
