using Gorvath.Engine;

namespace Gorvath;

/// <summary>Measures of an arch; the frame is the width of its stones.</summary>
internal readonly record struct Doorway(float X, float Foot, float Spring, float HalfWidth, float Rise)
{
    public float Frame { get; init; } = 19;
    public int Stones { get; init; } = 15;
    public bool HasKeystone { get; init; } = false;

    /// <summary>The colour that shines from far behind.</summary>
    public Color Depth { get; init; } = Color.Hex(0x1c4c52);
}
