/*
 * Blocks physical blows: the base sets and removes the buff state, while Init and EndWork here
 * switch its display in the buff manager along with it.
 */
namespace Gorvath;

/// <summary>No blow but one of magic reaches the hero.</summary>
public sealed class BlockPhysicSkill() : BlockSkillBase(ActorBuffState.ePhysicalImmune)
{
    /// <summary>
    /// Without an attacker, or with one that uses magic, this is false, and the base adds a round
    /// to currentRound.
    /// </summary>
    protected override bool IsTried => target.attackActor is { attackMode: not AttackMode.eMagicAttack };

    public override bool Init()
    {
        if (!base.Init()) return false;
        BuffManagerBase.GetInstance().setBuff(ActorBuffState.ePhysicalImmune, 1);
        return true;
    }

    public override void EndWork()
    {
        base.EndWork();
        BuffManagerBase.GetInstance().setBuff(ActorBuffState.ePhysicalImmune, 0);
    }
}
