using Gorvath.Engine;

namespace Gorvath;

/// <summary>Removes the object when its frames have been shown.</summary>
public sealed class SpriteAnimationAutoDestroy : Component
{
    /// <summary>Also a loop ends then.</summary>
    public bool forceDestroy;

    /// <summary>Seconds.</summary>
    public float forceDestroyDelay = 3;
    public FrameSequence? ani;

    private float mDelayCount;

    protected override void OnStarted() => ani = Get<FrameSequence>();

    protected override void OnStep()
    {
        if (forceDestroy) mDelayCount += Clock.Delta;
        if (ani is not { IsPlaying: true } || forceDestroy && mDelayCount >= forceDestroyDelay) Owner.Destroy();
    }
}
