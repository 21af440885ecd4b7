/*
 * Gives the hero a CoinBonusAffix by grade; of no use while isCoinPunished is set.
 */
namespace Gorvath;

public sealed class WealthTempleAuxiliary : StatTempleBase<CoinBonusAffix>
{
    protected override bool IsOfUse(Hero hero) => !GameOverUI.isCoinPunished;

    protected override (float Gold, float Silver, float Copper) Gifts => (0.15f, 0.1f, 0.05f);
}
