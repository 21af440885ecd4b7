/*
 * Fills Templates with a building function for each effect, under the path that GameData makes of
 * its name. Register runs the groups one after another; they describe an effect as a name, a time
 * and a list of parts, and pass it through Particle, Sheet or Hit to Add. A part is a function
 * that puts something on the object it is given. Nothing is built during registration: parts run
 * when a template's function is called, in the order they are written, which matters to Heard.
 */
using System.Numerics;
using Gorvath.Engine;
using static Gorvath.FxParts;

namespace Gorvath;

/// <summary>All effects by name: what each consists of, and how long it is seen at least.</summary>
public static partial class FxTemplates
{
    /// <summary>
    /// Fails the test seconds &gt; 0 in Add, so no FxReaper is attached.
    /// </summary>
    private const float Forever = 0;

    /// <summary>
    /// A new group has to be called here, or asking for its effects by path finds nothing
    /// registered by this class.
    /// </summary>
    public static void Register()
    {
        RegisterHits();
        RegisterWords();
        RegisterActors();
        RegisterStates();
        RegisterBoard();
        RegisterBars();
        RegisterFlights();
        RegisterShots();
        RegisterSkills();
        RegisterProps();
        RegisterWaiting();
    }

    /// <summary>
    /// Blows on monsters go through Hit, which adds their common component and time; those on the
    /// hero, and effects without that component, use Particle directly.
    /// </summary>
    private static void RegisterHits()
    {
        Hit("hit_normal_single", Burst("fx_slash", 34, turn: -20), Swarm(Swarms.Blood));
        Hit("hit_normal_double", Burst("fx_slash_double", 36), Swarm(Swarms.Blood));
        // Blood is copied with 14 drops in place of 8; its life, speed, fall and colours stay
        // those of the recipe.
        Hit("hit_critical", Glow(0xffb040, 64), Burst("fx_burst", 46, 0.45f), Burst("fx_slash_double", 38),
            Swarm(Swarms.Blood with { Burst = 14 }), Swarm(Swarms.Sparks));
        Hit("hit_fm_fire_guai", Glow(0xff8a3a, 60), Burst("mark_flame", 28, 0.45f), Swarm(Swarms.Flames));
        Hit("hit_fm_ice_guai", Glow(0x7ac8ff, 60), Burst("mark_ice", 28, 0.45f), Swarm(Swarms.Frost));
        Hit("hit_fm_lighting_guai", Glow(0xc8c8ff, 64), Burst("fx_lightning", 40), Swarm(Swarms.Lightning));
        Hit("Bats", Swarm(Swarms.Bats), Heard("fx_bite"));
        Particle("magic_burst", 0.35f, Glow(0xd0c8ff, 70, 0.3f), Wave(0xd0c8ff, 56, 0.3f));
        Particle("hit_hero", 0.4f, Burst("fx_claws", 46), Swarm(Swarms.Blood), Heard("hero_hurt"));
        Particle("hit_lighting_hero", 0.4f, Glow(0xc8c8ff, 80), Burst("fx_lightning", 48), Swarm(Swarms.Lightning), Heard("fx_spark"));
        Particle("hit_gomel", 0.4f, Burst("fx_slash", 30), Swarm(Swarms.Dust), Heard("fx_slash"));
        Particle("loss_blood", 0.5f, Swarm(Swarms.Blood with { Burst = 4, Speed = (15, 40) }));
    }

    /// <summary>The Russian and the Chinese variant have their own names; the word follows the player's language.</summary>
    private static void RegisterWords()
    {
        // Three rounds of four effects make twelve templates, such as hit_font_miss,
        // hit_font_miss_ru and hit_font_miss_cn. The variants share their text keys, so a change
        // here reaches them all.
        foreach (string language in (string[])["", "_ru", "_cn"])
        {
            Particle("hit_font_miss" + language, 0.8f, Word("at_fx_miss", 0xc8d4e8));
            Particle("hit_font_block" + language, 0.8f, Burst("mark_shield", 22, 0.5f, y: -6), Word("at_fx_block", 0xffe0a0));
            Particle("hit_font_IMMUNE" + language, 0.8f, Word("at_fx_immune", 0xd0b0ff));
            Particle("font_level_up" + language, 1.8f, static root => root.Add(new Panel { Depth = 2 }), OverBoard( // above the numbers of the blow
                Glow(0xffc850, 190, 1.2f), Wave(0xffe0a0, 200, 0.9f), Swarm(Swarms.Stars with { Burst = 22 }), Word("at_fx_level_up", 0xffd98a, 3.4f, 1.5f)));
        }
    }

