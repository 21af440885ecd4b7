/*
 * Revives the dead owner with affectVal, shows the effect and then detaches itself, so that one
 * revival uses it up.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A monster that gets up once more.</summary>
public sealed class RebirthAffix : DiedAffixBase
{
    public RebirthAffix() => isRebirth = true;

    public override bool AutoWork()
    {
        // A call while the owner lives leaves the revival unspent.
        if (owner.state != ActorState.eDied) return true;
        owner.BackToLife(affectVal);
        SkillFxManager.ShowMonsterReBirthFx(owner.Owner.Position);
        Log.Info("Rebirth => back to life");
        UnInit();
        owner.CheckRoundEnd();
        return true;
    }
}
