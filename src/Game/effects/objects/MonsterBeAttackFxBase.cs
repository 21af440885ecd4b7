using Gorvath.Engine;

namespace Gorvath;

/// <summary>A blow on a monster: it jolts.</summary>
public sealed class MonsterBeAttackFxBase : FxWorkBase
{
    public override void BeginWork()
    {
        base.BeginWork();
        if (owner.OrNone() is MonsterBase monster) Jolt.Hit(monster.avatarComponent);
    }
}
