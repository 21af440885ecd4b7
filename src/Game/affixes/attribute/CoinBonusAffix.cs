namespace Gorvath;

/// <summary>More of the run's coins are paid at its end.</summary>
public sealed class CoinBonusAffix : AttributeAffixBase
{
    protected override ActorBuffState Icon => ActorBuffState.eCoinUp;

    public override void SetEffect(float val) => GameOverUI.coinBonus += val;
}
