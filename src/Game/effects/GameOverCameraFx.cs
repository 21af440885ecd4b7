using Gorvath.Engine;

namespace Gorvath;

/// <summary>Takes colour and sharpness from the whole picture, a moment after it has begun. Off until then.</summary>
public sealed class GameOverCameraFx : Component
{
    public float delay = 0.5f, duration = 0.5f;

    // At the end of the fade.
    public float grayScale = 1, lightScale = 1;

    /// <summary>Each pass over the picture spreads a point so many canvas units farther than the one before; the first not at all.</summary>
    public float blurSize = 1;
    public int blurIterations = 3;

    private float mTimer;

    public GameOverCameraFx() => Enabled = false;

    public void Begin()
    {
        mTimer = 0;
        Renderer.Lens = null;
        Enabled = true;
    }

    public void End() => Enabled = false;

    protected override void OnStep()
    {
        mTimer += Clock.Delta;
        float t = Math.Clamp((mTimer - delay) / duration, 0, 1);
        float squares = 0; // spreads add up by their squares
        for (int i = 0; i < blurIterations; i++) squares += i * i;
        Renderer.Lens = t == 0 ? null : new Lens(t * grayScale, 1 + t * (lightScale - 1), t * blurSize * MathF.Sqrt(squares));
    }

    protected override void OnDisabled() => Renderer.Lens = null;
}
