using Gorvath.Engine;

namespace Gorvath;

/// <summary>Puts mana into a monster, for whoever kills it.</summary>
public sealed class MagicGiftFx : SpriteAniWorkBase
{
    protected override void ApplyResult() => (Target.OrNone() as MonsterBase)?.GetMagicTag();
}
