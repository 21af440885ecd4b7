/*
 * Registers a further group of effects, the last one that Register asks for. RegisterWaiting
 * builds them with Particle from the shared pieces of FxParts and Swarms. A swarm that differs
 * from its recipe is a copy made with "with", so the shared recipe keeps its values.
 */
using System.Numerics;
using Gorvath.Engine;
using static Gorvath.FxParts;

namespace Gorvath;

// What nothing in the game shows yet.
public static partial class FxTemplates
{
    /// <summary>Motes in the light of a door; they fly upward, and turn with it.</summary>
    private static readonly ParticleRecipe Motes = new()
    {
        Rate = 26, Life = (0.7f, 1.3f), Speed = (18, 42), Direction = (90, 16), Spawn = new Vector2(12), Size = (1.5f, 3.5f), EndSize = 0.5f,
        Color = Color.Hex(0xc8fff5, 0.9f), EndColor = Color.Hex(0x2a9a98, 0),
    };

    private static void RegisterWaiting()
    {
        Particle("morvane_shiny_end", 0.8f, Wave(0xfff0c0, 40, 0.6f),
            Swarm(Swarms.Sparks with { Burst = 22, Life = (0.6f, 1), Speed = (30, 90), Size = (3, 5), EndSize = 1 }), Heard("fx_coin"));
        // The part that adds TransferPalaceFx stands before Heard, because Heard looks for an
        // FxWorkBase that is already on the object.
        Particle("chuancong", 1.2f, Glow(0xb05aff, 150, 1.2f), Wave(0xd8a0ff, 120, 0.9f),
            Swarm(Swarms.Holy with { Burst = 30, Speed = (30, 90), Life = (0.7f, 1.2f), Color = Color.Hex(0xe0b0ff), EndColor = Color.Hex(0x8a4ac0, 0) }),
            static root => root.Add<TransferPalaceFx>(), Heard("fx_vanish"));
        Particle("door_light", Forever, Halo(0x8af4e6, 50), Swarm(Motes));
        // Differs from door_light in colours alone: rate, life, direction and sizes come from
        // Motes, so changing those there changes both doors.
        Particle("door_light_shop", Forever, Halo(0xffc860, 50), Swarm(Motes with { Color = Color.Hex(0xffe8a0), EndColor = Color.Hex(0xd29a1e, 0) }));
        Particle("destroy", 1.2f, Glow(0xff5a3a, 150, 1.2f), Burst("fx_fangs", 90, 1.2f), Swarm(Swarms.Stones with { Burst = 20 }), Heard("killa1"));
        Particle("destroy_circle", 1.4f, Wave(0xffb090, 260, 1), Glow(0xff5a3a, 600, 1.4f),
            Swarm(Swarms.Stones with { Burst = 60, Spawn = new Vector2(320, 260), Life = (0.5f, 1) }), Heard("killa2"));
        Particle("destroy_lighting", 0.6f, static root => root.AddSprite("fx_lightning", 0, 34, 60, 100),
            Glow(0xff8a7a, 80, 0.6f), Swarm(Swarms.Lightning), Heard("fx_spark"));
        Particle("forge", 0.9f, Glow(0xffb040, 110, 0.9f), Burst("fx_anvil", 44, 0.9f),
            Swarm(Swarms.Sparks with { Burst = 24, Life = (0.3f, 0.7f), Gravity = new Vector2(0, -160) }, 0, 12), Heard("fx_stone"));
        // The bolt is made inside the function, so each wave moves a sprite of its own. Without a
        // time no FxReaper is added to it.
        Particle("lighting_wave", Forever,
            static root => root.Add(new LightingWaveFx { appearTime = 0.3f, line = root.AddSprite("fx_bolt", 0, 0, 1, 16) }), Heard("fx_spark"));
    }
}
