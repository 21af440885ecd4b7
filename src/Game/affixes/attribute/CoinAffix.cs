namespace Gorvath;

/// <summary>More for every coin picked up.</summary>
public sealed class CoinAffix : StatAffix
{
    protected override void Change(BaseAttribute block, float val) => block.extAttr.coinRate = val;
}
