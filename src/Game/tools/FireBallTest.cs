/*
 * Moves a shot at a steady speed, set once in OnStarted from the two positions, which must be
 * filled in before. OnStep moves it until it is near the end, then removes it and hits the
 * monster.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A shot to try out: it flies from start to end in 0.6 seconds, and burns the monster there.</summary>
public sealed class FireBallTest : Component
{
    private const float FlightTime = 0.6f, Near = 10;
    private const int Damage = 5;

    public Hero? hero;
    public Monster? monster;
    public Vector2 startPosition, endPosition;
    public SoundClip? beginAudio;
    public float rateX, rateY;

    protected override void OnStarted()
    {
        Log.Info($"hero:{hero}monster:{monster}");
        (rateX, rateY) = ((endPosition.X - startPosition.X) / FlightTime, (endPosition.Y - startPosition.Y) / FlightTime);
        AudioManager.GetInstance()?.PlaySoundFx(beginAudio, 1, true);
    }

    protected override void OnStep()
    {
        // Arrival is judged by X alone, within 10 units. At a distance of 300, rateX is 500 a
        // second.
        if (MathF.Abs(Owner.WorldPosition.X - endPosition.X) > Near)
        {
            Owner.Position += new Vector2(rateX, rateY) * Clock.Delta;
            return;
        }
        // The shot goes away even when the hero or the monster is gone and nobody is hit.
        Owner.Destroy();
        if (!hero.Exists() || !monster.Exists()) return;
        monster.BeMagicalAttacked(hero, Damage, MagicType.eFire, EquipSlot.eMainHand, isBeatBack: true, needSound: true);
    }
}
