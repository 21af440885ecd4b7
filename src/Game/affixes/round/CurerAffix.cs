using Gorvath.Engine;

namespace Gorvath;

/// <summary>A monster that heals the others, and does not strike while there is anybody to heal.</summary>
public sealed class CurerAffix : RoundAffixBase
{
    public override void SetOwner(Actor actor)
    {
        base.SetOwner(actor);
        actor.AddBehavoirState(ActorBehaviorState.eCanNotHurt);
    }

    public override void UnInit()
    {
        base.UnInit();
        owner.RemoveBehaviorState(ActorBehaviorState.eCanNotHurt);
    }

    public override bool AutoWork()
    {
        if (isSuspend || owner.IsHasBehaviorState(ActorBehaviorState.eInActive) || owner is not MonsterBase curer) return true;
        var patients = GameData.GetAvailableMonsterList()
            .FindAll(one => one != owner && one.state != ActorState.eDied && !one.IsHasAffix(MonsterAffixType.eEliteCurer));
        owner.Hold(ActorBehaviorState.eCanNotHurt, patients.Count > 0);
        if (patients.Count == 0) return true;
        var patient = Chance.Rules.Pick(patients);
        SkillFxManager.HpFly(owner.Owner.Position, patient.Owner.Position, restore: false); // so that it is seen who has to fall first
        Cure(patient, curer.GetDamgeVal());
        return true;
    }

    /// <summary>A monster that is whole gets a higher maximum.</summary>
    private static void Cure(Monster patient, int life)
    {
        if (patient.HpRate < 1)
        {
            patient.RestoreHp(life);
            return;
        }
        if (patient.IsHasBehaviorState(ActorBehaviorState.eHpCanNotBeRestored)) return;
        patient.AttrMaxEnhance(new BaseAttribute { hp = life }, true);
        patient.PushShowInfo($"{life}", Actor.Healing);
        patient.AddBuffState(ActorBuffState.eHpUp);
    }
}
