/*
 * Registers by name the effects that travel, each as a list of small builders that add parts to a
 * root object. Flight builds rewards on a PositionFxBase mover, while Missile and Magic build
 * monsters' shots on a shared CurveAnimation. The mover brings the object to its goal, and the
 * component beside it acts on the arrival. Targets and damage are not set here; whoever shows an
 * effect has to fill them in.
 */
using System.Numerics;
using Gorvath.Engine;
using static Gorvath.FxParts;

namespace Gorvath;

// What flies: rewards to where they are kept, missiles to whom they strike.
public static partial class FxTemplates
{
    private const float Landed = 0.1f, SoulLeaves = 0.15f;
    /// <summary>
    /// Share of the way against share of the bow. Both ends are 0, so a bent flight still starts
    /// and lands exactly on its points; with a bow of 40 it is 40 units off at 35% of the way and
    /// 28 at 70%.
    /// </summary>
    private static readonly Vector2[] Wide = [new(0, 0), new(0.35f, 1), new(0.7f, 0.7f), new(1, 0)];

    private static void RegisterFlights()
    {
        Flight<SoulFlyFx>("add_soul", null, "fx_soul", 0.75f, 34,
            Late(SoulLeaves, Halo(0x8af4e6, 26), Picture("mark_soul", 13), Swarm(Swarms.Trail(0xa0fff0))));
        // The negative bow bends to the other side than the soul's, so the two part on the way
        // when they fly between the same points.
        Flight<ManaFlyFx>("add_mp", null, "fx_soul", 0.7f, -24, Late(SoulLeaves, Halo(0x74a8ff, 26), Picture("fx_mana", 12), Swarm(Swarms.Trail(0x8ab8ff))));
        Flight<HpFlyFx>("add_hp", "fx_take", "fx_heal", 0.7f, 28, Halo(0xff5a6a, 26), Picture("mark_heart", 13), Swarm(Swarms.Trail(0xff8a8a)));
        Flight<MoneyFlyFx>("money_animat", "fx_take", "fx_coin", 0.65f, 40,
            Picture("coin", 13, -4, 3), Picture("coin", 12, 5, 0), Picture("coin", 11, -1, -5), Swarm(Swarms.Trail(0xffe08a)));
        Flight<KeyFlyFx>("key_animation", "fx_take", "fx_coin", 0.65f, 30, Halo(0xffd050, 30), Picture("key", 18), Swarm(Swarms.Trail(0xffe08a)));
        Flight<CoinAtkFlyFx>("money_atk_animat", null, "fx_coin", 0.4f, 16, Picture("coin", 15), Swarm(Swarms.Trail(0xffe08a)));
        // The inner Add runs first, so the mover is already on the root when the staff's component
        // receives it. The 0.25 seconds are for one leap, not for the whole chain.
        Particle("hit_magic", Forever, Halo(0xd8b0ff, 30), Picture("mark_magic", 15), Swarm(Swarms.Trail(0xd8b0ff)), static root =>
            root.Add(new ForceStaffFx { positionAnimation = root.Add(new PositionFxBase { totalTime = 0.25f, easeType = Easing.Out }) }), Heard("fx_magic"));
        // The curve takes 0.6 seconds of the 0.7, so it arrives before the effect is gone.
        Particle("add_soul_to_amor", 0.7f, Halo(0x8af4e6, 24), Picture("mark_soul", 11), Swarm(Swarms.Trail(0xa0fff0)),
            static root => root.Add(new CurveAnimation { totalTime = 0.6f, animationCurve = Wide, pointDistance = 20 }));
    }

    /// <summary>
    /// A Missile can show frames and an impact, as RemoteMonsterAttackAni decides by the shooter's
    /// attack mode; a Magic shot bursts whoever shot it.
    /// </summary>
    private static void RegisterShots()
    {
        Missile("arrow_ani", "fx_arrow", Picture("fx_arrow", 26));
        Missile("axe_ani", "fx_wind", static root => Spin(root, "fx_axe", 24));
        Missile("bangchui_ani", "fx_wind", static root => Spin(root, "fx_mace", 24));
        Missile("fireball_ani", "fx_fire", static root => root.Add(new Sprite("fx_fireball", 24, 24)), Swarm(Swarms.Trail(0xffb040)));
        Magic("hit_ice_guai", "fx_ice", Halo(0x7ac8ff, 30), Picture("fx_ice", 24), Swarm(Swarms.Trail(0xc8f0ff)));
        Magic("hit_lighting_guai", "fx_spark", Halo(0xc8c8ff, 30), Picture("mark_bolt", 20), Swarm(Swarms.Trail(0xe0e0ff)));
    }

    /// <param name="launch">The clip of its departure: a click is answered at once.</param>
    /// <param name="landing">The clip of its arrival.</param>
    /// <param name="bow">Units that it leaves the straight way.</param>
    private static void Flight<T>(string name, string? launch, string landing, float seconds, float bow, params Action<SceneObject>[] parts)
        where T : PositionFxBase, new()
    {
        Particle(name, Landed, [.. parts, Fly, Heard(launch, landing)]);

        // Runs once for each root built, so no two flights share a mover. It can't be static like
        // the other builders, since it captures the time and the bow.
        void Fly(SceneObject root) => root.Add(new T { totalTime = seconds, pointDistance = bow, animationCurve = Wide, easeType = Easing.InOut });
    }

    private static void Missile(string name, string launch, params Action<SceneObject>[] parts) =>
        Sheet(name, Forever, [.. parts, static root => root.Add<RemoteMonsterAttackAni>(), Heard(launch), Shoot]);

    private static void Magic(string name, string launch, params Action<SceneObject>[] parts) =>
        Particle(name, Forever, [.. parts, static root => root.Add<RemoteMonsterAttackFx>(), Heard(launch), Shoot]);

    /// <summary>
    /// Sets neither curve nor pointDistance, unlike Throw, so a shot is given no bow.
    /// </summary>
    private static void Shoot(SceneObject root) => root.Add(new CurveAnimation { useSpeed = true, totalTime = 0.4f, speed = 700, easeType = Easing.Linear });
}
