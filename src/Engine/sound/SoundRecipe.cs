namespace Gorvath.Engine;

/// <summary>What a clip or an instrument is made of.</summary>
internal sealed record SoundRecipe
{
    /// <summary>The shortest clip, and what is left for a tone to die away behind the last layer.</summary>
    private const float Margin = 0.02f;

    public required string Name { get; init; }

    /// <summary>File and line, for messages.</summary>
    public required string Place { get; init; }

    public List<SoundLayer> Layers { get; init; } = [];
    public Tune? Tune { get; set; }

    /// <summary>Its end leads into its beginning.</summary>
    public bool IsLoop { get; init; }

    /// <summary>How often a loop is heard before all begins again.</summary>
    public int Passes => IsLoop && Tune != null ? Tune.Passes : 1;

    /// <summary>Seconds; 0 takes what the layers need.</summary>
    public float Time { get; init; }

    /// <summary>Seconds that the room rings, and how much of it is heard.</summary>
    public float Room { get; init; } = 0.6f;
    public float Wet { get; init; }

    /// <summary>Decibels above or below the usual loudness.</summary>
    public float Loud { get; init; }

    /// <summary>How many versions there are, each with other noise and a little higher or lower, so that no two in a row are alike.</summary>
    public int Takes { get; init; } = 1;

    /// <summary>Which of them this is.</summary>
    public int Take { get; init; }

    /// <summary>How much of an instrument enters the room of the tune.</summary>
    public bool IsDry { get; init; }

    public float Tail => Wet > 0 ? Room * 0.9f : Margin;

    /// <summary>How long the clip lasts, known before it is rendered.</summary>
    public double Seconds
    {
        get
        {
            if (Time > 0) return Time;
            double end = Layers.Count == 0 ? 0 : Layers.Max(static layer => layer.End(0));
            if (Tune != null) end = Math.Max(end, Tune.Seconds);
            return IsLoop ? end : end + Tail;
        }
    }

    /// <summary>When what follows this clip begins: a tune may ring on into the next one.</summary>
    public double Due => Tune != null && !IsLoop ? Tune.Seconds : Seconds;
}
