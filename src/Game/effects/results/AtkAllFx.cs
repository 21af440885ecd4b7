using Gorvath.Engine;

namespace Gorvath;

/// <summary>A monster that a prop has set on the others, and on the hero, strikes one of them with all its damage. Armor doesn't help.</summary>
public sealed class AtkAllFx : SpriteAniWorkBase
{
    protected override void ApplyResult()
    {
        if (owner.OrNone() is not { IsHere: true } striker || Target.OrNone() is not { } struck) return;
        if (struck is Hero && striker is MonsterBase mad) GameData.SetHeroDieByMonster(mad.AvatarName, mad);
        int damage = striker.GetFinalDmg(EquipSlot.eUnknow);
        if (striker.attackMode == AttackMode.eMagicAttack) struck.BeForceMagicalAttacked(damage, striker.magicType, isBeatBack: false, needSound: true);
        else struck.BeForcePhysicalAttacked(damage, isBeatBack: false, needSound: true);
    }
}
