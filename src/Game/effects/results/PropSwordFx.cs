using Gorvath.Engine;

namespace Gorvath;

/// <summary>A blow of all the life that the monster has. Armor doesn't help.</summary>
public sealed class PropSwordFx : SpriteAniWorkBase
{
    protected override void ApplyResult()
    {
        if (Target.OrNone() is { } struck) struck.BeForcePhysicalAttacked(struck.Hp, isBeatBack: false, needSound: false);
    }
}
