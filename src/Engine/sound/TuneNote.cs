namespace Gorvath.Engine;

/// <summary>A note of a tune: its moment and length in seconds, its pitch in half tones (60 is the middle C).</summary>
internal readonly record struct TuneNote(float At, float Length, float Pitch, float Volume);
