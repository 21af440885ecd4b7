namespace Gorvath.Engine;

/// <summary>A sound that can be played. Its samples are rendered in the background when it is first heard.</summary>
public sealed class SoundClip
{
    /// <summary>Longer clips are music: some 10 MB a minute, so they stay only as long as they are played.</summary>
    private const double MostKept = 10;

    private readonly SoundRecipe recipe;
    private readonly SoundClip[] others;
    private int turn;
    private readonly WeakReference<RenderedSound> playing = new(null!);
    private RenderedSound? kept;
    private int isRendering;

    internal SoundClip(SoundRecipe recipe)
    {
        this.recipe = recipe;
        others = recipe.Take > 0 ? [] : [.. Enumerable.Range(1, recipe.Takes - 1).Select(take => new SoundClip(recipe with { Take = take }))];
        Frames = Sound.Frames(recipe.Seconds);
        DueFrames = Math.Min(Sound.Frames(recipe.Due), Frames);
    }

    public string Name => recipe.Name;

    /// <summary>Seconds until the next one may follow; the last tones may ring on beyond.</summary>
    public float Length => DueFrames / (float)Sound.Rate;

    /// <summary>The takes of this clip in turn, not one after the other, since each is a little higher; itself when there is only one.</summary>
    public SoundClip NextTake()
    {
        int count = others.Length + 1, next = turn++ % count;
        int take = next / 2 + next % 2 * ((count + 1) / 2); // 0 2 1 3
        return take == 0 ? this : others[take - 1];
    }

    internal SoundRecipe Recipe => recipe;
    internal bool IsKept => recipe.Seconds <= MostKept;
    internal int Frames { get; }
    internal int DueFrames { get; }

    /// <summary>Renders it now, on this thread, unless that has been done.</summary>
    internal RenderedSound Render()
    {
        if (Rendered is { } done) return done;
        var fresh = ClipRenderer.Render(recipe, Sounds.Instrument);
        if (IsKept) kept = fresh;
        playing.SetTarget(fresh);
        return fresh;
    }

    /// <summary>The samples, or null while they are being rendered.</summary>
    internal RenderedSound? Demand()
    {
        if (Rendered is { } done) return done;
        if (Interlocked.Exchange(ref isRendering, 1) == 0) Task.Run(RenderInBackground);
        return null;
    }

    private RenderedSound? Rendered => kept ?? (playing.TryGetTarget(out var still) ? still : null);

    private void RenderInBackground()
    {
        try
        {
            var fresh = Render();
            // Until a voice has taken it, nothing else holds a long clip.
            SoundMixer.Deliver(this, fresh);
            fresh.Complete(recipe);
            Volatile.Write(ref isRendering, 0);
        }
        catch (Exception e)
        {
            Log.Error($"The sound {Name} can't be rendered and stays silent", e); // and is not tried again
        }
    }
}
