using Gorvath.Engine;

namespace Gorvath;

/// <summary>The statue of a god before the descent.</summary>
public sealed class GodSelectItem : Component
{
    public required GodType type;
    public required Sprite sprite;
}
