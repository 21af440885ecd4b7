/*
 * Doubles the damage handed over by the base class and strikes one monster picked from those that
 * pass CanTake, with the target as striker.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>One other monster takes the carrier's blow, twice as hard.</summary>
public sealed class DmgTransferExAffix : ShareDamageAffixBase
{
    protected override int HelpHand() => target.CheckHelpHandIsOffensive() ? target.GetFinalDmg(EquipSlot.eHelpHand) : 0;

    protected override void PassOn(int damage)
    {
        Log.Info($"total dmg =>{2 * damage}");
        var others = GameData.GetAvailableMonsterList().FindAll(CanTake);
        // With nobody eligible the damage is dropped.
        if (others.Count > 0) Strike(target, Chance.Rules.Pick(others), 2 * damage);
    }
}