    /// <summary>
    /// The name and the choice between Particle and Sheet together decide the path, so neither can
    /// change without whoever asks for the effect.
    /// </summary>
    private static void RegisterActors()
    {
        Particle("monster_dead", 0.75f, Late(0.12f, Swarm(Swarms.Smoke), Burst("mark_skull", 24, 0.6f, y: 4)));
        Particle("boss_crack", 0.5f, Glow(0xffe6a0, 80), Burst("fx_burst", 30), Swarm(Swarms.Sparks with { Burst = 12 }), Swarm(Swarms.Stones));
        Particle("boss_light", 2.1f, OverBoard(Glow(0xffc850, 760, 1.6f), Swarm(Swarms.GoldRain, 0, 130)));
        // The stars live 1.7 at the longest, which stays below the 2.1 seconds after which the
        // whole effect is removed. Whoever lengthens their life has to raise that time too.
        Particle("boss_dead", 2.1f, Trophy("fx_rays", 380, turn: 30), Glow(0xfffbe8, 320, 0.7f), Wave(0xffffff, 210, 0.5f), Wave(0xffd98a, 360, 0.9f),
            Swarm(Swarms.Stones with { Burst = 26, Speed = (80, 230) }),
            Swarm(Swarms.Stars with { Burst = 34, Speed = (90, 300), Drag = 1.6f, Size = (10, 19), EndSize = 5, Life = (0.9f, 1.7f) }),
            Trophy("run_won", 118), Heard("fx_boom"));
        Particle("shield_broken", 0.6f, Burst("fx_shield_broken", 34, 0.6f), Swarm(Swarms.Sparks));
        Particle("shield_guai", 0.6f, Glow(0x8ab8ff, 60, 0.6f), Burst("mark_shield", 30, 0.6f), Heard("fx_holy"));
        Particle("monster_reborn", 0.8f, Glow(0x9affa0, 70, 0.8f), Wave(0x9affa0, 60), Swarm(Swarms.Poison), Heard("fx_summon"));
        Particle("silence", 0.8f, Burst("fx_silence", 44, 0.8f), Heard("fx_dark"));
        Particle("boss_apear", 0.9f, Glow(0xb05aff, 110, 0.8f), Wave(0xd8a0ff, 120, 0.7f), Swarm(Swarms.Smoke));
        Particle("boss_diapear", 0.6f, Swarm(Swarms.Smoke), Glow(0x6a3aa0, 70), Heard("fx_vanish"));
        Particle("nangua_dead", 0.7f, Glow(0xff8a3a, 90), Burst("fx_burst", 60, 0.5f), Swarm(Swarms.Flames), Heard("fx_boom"));
        // The same parts as nangua_dead under a second name; a change to one has to be repeated in
        // the other.
        Particle("nangua_dead_cn", 0.7f, Glow(0xff8a3a, 90), Burst("fx_burst", 60, 0.5f), Swarm(Swarms.Flames), Heard("fx_boom"));
        Sheet("big_boom", 0.7f, Glow(0xff8a3a, 120), Wave(0xffd0a0, 110), Burst("fx_burst", 70, 0.5f),
            Swarm(Swarms.Flames with { Burst = 24 }), Swarm(Swarms.Smoke), Heard("fx_boom"));
        Sheet("quik_kill", 0.7f, Glow(0xff3a4a, 70, 0.6f), Burst("mark_skull", 36, 0.7f), Swarm(Swarms.Blood), Heard("fx_slash"));
    }

    private static void RegisterBoard()
    {
        Particle("solo_smoke_ani", 0.5f, Swarm(Swarms.Dust), Swarm(Swarms.Stones));
        // CrushGridFx is added before Heard runs, so that Heard can hand it the clip if it is an
        // FxWorkBase.
        Particle("x_slicy", 0.5f, static root => root.Add<CrushGridFx>(), Burst("fx_slash_double", 46, 0.4f),
            Swarm(Swarms.Sparks), Swarm(Swarms.Stones), Heard("fx_slash"));
        Particle("transfer_fx", 1.2f, Glow(0x5affd0, 110, 1.1f), Wave(0xa0fff0, 90, 0.8f),
            Swarm(Swarms.Holy with { Burst = 26, Speed = (25, 80), Color = Color.Hex(0xc8fff5), EndColor = Color.Hex(0x2a9a98, 0) }), Heard("fx_summon"));
        Particle("boom", 0.7f, Glow(0xff9a3a, 110), Wave(0xffd0a0, 90), Burst("fx_burst", 62, 0.5f),
            Swarm(Swarms.Flames), Swarm(Swarms.Smoke), Heard("fx_boom"));
        Particle("skeleton", Forever, Picture("monster_mark", 18, 9, -9));
        Particle("trap_warming", Forever, Picture("trap_mark", 18, 9, -9));
        // The text is created empty, and its owner is enlarged 1.4 times once, when the effect is
        // built.
        Particle("last_cell", Forever, Picture("last_cell", 40), static root => root.AddText("", TextKind.Number, 12, -12).Owner.Scale = new Vector2(1.4f));
        Particle("open_box_fx", 0.8f, Glow(0xffd050, 80, 0.8f), Swarm(Swarms.Holy with { Burst = 16 }));
        Particle("bloodsmoke", 0.5f, Glow(0xff5a6a, 44), Swarm(Swarms.Blood with { Burst = 4, Speed = (10, 30) }));
        Particle("yun_light", Forever, Halo(0xa0d8ff, 56));
        // No time is given although the burst is short: how long the object stays is not decided
        // by an FxReaper here.
        Sheet("item_dlc_wrench", Forever, static root => root.Add<BallistaFixFx>(), Burst("prop_wrench", 30, 0.7f, turn: 40), Swarm(Swarms.Sparks));
        Sheet("trap_block", 0.5f, Burst("mark_chain", 30, 0.5f));
        Sheet("monster_key_ani", Forever, Halo(0xffd050, 34), Picture("key", 15, 12, 12), static root => root.Add<MonsterKeyFx>());
    }

