using Gorvath.Engine;

namespace Gorvath;

/// <summary>Lightning for half of the life that the monster has.</summary>
public sealed class HelmetFx : SpriteAniWorkBase
{
    private const float Half = 0.5f;

    protected override void ApplyResult()
    {
        if (Target.OrNone() is not MonsterBase monster) return;
        monster.AddDebuffState(ActorDebuffState.eForceBeHurted, true);
        monster.BeForceMagicalAttacked((int)(monster.Hp * Half), MagicType.eThunder, isBeatBack: false, needSound: false);
    }
}
