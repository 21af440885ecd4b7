/*
 * Trades 60 souls for the death of the available monsters. PaidAuxiliaryBase takes the payment and
 * AuxiliaryBase calls Work, which starts a burst of darts and empties the monsters' hit points
 * without waiting for it.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Kills every monster in sight.</summary>
public sealed class MonsterCleaner() : PaidAuxiliaryBase(soulCost: 60)
{
    private const int Darts = 12, Reach = 640;
    private const float FlySeconds = 1, TurnSeconds = 0.5f;

    protected override bool IsOfUse(Hero hero) => GameData.IsAnybodyMortal;

    protected override void Work(Hero hero)
    {
        // HelpBehavior runs the show, not this device; without a layer or a HelpBehavior the darts
        // are left out, but the kill still happens.
        if (hero.battleLayer3 is { } layer) HelpBehavior.GetInstance()?.Run(Throw(layer, Owner.Position));
        foreach (var monster in GameData.GetAvailableMonsterList()) monster.LoseAllHp();
    }

    /// <summary>Only to be seen: the monsters are dead already.</summary>
    private static IEnumerator<Wait> Throw(SceneObject layer, Vector2 from)
    {
        var darts = new List<SceneObject>();
        for (int i = 0; i < Darts; i++)
        {
            var dart = layer.AddSprite("monster_cleaner", from.X, from.Y, 18, 18).Owner;
            // Twelve darts lie 30 degrees apart: dart 3 gets -90 degrees, so it flies 640 straight
            // down.
            var (sin, cos) = MathF.SinCos(-i * MathF.Tau / Darts);
            dart.Add(new PositionTween { From = from, To = from + Reach * new Vector2(cos, sin), Duration = FlySeconds, PlaysAtOnce = true });
            dart.Add(new RotationTween { To = 360, Duration = TurnSeconds, Style = TweenStyle.Loop, PlaysAtOnce = true });
            darts.Add(dart);
            yield return Wait.Frame;
        }
        // Counted after the last dart has started, so that one can finish its flight too; the
        // endless spin ends only with Destroy.
        yield return Wait.Seconds(FlySeconds);
        darts.ForEach(static dart => dart.Destroy());
    }
}
