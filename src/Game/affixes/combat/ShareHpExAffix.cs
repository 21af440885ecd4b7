/*
 * Splits the passed-on damage among the other monsters in view, with the target as striker.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>All other monsters share the blow on the carrier.</summary>
public sealed class ShareHpExAffix : ShareDamageAffixBase
{
    protected override int HelpHand() => target.GetFinalDmg(EquipSlot.eHelpHand);

    protected override void PassOn(int damage)
    {
        Log.Info($"total dmg =>{damage}");
        var all = GameData.GetAvailableMonsterList();
        // With a single monster listed the divisor below would be zero.
        if (all.Count < 2) return;
        // The divisor counts those that CanTake rejects too: 12 damage with 4 monsters listed
        // makes 4 each.
        int share = Rates.Up((float)damage / (all.Count - 1));
        all.Reverse();
        foreach (var other in all.FindAll(CanTake)) Strike(target, other, share);
    }
}
