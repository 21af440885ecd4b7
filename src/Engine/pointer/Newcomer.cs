namespace Gorvath.Engine;

/// <summary>
/// Something that comes up under the hand: a window, stairs below a cover, another board. A click that was already on its
/// way does nothing to it, nor to what lies inside it. The right button only asks, so it need not wait.
/// </summary>
public sealed class Newcomer : Component
{
    /// <summary>So long clicks go on that were begun before it was seen.</summary>
    public const float Unforeseen = 1;

    /// <summary>The hand has asked for it, but may click twice.</summary>
    public const float AskedFor = 0.5f;

    private double readyAt;

    /// <summary>How long it takes no click. Unless it is set, this depends on whether the player has brought it up himself.</summary>
    public float? Seconds { get; init; }

    /// <summary>What a click does that comes too soon: nothing, but the player may be told.</summary>
    public Action? Refused { get; init; }

    /// <summary>A click on this object would be meant for what was there before.</summary>
    public static bool Holds(SceneObject? one) => Above(one) != null;

    /// <summary>Because of which a click on this object does nothing yet.</summary>
    internal static Newcomer? Above(SceneObject? one)
    {
        for (; one != null; one = one.Parent)
        {
            if (one.Get<Newcomer>() is { IsOn: true } newcomer && Clock.RealTime < newcomer.readyAt) return newcomer;
        }
        return null;
    }

    /// <summary>It means something else from now on.</summary>
    /// <param name="isUnasked">The player has not asked for it, though his click has led to it.</param>
    public void Begin(bool isUnasked = false) => readyAt = Clock.RealTime + (Seconds ?? (Input.IsAnswering && !isUnasked ? AskedFor : Unforeseen));

    protected override void OnEnabled() => Begin();
}
