namespace Gorvath.Engine;

/// <summary>The form of all samples: two channels, left and right in turn.</summary>
internal static class Sound
{
    /// <summary>Frames a second; a frame is one sample for each ear.</summary>
    public const int Rate = 44100;

    public static int Frames(double seconds) => (int)Math.Round(seconds * Rate);
}
