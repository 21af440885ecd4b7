/*
 * Registers by name what the hero's skills show, in three kinds. Flying spells pair Throw with a
 * component that strikes on landing. Signs such as the holy sanction hold a component that acts
 * when its time is over. The rest are pictures with a fixed life, or lasting ones that whoever
 * shows them must take away.
 */
using System.Numerics;
using Gorvath.Engine;
using static Gorvath.FxParts;

namespace Gorvath;

// What the hero's skills look like.
public static partial class FxTemplates
{
    /// <summary>Until the balls of the fire rain fly apart.</summary>
    private const float FireGathers = 1.5f;

    private static void RegisterSkills()
    {
        // FireballFx may strike several times after landing, so it ends the effect itself. Its dmg
        // is 0 and multi 1 until the caster sets them.
        Particle("fire_ball", Forever, Halo(0xff8a3a, 40), Picture("fx_fireball", 30), Swarm(Swarms.Trail(0xffb040)),
            static root => root.Add<FireballFx>(), Throw, Heard("fx_fire"));
        // The violet trail is a first look: at the start HeroMissileSkillFx swaps it for one of
        // the three materials, violet among them.
        Particle("skill_mn_1", Forever, Halo(0xd8b0ff, 30), Picture("mark_magic", 15), Swarm(Swarms.Trail(0xd8b0ff)),
            static root => root.Add(new HeroMissileSkillFx { materials = [Swarms.Trail(0xd8b0ff), Swarms.Trail(0xa8a0ff), Swarms.Trail(0xffb0e8)] }),
            Throw, Heard("fx_magic"));
        // The life of 1.5 seconds cuts the picture's 2.2 short, so the sigil is still showing when
        // it vanishes. It shares FireGathers with the hero's glow below, so both end together.
        Sheet("hexagram", FireGathers, Halo(0xff5a3a, 200), Burst("fx_sigil", 150, 2.2f));
        Particle("skill_mn_2_hero", FireGathers, Halo(0xff8a3a, 90), Swarm(Swarms.Flames with { Rate = 30 }));
        // The trail emits for 0.9 seconds and the ball goes at 1.1, before the template's own 1.2
        // are over; the last sparks have 0.2 seconds to fade.
        Particle("skill_mn_2_Fireball", 1.2f, Picture("fx_fireball", 26), Swarm(Swarms.Trail(0xffb040) with { Duration = 0.9f }),
            static root => root.DestroyAfter(1.1f));
        Particle("skill_mn_2_bigboon", 0.9f, Glow(0xff8a3a, 260, 0.8f), Wave(0xffd0a0, 240, 0.7f), Swarm(Swarms.Flames with { Burst = 40, Speed = (60, 220) }));
        Particle("sheep_smoke", 0.6f,
            Swarm(Swarms.Smoke with { Burst = 16, Color = Color.Hex(0xf0f0ff, 0.7f), EndColor = Color.Hex(0xc0c0e0, 0) }), Heard("fx_vanish"));
        Particle("relive", 1, Glow(0x9affa0, 100, 1),
            Swarm(Swarms.Holy with { Burst = 18, Color = Color.Hex(0xc8ffb0), EndColor = Color.Hex(0x3e8a44, 0) }), Heard("fx_heal"));
        // Burst 0 with a rate turns the swarm from one puff into a stream: 40 a second for 1.2
        // seconds, about 48 bats.
        Particle("skill_xxg_2_BatsCloud", 1.6f, Swarm(Swarms.Bats with
        {
            Burst = 0, Rate = 40, Duration = 1.2f, Spawn = new Vector2(300, 20), Speed = (80, 190), Direction = (90, 30), Life = (1, 1.6f),
        }));
        Particle("skill_xxg_2_blood_npc", 0.6f, Glow(0xff3a4a, 50), Swarm(Swarms.Blood), Heard("fx_bite"));
        // Small flames that keep coming, 14 a second. No part here ends them.
        Sheet("atk_ex_ani", Forever, Halo(0xff5a3a, 40), Swarm(Swarms.Flames with { Burst = 0, Rate = 14, Size = (1.5f, 3) }));
        Shape("druid_bear", 0xffb060);
        Shape("druid_wolf", 0xa0c0ff);
        Shape("druid_snake", 0xa0ff90);
        // The damage is HolySanctionFx.dmg, 0 until the caster sets it, and it falls 0.6 seconds
        // after the start.
        Sheet("holy_sanction", Forever, Glow(0xfff0a0, 60, 0.6f), Burst("fx_verdict", 34, 0.7f), Swarm(Swarms.Holy),
            static root => root.Add<HolySanctionFx>(), Heard("fx_holy"));
        Sheet("butcher_cutcow", Forever, Burst("fx_cleaver", 38, 0.7f, turn: -30), Swarm(Swarms.Blood),
            static root => root.Add<ButcherCutdownFx>(), Heard("fx_slash"));
        // The mana goes in at the end, and just into a MonsterBase; with another target the sign
        // is merely seen.
        Sheet("item_dlc_unstable_crystal", Forever, Glow(0x74a8ff, 60, 0.6f), Swarm(Swarms.Frost), static root => root.Add<MagicGiftFx>(), Heard("fx_magic"));
        // From here on the effects have a fixed life and no component that acts. Whatever the
        // skill does must happen elsewhere.
        Sheet("succubus_skill_ani", 0.8f, Glow(0xff7ac0, 90, 0.8f), Burst("mark_heart", 40, 0.8f));
        Sheet("dragonmen_skill", 0.6f, Glow(0xff8a3a, 70), Swarm(Swarms.Flames with { Burst = 20 }));
        Sheet("item_dlc2_revenge", 0.7f, Glow(0xff3a3a, 90, 0.7f), Burst("fx_claws", 50, 0.7f), Heard("fx_slash"));
        Sheet("item_dlc2_wind", 0.6f, Burst("fx_wind", 36, 0.6f), Swarm(Swarms.Dust));
        Sheet("item_dlc2_mark_trap", 0.7f, Glow(0xd0a0ff, 50, 0.7f), Burst("mark_eye", 26, 0.7f));
        Sheet("item_dlc2_deep_frost", 0.7f, Glow(0x7ac8ff, 70, 0.7f), Burst("mark_ice", 36, 0.7f), Swarm(Swarms.Frost with { Burst = 18 }), Heard("fx_ice"));
        Sheet("item_dlc2_necromancer_mania", 0.6f, Glow(0xb05aff, 60, 0.6f), Burst("mark_skull", 30, 0.6f), Heard("fx_dark"));
    }

    /// <summary>
    /// One look for each of the druid's shapes; the colour alone tells them apart.
    /// </summary>
    private static void Shape(string name, uint color) => Sheet(name, 0.8f, Glow(color, 110, 0.8f), Wave(color, 90), Swarm(Swarms.Smoke));

    /// <summary>
    /// Takes 0.45 seconds over any distance, starting slowly and bowing up to 30 units. The hammer
    /// among the props uses it too, so a change here alters its flight as well.
    /// </summary>
    private static void Throw(SceneObject root) =>
        root.Add(new CurveAnimation { totalTime = 0.45f, animationCurve = Wide, pointDistance = 30, easeType = Easing.In });
}
