using Gorvath.Engine;

namespace Gorvath;

/// <summary>Half of the monster's attack and life is gone, and more blood will drop.</summary>
public sealed class ButcherCutdownFx : SpriteAniWorkBase
{
    private const float Half = 0.5f, Blood = 0.3f;

    protected override void ApplyResult()
    {
        if (Target.OrNone() is not MonsterBase monster) return;
        int attack = (int)(monster.GetDamgeVal() * Half), life = (int)(monster.Hp * Half);
        if (attack > 0) monster.AttrMaxEnhance(new BaseAttribute { extAttr = new BaseExtAttribute { dmgExtra = -attack } }, true);
        if (life > 0) monster.LoseHp(life);
        monster.bloodDropRate += Blood;
    }
}
