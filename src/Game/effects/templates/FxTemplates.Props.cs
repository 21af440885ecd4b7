/*
 * Registers by name the looks of props and, where a prop does something, the component that does
 * it. Most of those components derive from SpriteAniWorkBase: they count their own seconds,
 * destroy the object and then apply the result, so their templates last Forever. Templates with a
 * number of seconds are mostly there to be seen. Sign is the short form for a glow and a picture
 * over somebody, with or without a result.
 */
using System.Numerics;
using Gorvath.Engine;
using static Gorvath.FxParts;

namespace Gorvath;

// What props look like.
public static partial class FxTemplates
{
    private static void RegisterProps()
    {
        // Throw moves it and PropHammerFlyFx destroys it on landing. Skill, prop and target must
        // be set by whoever throws it; without them it lands without effect.
        Sheet("prop_hammer_ani", Forever, static root => Spin(root, "fx_hammer", 30), static root => root.Add<PropHammerFlyFx>(), Throw);
        // It has its own mover instead of Throw: 0.3 seconds, even speed and no bow.
        Sheet("fly_knife_ani", Forever, Picture("fx_knife", 28),
            static root => root.Add<FlyKnifeAni>(), static root => root.Add(new CurveAnimation { totalTime = 0.3f, easeType = Easing.Linear }));
        // The with expression makes a changed copy, so the shared Smoke recipe stays as it is for
        // other effects.
        Particle("smoke_puff", 0.9f, Swarm(Swarms.Smoke with
        {
            Burst = 40, Color = Color.Hex(0x8a80a0, 0.9f), Spawn = new Vector2(44, 40), Size = (7, 12), EndSize = 18, Life = (0.5f, 0.9f),
        }), Heard("fx_vanish"));
        Particle("shield", 1, Glow(0x8ab8ff, 130, 1), Wave(0xb8d4ff, 110, 0.7f), Burst("mark_shield", 62, 1), Heard("fx_holy"));
        Particle("exit", Forever, Halo(0x8af4e6, 60), Burst("exit", 30, 3));
        Particle("portal_disappear", 0.6f, Glow(0xb05aff, 60, 0.6f), Wave(0xd8a0ff, 44),
            Swarm(Swarms.Holy with { Color = Color.Hex(0xe0b0ff), EndColor = Color.Hex(0x8a4ac0, 0) }), Heard("fx_vanish"));
        Particle("portal_appear", 0.6f, Glow(0x5affd0, 60, 0.6f), Wave(0xa0fff0, 44),
            Swarm(Swarms.Holy with { Color = Color.Hex(0xc8fff5), EndColor = Color.Hex(0x2a9a98, 0) }), Heard("fx_summon"));
        // Half of the life is reckoned when the 0.4 seconds are over, not when the bolt appears: a
        // monster with 9 hit points by then is struck for 4.
        Particle("bolt_helmet", Forever, static root => root.AddSprite("fx_lightning", 0, -36, 60, 80), Swarm(Swarms.Lightning, 0, -70),
            static root => root.Add(new HelmetFx { seconds = 0.4f }), Heard("fx_spark"));
        Particle("ice_screen", 1, Glow(0x9ad8ff, 700, 0.9f), Swarm(Swarms.Frost with { Burst = 60, Speed = (80, 300), Life = (0.5f, 1) }), Heard("fx_ice"));
        Particle("cross", 1.2f, Glow(0xfff0a0, 420, 1.1f), Burst("fx_cross", 120, 1.1f), Heard("fx_holy"));
        // The blow falls after the 0.6 seconds that SpriteAniWorkBase sets by default, not after
        // the 0.7 of the pictures. A change to one does not move the other.
        Sheet("shengjian", Forever, Glow(0xfff0a0, 80, 0.7f), Burst("fx_excalibur", 60, 0.7f, turn: 180),
            static root => root.Add<PropSwordFx>(), Heard("fx_holy"));
        Particle("holy_water", 0.9f, Glow(0xa0e0ff, 80, 0.9f),
            Swarm(Swarms.Holy with { Burst = 20, Color = Color.Hex(0xd0f4ff), EndColor = Color.Hex(0x4a90d8, 0) }), Heard("fx_holy"));
        Particle("soul_burn", 0.9f, Glow(0x8af4e6, 60, 0.8f),
            Swarm(Swarms.Flames with { Burst = 16, Color = Color.Hex(0xc8fff5), EndColor = Color.Hex(0x2a9a98, 0) }), Heard("fx_fire"));
        // Starts with the picture of frame 0, the side of life; CoinRotateFx then changes the
        // sprite by name up to coin_rotate_14 and destroys the coin itself.
        Sheet("coin_rotate", Forever, static root => root.Add(new Sprite("coin_rotate_01", 90, 90)), static root => root.Add<CoinRotateFx>(), Heard("fx_coin"));
        // Heals nobody: the healing is in "heal" below.
        Particle("coin_life", 3, Glow(0xffd050, 320, 2.5f), Wave(0xffe0a0, 200, 0.9f), Swarm(Swarms.Stars));
        // Strikes after half a second, and just while LightPunishFx.isDue is set. If Settle has
        // struck already, this bolt is light without harm.
        Particle("bolt", Forever, static root => root.AddSprite("fx_lightning", 0, -90, 130, 190), Glow(0xe0e0ff, 260, 0.5f),
            static root => root.Add(new LightPunishFx { seconds = 0.5f }), Heard("fx_spark"));
        // HeroHealFx heals as the effect begins, so a fixed life of one second cannot cut the
        // result off.
        Particle("heal", 1, Glow(0x9affa0, 130, 1), Burst("mark_heart", 44, 1), static root => root.Add<HeroHealFx>(), Heard("fx_heal"));
        RegisterResults();
    }

