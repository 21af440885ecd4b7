/*
 * Strikes the target once with a share of the owner's intelligence and, if that kills a monster,
 * raises a puppet in its place. Init sends a survivor through the base Init and one immediate
 * AutoWork, and a dead target through Raise, which makes the puppet the new target. DoWork keeps
 * running while the puppet stands, and otherwise hides it and takes it off the puppet list.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A blow; whom it kills stands up again and takes the blows that are meant for the hero.</summary>
public sealed class EquipDeadCallSkill : MultiTargetsSkillBase
{
    /// <summary>The monster that has been raised.</summary>
    public Puppet? puppet;

    public EquipDeadCallSkill() => isTargetActive = true;

    public override bool Init()
    {
        // Once used, a further Init succeeds without a second blow.
        if (isUsed) return true;
        if (owner is null) return false;
        // The blow does at least 1 damage, even with an intelligence of 0.
        Strike(owner, Math.Max(Rates.ShareUp(owner.Intelligence, attr.val), 1));
        if (target.state == ActorState.eDied) return Raise();
        if (!base.Init()) return false;
        currentRound = 0;
        AutoWork();
        return true;
    }

    public override bool DoWork()
    {
        isUsed = true;
        if (puppet.OrNone() is { state: not ActorState.eDied } && base.DoWork()) return true;
        if (puppet.OrNone() is not { } fallen) return false;
        fallen.Owner.SetActive(false);
        GameData.puppetList.Remove(fallen);
        return false;
    }

    private void Strike(Actor striker, int damage)
    {
        striker.SetAttackMode(EquipSlot.eMainHand);
        if (striker.attackMode == AttackMode.ePhysicalAttack)
            target.BePhysicalAttacked(striker, damage, EquipSlot.eMainHand, isBeatBack: false, needSound: true);
        else if (striker.attackMode == AttackMode.eMagicAttack)
            target.BeMagicalAttacked(striker, damage, striker.magicType, EquipSlot.eMainHand, isBeatBack: false, needSound: true);
    }

    private bool Raise()
    {
        if (target is not MonsterBase dead) return false;
        var raised = Puppet.GeneratorPuppet(dead.Owner.Position);
        dead.InitPuppet(raised);
        GameData.usableGridList.Remove(dead.matrixPos);
        raised.ForceInit();
        // The target changes before base.Init, so that the base works on the puppet and not on the
        // corpse.
        target = puppet = raised;
        return base.Init() && (isUsed = true);
    }
}
