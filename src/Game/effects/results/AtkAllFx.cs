using Gorvath.Engine;

namespace Gorvath;

/// <summary>The blow of a monster that a prop has made strike the others.</summary>
public sealed class AtkAllFx : SpriteAniWorkBase
{
    protected override void ApplyResult()
    {
        if (owner.OrNone() is not { } striker || Target.OrNone() is not { } struck) return;
        if (struck is Hero && striker is MonsterBase mad) GameData.SetHeroDieByMonster(mad.AvatarName, mad);
        int damage = striker.GetFinalDmg(EquipSlot.eUnknow);
        if (striker.attackMode == AttackMode.eMagicAttack) struck.BeForceMagicalAttacked(damage, striker.magicType, isBeatBack: false, needSound: true);
        else struck.BeForcePhysicalAttacked(damage, isBeatBack: false, needSound: true);
    }
}
