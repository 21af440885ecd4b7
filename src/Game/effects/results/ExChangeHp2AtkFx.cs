/*
 * Levels life and attack by their difference, so that each takes the other's value.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Life and attack trade places.</summary>
public sealed class ExChangeHp2AtkFx : SpriteAniWorkBase
{
    protected override void ApplyResult()
    {
        if (Target.OrNone() is not { } target) return;
        // Hp 10 and attack 4 give 6: life falls to 4 and attack gains 6. A negative difference
        // heals and weakens the attack.
        int more = target.Hp - target.GetFinalDmg(EquipSlot.eUnknow);
        if (more < 0) target.RestoreHp(-more);
        else if (more > 0) target.LoseHpEx(more, 1);
        target.AttrMaxEnhance(new BaseAttribute { extAttr = new BaseExtAttribute { dmgExtra = more } }, true);
    }
}
