namespace Gorvath.Engine;

/// <summary>One line of a recipe: a tone with its shape in time. content/sounds/README.md explains the options.</summary>
internal sealed class SoundLayer
{
    public required ToneKind Kind { get; init; }

    /// <summary>When it begins and how long it lasts, in seconds; a length of 0 lasts as long as the note.</summary>
    public float At { get; init; }
    public float Time { get; init; }

    /// <summary>1 is equally loud for every layer, whatever its tone.</summary>
    public float Volume { get; init; } = 1;
    public float Pan { get; init; }

    /// <summary>Hertz; null takes the pitch of the note.</summary>
    public Slide? Pitch { get; init; }

    /// <summary>Times the pitch.</summary>
    public Slide? Ratio { get; init; }

    public float Attack { get; init; } = 0.003f;

    /// <summary>How steeply it fades over its time; 0 holds it.</summary>
    public float Fall { get; init; } = 3;
    public float Release { get; init; } = 0.02f;

    /// <summary>A hand stops the string this long after the note; 0 lets it ring.</summary>
    public float Damp { get; init; }

    /// <summary>The pitch swings by so many half tones, so often a second.</summary>
    public float WobbleDepth { get; init; }
    public float WobbleRate { get; init; } = 5;
    public float TremorDepth { get; init; }
    public float TremorRate { get; init; } = 8;

    /// <summary>A second wave bends the phase: its pitch as a ratio, and how far it bends.</summary>
    public float BendRatio { get; init; }
    public Slide? Bend { get; init; }

    public Slide? Low { get; init; }
    public Slide? High { get; init; }
    public Slide? Band { get; init; }
    public float Resonance { get; init; } = 0.8f;

    /// <summary>Vowels that a throat forms one after the other, and how large the creature is; 1 is a human.</summary>
    public string Vowels { get; init; } = "";
    public float Size { get; init; } = 1;

    public float Drive { get; init; }

    /// <summary>How hard a string or a body is struck: 0 is a soft finger, 1 a hammer.</summary>
    public float Bright { get; init; } = 0.5f;

    /// <summary>One to four copies side by side, spread over so many half tones and over both ears.</summary>
    public int Copies { get; init; } = 1;
    public float Spread { get; init; } = 0.15f;

    public int Repeat { get; init; } = 1;
    public float Every { get; init; } = 0.1f;

    /// <summary>Half tones up, and the factor of the volume, from one repeat to the next.</summary>
    public float Step { get; init; }
    public float Fade { get; init; } = 1;

    /// <summary>How far repeats stray from their moment and pitch; 1 is as far as the next one.</summary>
    public float Stray { get; init; }

    public float End(float note) => At + (Repeat - 1) * Every * (1 + Stray) + Length(note);

    public float Length(float note) => Time <= 0 ? note + Release : Damp > 0 && note > 0 ? MathF.Min(Time, note + Damp) : Time;
}
