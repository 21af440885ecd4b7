using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Lightning from left to right, as long as it is asked for.</summary>
public sealed class BoltLook : Look
{
    private const float Step = 11;

    /// <summary>How far each bend leaves the straight way, in halves of the height.</summary>
    private static readonly float[] Bends = [0.7f, -0.5f, 0.25f, -0.9f, 0.55f, -0.2f, 0.85f, -0.65f];

    public override Vector2 Size => new(120, 16);

    public override float Overhang => 6;

    public override void Draw(Painter painter, Vector2 size)
    {
        float end = size.X / 2;
        int steps = Math.Max((int)(size.X / Step), 2);
        var bolt = new Shape().Move(-end, 0);
        for (int i = 1; i < steps; i++) bolt.Line(-end + size.X * i / steps, Bends[i % Bends.Length] * size.Y / 2);
        bolt.Line(end, 0);
        painter.Stroke(bolt, Color.Hex(0x6a7ae0, 0.8f), 7, blur: 3);
        painter.Stroke(bolt, Color.Hex(0xb8c4ff), 3);
        painter.Stroke(bolt, Color.Hex(0xfffce8), 1.4f);
    }
}