    /// <summary>Signs that stand over somebody; what they mean comes when they have been seen.</summary>
    private static void RegisterResults()
    {
        // No result, so it fades after 0.7 seconds and changes nothing.
        Sign("item_dlc_light_ani", "mark_eye", 0xfff0a0);
        // Both flags of KillFx are off here, as in the two other plain kills below; those differ
        // in looks alone.
        Sign("item_dlc_evil_book", "fx_book", 0xb05aff, static root => root.Add<KillFx>());
        Sign("item_dlc_the_box", "box", 0xffd050, static root => root.Add<Monster2CoinFx1>());
        // Needs its blood vial set by whoever shows it; if the vial is gone by the end, no box
        // drops.
        Sign("item_dlc_gold_heart", "mark_coin", 0xffd050, static root => root.Add<Heart2CoinFx>());
        Sign("item_dlc_disorder_potion", "fx_swap", 0xa0ff90, static root => root.Add<ExChangeHp2AtkFx>());
        Sign("item_dlc_kill_by_random", "mark_skull", 0xff3a4a, static root => root.Add<KillFx>());
        Sign("item_dlc_kill_by_atk", "fx_guillotine", 0xff3a4a, static root => root.Add<KillFx>());
        Sign("item_dlc_atk_all", "fx_slash_double", 0xff8a3a, static root => root.Add(new AtkAllFx { seconds = 0.4f }));
        // The prop is handed over even if the object is destroyed early, since PropGiftFx also
        // applies its result in OnDestroyed. It clears the prop afterwards, so the second call
        // gives nothing.
        Sign("item_dlc_prop_gift", "fx_present", 0xffd050, static root => root.Add<PropGiftFx>());
        // The mana flies if Kill reports success, so a monster that could not be killed yields
        // none.
        Sign("item_dlc_crystal_eye", "fx_mana", 0x74a8ff, static root => root.Add(new KillFx { givesMana = true }));
        // The key is marked before the kill, so that it is already there when the monster dies.
        Sign("item_dlc_key_gift", "key", 0xffd050, static root => root.Add(new KillFx { leavesKey = true }));
        Sheet("item_dlc2_big_bomb", 0.7f, Glow(0xff8a3a, 100), Burst("fx_burst", 56, 0.5f), Swarm(Swarms.Flames), Heard("fx_boom"));
        Sign("item_dlc2_soul_lantern", "mark_soul", 0x8af4e6);
        Sign("item_dlc2_magic_worm", "mark_heart", 0x74a8ff);
        Sign("item_dlc2_black_fire_sword", "mark_flame", 0xb05aff);
        Sign("item_dlc2_prop2soul", "mark_soul", 0x8af4e6);
        Sign("item_dlc2_crazy_goblin", "fx_goblin", 0xa0ff90, static root => root.Add<BottleGoblinFx>());
        Sign("item_dlc2_watch", "mark_clock", 0xffd050);
        Sign("item_dlc2_curse_head", "mark_skull", 0xb05aff);
        Sign("item_dlc2_shovel", "fx_spade", 0xc8bcb0);
    }

    /// <param name="result">Without one it just fades.</param>
    private static void Sign(string name, string sprite, uint color, Action<SceneObject>? result = null) =>
        Sheet(name, result is null ? 0.7f : Forever, Glow(color, 64, 0.7f), Burst(sprite, 30, 0.7f), result ?? (static _ => { }));

    /// <summary>
    /// A whole turn ends as it began, so the loop shows no jump. The tween sits on the sprite's
    /// owner and starts by itself.
    /// </summary>
    private static void Spin(SceneObject root, string sprite, float size) =>
        root.AddSprite(sprite, 0, 0, size, size).Owner.Add(new RotationTween { To = -360, Duration = 0.3f, Style = TweenStyle.Loop, PlaysAtOnce = true });
}
