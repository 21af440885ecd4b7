/*
 * Registers by name the marks that states leave on whoever has them. Nearly all last Forever and
 * hold no component that ends them, so whoever shows one must remove it when the state is over.
 * Three base recipes, Bubbles, Drops and Cold, are copied with a wider spawn area for bigger
 * bodies. Loops join the names from a stem and an ending, so a search for a full name may not find
 * it here.
 */
using System.Numerics;
using Gorvath.Engine;
using static Gorvath.FxParts;

namespace Gorvath;

// What a state looks like on who has it, for as long as it lasts.
public static partial class FxTemplates
{
    /// <summary>
    /// Made for a body of normal size. Copies widen just the spawn area, so a boss gets the same 9
    /// bubbles a second, spread thinner.
    /// </summary>
    private static readonly ParticleRecipe Bubbles = new()
    {
        Rate = 9, Life = (0.6f, 1.1f), Speed = (8, 18), Direction = (90, 25), Spawn = new Vector2(26, 10), Size = (3, 6), EndSize = 1,
        Color = Color.Hex(0xa8f070, 0.85f), EndColor = Color.Hex(0x3a8a34, 0),
    };

    /// <summary>
    /// Direction and gravity both point down, so drops gather speed as they fall.
    /// </summary>
    private static readonly ParticleRecipe Drops = new()
    {
        Rate = 7, Life = (0.4f, 0.7f), Speed = (2, 8), Direction = (-90, 30), Gravity = new Vector2(0, -70), Spawn = new Vector2(24, 14),
        Size = (3, 5), EndSize = 2,
        Color = Color.Hex(0xff4a4a), EndColor = Color.Hex(0x8a1020, 0.2f),
    };

    private static readonly ParticleRecipe Cold = new()
    {
        Rate = 6, Life = (0.6f, 1), Speed = (3, 9), Spawn = new Vector2(30, 30), Size = (2, 3.5f), EndSize = 0.5f,
        Color = Color.Hex(0xffffff), EndColor = Color.Hex(0x9ad8ff, 0),
    };

    private static void RegisterStates()
    {
        Particle("monster_domain", Forever, Halo(0xb05aff, 52));
        Particle("monster_buff", Forever, Halo(0xffc45a, 52));
        // The number starts empty; whoever counts the fuse must write it. The same goes for the
        // text of last_blow.
        Particle("fuse", Forever, Halo(0xff5a2a, 30), Picture("bomb", 19),
            static root => root.AddText("", TextKind.Number, 0, -1).Owner.Scale = new Vector2(1.25f));
        Particle("last_blow", Forever, static root => root.AddSprite("mark_skull", -3, 0, 11, 11),
            static root => root.AddText("", TextKind.Number, 8, -0.5f).Color = UI.Worse);
        Sheet("yun_ani", Forever, Sway("fx_stun", 24));
        Particle("sleep", Forever, Sway("fx_sleep", 18, 10, 10));
        // Gives ice_ani, ice_ani_medium and ice_ani_large, and the same three for stone_ani. The
        // factor makes the frozen picture 40, 80 and 120 units wide.
        foreach (var (size, scale) in (ReadOnlySpan<(string, float)>)[("", 1), ("_medium", 2), ("_large", 3)])
        {
            // Cold.Spawn is read from the base recipe each time, so the factors don't multiply up
            // from one round to the next.
            Sheet("ice_ani" + size, Forever, Picture("fx_frozen", 40 * scale), Swarm(Cold with { Spawn = Cold.Spawn * scale }));
            Sheet("stone_ani" + size, Forever, Swarm(Swarms.Dust with { Spawn = Swarms.Dust.Spawn * scale }));
        }
        // The one state here with a set life: it goes by itself after 3 seconds.
        Particle("ice_npc", 3, Picture("fx_frozen", 40), Swarm(Cold));
        // The hero's factor of 1.6 widens the bubbles' spawn area from 26 by 10 to 41.6 by 16.
        foreach (var (who, scale) in (ReadOnlySpan<(string, float)>)[("", 1), ("_boss", 3), ("_hero", 1.6f)])
        {
            Particle("zhongdu" + who, Forever, Swarm(Bubbles with { Spawn = Bubbles.Spawn * scale }));
            // The plain size breaks the pattern: it is called hurt_npc and not hurt, while the row
            // above uses the bare stem.
            Particle(who == "" ? "hurt_npc" : "hurt" + who, Forever, Swarm(Drops with { Spawn = Drops.Spawn * scale }));
        }
        // First the ending of the name, then the sprite, then the halo's colour. A new guard needs
        // just a row here.
        ReadOnlySpan<(string, string, uint)> guards =
            [("block", "mark_shield", 0x8ab8ff), ("dodge", "fx_wind", 0xe8e0c0), ("mxj", "mark_heart", 0x8cec8a), ("reflection", "fx_swap", 0xc490ff)];
        foreach (var (name, sprite, color) in guards)
            Particle("skill_" + name, Forever, Halo(color, 100), Sway(sprite, 22, 22, -16)); // on the hero's portrait
        // Burst 0 and a rate of 8 keep a few bats in the air for as long as the state lasts.
        Particle("skill_xxg_Bats", Forever, Swarm(Swarms.Bats with { Burst = 0, Rate = 8 }, 25, -20));
        Sheet("item_dlc_pale_mask", Forever, Picture("fx_pale_mask", 22, 0, 4));
        Sheet("item_dlc_malice_crucible", Forever, Picture("fx_crucible", 15));
    }
}
