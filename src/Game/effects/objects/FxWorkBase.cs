using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// An effect with three steps: it begins, it plays, and it ends as soon as <see cref="CheckEnd"/> says so. What it does to the
/// game happens in its last step. Whoever makes it fills the fields before its first frame.
/// </summary>
public class FxWorkBase : Component
{
    private const float WideRatio = 1.7f, WideSize = 1.2f;

    public SoundClip? beginAudio, playAuido, endAudio;

    /// <summary>Who causes it; the object it sits on is <c>Owner</c>.</summary>
    public Actor? owner;

    /// <summary>Null on a board that the hero has left: he may have been carried out, and nobody there is struck any more.</summary>
    public Actor? Target { get => field is { IsHere: true } ? field : null; set; }

    /// <summary>Places on the layer of the effect.</summary>
    public Vector2 StartPos { get; set; }
    public Vector2 EndPos { get; set; }

    public bool hasDoneCenter, hasDoneEnd;

    /// <summary>Its particles have died out.</summary>
    public virtual bool CheckEnd() => !Owner.All<Particles>().Any(static swarm => swarm.IsAlive);

    public virtual void BeginWork() => Play(beginAudio);

    public virtual void PlayWork()
    {
        hasDoneCenter = true;
        Play(playAuido);
    }

    public virtual void EndWork()
    {
        hasDoneEnd = true;
        Play(endAudio);
    }

    protected override void OnStarted()
    {
        if (Screen.Ratio > WideRatio)
        {
            foreach (var swarm in Owner.All<Particles>()) swarm.StartSize *= WideSize;
        }
        BeginWork();
    }

    protected override void OnStep()
    {
        if (!hasDoneEnd && CheckEnd()) EndWork();
        else if (!hasDoneCenter) PlayWork();
    }

    protected static void Play(SoundClip? clip) => AudioManager.GetInstance()?.PlaySoundFx(clip);
}
