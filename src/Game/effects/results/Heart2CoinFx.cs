using Gorvath.Engine;

namespace Gorvath;

/// <summary>Turns a blood vial into a box with five times the coins that it would have healed.</summary>
public sealed class Heart2CoinFx : SpriteAniWorkBase
{
    private const int Worth = 5;

    public BloodItem? blood;

    protected override void ApplyResult()
    {
        if (blood.OrNone() is { IsHere: true } vial)
            MonsterBase.ForceDropTreasureBox(vial.matrixPos, vial.Owner.Position, Worth * BloodItem.GetVal(true));
    }
}
