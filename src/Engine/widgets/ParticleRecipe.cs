using System.Numerics;

namespace Gorvath.Engine;

/// <summary>What a swarm of particles looks like. Lengths are canvas units, times seconds, angles degrees.</summary>
public sealed record ParticleRecipe
{
    /// <summary>All at once at the beginning.</summary>
    public int Burst { get; init; }

    /// <summary>New ones a second, for <see cref="Duration"/> seconds (0: as long as it is on).</summary>
    public float Rate { get; init; }
    public float Duration { get; init; }

    public (float Low, float High) Life { get; init; } = (0.5f, 1);
    public (float Low, float High) Speed { get; init; } = (20, 40);

    /// <summary>Where they fly: the middle direction (0 is right, 90 up) and how far it spreads to both sides.</summary>
    public (float Middle, float Spread) Direction { get; init; } = (90, 180);
    public Vector2 Gravity { get; init; }

    /// <summary>The share of the speed that is lost in a second.</summary>
    public float Drag { get; init; }

    /// <summary>They begin anywhere within this box around the object.</summary>
    public Vector2 Spawn { get; init; }

    public (float Low, float High) Size { get; init; } = (2, 4);
    public float EndSize { get; init; }
    public Color Color { get; init; } = Color.White;
    public Color EndColor { get; init; } = new(255, 255, 255, 0);
    public (float Low, float High) Spin { get; init; }

    /// <summary>They hang in the air where they were made when the object moves on.</summary>
    public bool StaysBehind { get; init; }

    /// <summary>So slow and small that every second picture shows them well enough: for those that never end.</summary>
    public bool IsCalm { get; init; }

    /// <summary>A sprite's name; empty for soft dots.</summary>
    public string Sprite { get; init; } = "";
}
