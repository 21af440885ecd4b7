/*
 * After a blow, splashes a share of the owner's main-hand damage onto up to targetNum other
 * monsters. The struck target leaves the candidates first and each pick leaves them in turn, so
 * none is splashed twice.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The owner's blow also hurts other monsters in sight.</summary>
public sealed class SputterAffix : CombatAttackAffixBase
{
    public override bool AutoWork()
    {
        if (target is null) return false;
        var others = GameData.GetAvailableMonsterList();
        others.RemoveAll(one => one == target);
        // Capped by the candidates, so Pick is not called on an empty list: targetNum 3 with 2
        // others splashes 2. Without attr the count is 0.
        int count = Math.Min(attr?.targetNum ?? 0, others.Count), damage = Math.Max(Rates.ShareUp(owner.GetFinalDmg(EquipSlot.eMainHand), affectVal), 1);
        owner.SetAttackMode(EquipSlot.eMainHand);
        for (; count > 0; count--)
        {
            var splashed = Chance.Rules.Pick(others);
            others.Remove(splashed);
            splashed.AddDebuffState(ActorDebuffState.eForceBeHurted, true);
            if (owner.attackMode == AttackMode.eMagicAttack) splashed.BeForceMagicalAttacked(damage, owner.magicType, isBeatBack: false, needSound: true);
            else splashed.BeForcePhysicalAttacked(damage, isBeatBack: false, needSound: true);
        }
        return true;
    }
}
