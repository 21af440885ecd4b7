using Gorvath.Engine;

namespace Gorvath;

/// <summary>One monster's blow on somebody else.</summary>
public sealed class AtkAllFx : SpriteAniWorkBase
{
    protected override void ApplyResult()
    {
        if (owner.OrNone() is not { } striker || Target.OrNone() is not { } struck) return;
        if (struck is Hero && striker is MonsterBase mad) GameData.SetHeroDieByMonster(mad.AvatarName, mad);
        int damage = striker.GetFinalDmg(EquipSlot.eUnknow);
        if (striker.attackMode == AttackMode.eMagicAttack) struck.BeForceMagicalAttacked(damage, striker.magicType, false, true);
        else struck.BeForcePhysicalAttacked(damage, false, true);
    }
}
