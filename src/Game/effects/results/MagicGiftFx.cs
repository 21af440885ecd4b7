using Gorvath.Engine;

namespace Gorvath;

/// <summary>From now on there is mana in it.</summary>
public sealed class MagicGiftFx : SpriteAniWorkBase
{
    protected override void ApplyResult() => (Target.OrNone() as MonsterBase)?.GetMagicTag();
}
