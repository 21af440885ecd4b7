namespace Gorvath.Engine;

/// <summary>
/// In some passes of a tune some instruments rest. While one pass is heard, the next is written over what has been
/// played: a tune that repeats after four minutes takes no more memory than one pass of it.
/// </summary>
internal sealed class PassWriter(SoundRecipe recipe, Tune tune, short[] samples, float level)
{
    /// <summary>Written one at a time: a quarter of a pass takes a quarter of the memory to work on.</summary>
    public const int Pieces = 4;

    private int written; // pieces since the first pass
    private volatile bool isWriting;

    internal bool IsWriting => isWriting;

    /// <param name="frames">How much has been played since the first pass began.</param>
    public void Follow(long frames)
    {
        int played = (int)(frames * Pieces * 2 / samples.Length);
        if (isWriting || played <= written) return;
        isWriting = true;
        Task.Run(() =>
        {
            written = Math.Max(written, played - Pieces); // nothing was written while no one listened
            while (written < played) WriteNext();
            isWriting = false;
        });
    }

    internal void WriteNext()
    {
        int frames = samples.Length / 2, from = Start(written % Pieces), to = Start(written % Pieces + 1);
        int pass = (1 + written / Pieces) % tune.Passes;
        ClipRenderer.Renew(samples.AsSpan((from * 2)..(to * 2)), level, pass * frames + from, recipe, Sounds.Instrument);
        written++;
        int Start(int piece) => (int)((long)frames * piece / Pieces);
    }
}