    private static void RegisterBars()
    {
        Sheet("mp_hl", 0.5f, Glow(0x74a8ff, 70, 0.5f), Swarm(Swarms.Frost with { Burst = 5 }));
        Sheet("armor_resume", 0.5f, Glow(0xd4d8e4, 46, 0.5f), Burst("mark_shield", 20, 0.5f));
        Particle("soul_hl", Forever, Halo(0x8af4e6, 110));
        Sheet("soul_armor_protect", Forever, Halo(0x8af4e6, 44));
    }

    /// <summary>
    /// Registers under the path of GetFxPrefabPath. An effect made here has to be asked for by that
    /// path, not by the one Sheet uses.
    /// </summary>
    private static void Particle(string name, float seconds, params Action<SceneObject>[] parts) => Add(GameData.GetFxPrefabPath(name), name, seconds, parts);

    /// <summary>
    /// Differs from Particle in the path alone; parts, time and removal work the same way.
    /// </summary>
    private static void Sheet(string name, float seconds, params Action<SceneObject>[] parts) =>
        Add(GameData.GetSpriteSheetAnimationPrefabPath(name), name, seconds, parts);

    /// <summary>
    /// The common component goes in front of the given parts, so it is already on the object when
    /// they run. The time is fixed at 0.5 seconds; a blow that needs another has to use Particle.
    /// </summary>
    private static void Hit(string name, params Action<SceneObject>[] parts) =>
        Particle(name, 0.5f, [static root => root.Add<MonsterBeAttackFxBase>(), .. parts]);

    /// <param name="seconds">After them it is removed; 0 leaves that to whoever asked for it.</param>
    private static void Add(string path, string name, float seconds, Action<SceneObject>[] parts) => Templates.Register(path, () =>
    {
        // From here on the code runs at each building, so each effect gets its own object. The
        // parts were made once, at registration, and are shared by all buildings of this template:
        // a part must not keep anything that belongs to a single effect.
        var root = new SceneObject(name);
        // The written order is kept, because a later part may look for what an earlier one has
        // added.
        foreach (var part in parts) part(root);
        if (seconds > 0) root.Add(new FxReaper { seconds = seconds });
        return root;
    });

    /// <summary>In the middle of the board, wherever the effect itself is.</summary>
    private static Action<SceneObject> OverBoard(params Action<SceneObject>[] parts) => root =>
    {
        // The place is read when the effect is built, not when it is registered. The parts get
        // this node in place of the root, so a Heard among them would look for its FxWorkBase from
        // the node; effects that use both keep Heard outside.
        var middle = root.AddNode("middle", GameMacro.BoardPlace.Center.X, GameMacro.BoardPlace.Center.Y);
        foreach (var part in parts) part(middle);
    };

    /// <summary>A clip when it begins, another when it ends. It stands behind the part that does the work, which plays them.</summary>
    private static Action<SceneObject> Heard(string? begin, string? end = null) => root =>
    {
        // Both clips are set together, so leaving out the end clears endAudio. Without an
        // FxWorkBase a PlaySoundFx takes the first clip, and the second is not used. If Heard ran
        // before the part that adds the work, it would take this other way.
        if (root.Get<FxWorkBase>() is { } work) (work.beginAudio, work.endAudio) = (Clip(begin), Clip(end));
        else root.Add(new PlaySoundFx { clip = Clip(begin) });

        // Looked up at each building, so registration needs no sounds. No name gives no clip.
        static SoundClip? Clip(string? name) => name is null ? null : Sounds.Find(GameData.GetSoundFxPath(name));
    };
}
