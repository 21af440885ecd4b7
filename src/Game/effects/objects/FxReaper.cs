using Gorvath.Engine;

namespace Gorvath;

/// <summary>Removes an effect that has been seen: its time is over, its particles are gone, and its last step has run.</summary>
public sealed class FxReaper : Component
{
    /// <summary>Whatever holds it up, after this many seconds more it goes.</summary>
    private const float Patience = 10;

    /// <summary>How long its pictures need.</summary>
    public float seconds;

    private float age;
    private bool hasLanded;

    protected override void OnStep()
    {
        age += Clock.Delta;
        bool isAtWork = Get<FxWorkBase>() is { hasDoneEnd: false };
        if (!hasLanded && !isAtWork && (age >= seconds || Get<PositionFxBase>() != null)) Land();
        if (age < seconds) return;
        bool isBusy = isAtWork || Owner.All<Particles>().Any(static swarm => swarm.IsAlive);
        if (!isBusy || age > seconds + Patience) Owner.Destroy();
    }

    /// <summary>What has landed is no longer seen; only its trail fades.</summary>
    private void Land()
    {
        hasLanded = true;
        foreach (var look in Owner.All<Sprite>()) look.Owner.SetActive(look.Owner == Owner);
        foreach (var swarm in Owner.All<Particles>()) swarm.StopEmitting();
    }
}
