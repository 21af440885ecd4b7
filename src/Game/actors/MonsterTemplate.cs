/*
 * Registers a builder for each monster size, plus one for each boss in Bosses at each size, under
 * the keys that PathOf gives. Build makes the scene tree and its widgets, then lets a function
 * decide whether the plain Monster stays or a boss takes over its widgets. It ends in Fit, where
 * sizes and places are set. Fit can run again on a monster that already stands, as when the cloner
 * boss splits or becomes one.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A monster on its cell: picture, damage and hit points below, armor when it has some. Bosses have the same panel.</summary>
public static class MonsterTemplate
{
    /// <summary>
    /// The Monster handed to these functions only carries widgets into the boss constructor; the
    /// boss is what joins the scene. An entry here is enough for Register to offer that boss in
    /// each size.
    /// </summary>
    private static readonly Dictionary<MonsterType, Func<Monster, BossMonster>> Bosses = new()
    {
        [MonsterType.eSpawnerBoss] = static panel => new SpawnerBossMonster(panel),
        [MonsterType.eClonerBoss] = static panel => new ClonerBossMonster(panel),
        [MonsterType.eIronThroneBoss] = static panel => new IronThroneBossMonster(panel),
    };

    /// <summary>
    /// A size without an arm of its own gets the normal name, so a new enum value would register
    /// under "monster_normal" a second time.
    /// </summary>
    public static string PathOf(MonsterSizeType size) => size switch
    {
        MonsterSizeType.eMedium => "monster_medium",
        MonsterSizeType.eLarge => "monster_large",
        _ => "monster_normal",
    };

    /// <summary>Only bosses have templates of their own.</summary>
    public static string PathOf(MonsterType boss, MonsterSizeType size) => $"{PathOf(size)}_{boss}";

    public static void Register()
    {
        foreach (var size in Enum.GetValues<MonsterSizeType>())
        {
            // The lambda builds nothing yet. The loop variable is fresh on each pass, so each
            // builder keeps its own size.
            Templates.Register(PathOf(size), () => Build(size, static panel => panel));
            foreach (var (type, make) in Bosses) Templates.Register(PathOf(type, size), () => Build(size, make));
        }
    }

    /// <summary>Lays the panel out anew, for another size.</summary>
    public static void Fit(Monster monster, MonsterSizeType size)
    {
        // Side, scale of the plates, and their distance from the centre. Y grows upward, so -y
        // puts damage and hit points below, and +y puts armor and attack type above.
        var (side, plates, x, y) = size switch
        {
            MonsterSizeType.eMedium => (80, 1.25f, 28, 33),
            MonsterSizeType.eLarge => (120, 1.6f, 36, 47), // a large body fills two cells of its three
            _ => (40, 1f, 11, 14),
        };
        // Each value below is set outright, not multiplied, so going from medium to large gives
        // plates a scale of 1.6, not 1.25 times 1.6.
        monster.sizeType = size;
        monster.Owner.Need<HitBox>().Size = new Vector2(side, side);
        monster.bgComponent.Size = new Vector2(side - 1, side - 1);
        monster.avatarComponent.Size = new Vector2(side * 0.8f, side * 0.8f);
        Place(-x, -y, monster.dmgSprite, monster.dmgComponent);
        Place(x, -y, monster.hpSprite, monster.hpComponent);
        Place(x, y, monster.armorBgComponent, monster.armorComponent);
        Place(-x, y, monster.attackTypeComponent);

        void Place(float x, float y, params ReadOnlySpan<Widget> widgets)
        {
            foreach (var widget in widgets) (widget.Owner.Position, widget.Owner.Scale) = (new Vector2(x, y), new Vector2(plates));
        }
    }

    public static SceneObject Build(MonsterSizeType size, Func<Monster, Monster> make)
    {
        var root = new SceneObject("monster");
        var background = root.AddSprite("npc_bg_001");
        background.Depth = -2; // auras lie between it and the monster
        // Only the avatar hangs on this node, so the attack tween scales the picture while plates
        // and background keep still.
        var lunge = root.AddNode("lunge");
        var avatar = lunge.AddSprite("default_monster", 0, 3);
        // Fit asks for this hit box, so it has to be there before the last step.
        root.Add<HitBox>();
        var monster = root.Add(make(new Monster
        {
            bgComponent = background,
            avatarComponent = avatar,
            dmgSprite = root.AddSprite("plate_attack", 0, 0, 16, 10),
            hpSprite = root.AddSprite("plate_life", 0, 0, 16, 10),
            armorBgComponent = root.AddSprite("plate_armor", 0, 0, 14, 10),
            attackTypeComponent = root.AddSprite("attackTypePhysicClose", 0, 0, 9, 9),
            dmgComponent = root.AddText("", TextKind.Number),
            hpComponent = root.AddText("", TextKind.Number),
            armorComponent = root.AddText("", TextKind.Number),
            // A leap would end under the next cover.
            attackTweenList = [lunge.Add(new ScaleTween { From = new Vector2(1.3f), Duration = 0.15f, Easing = Easing.Out })],
        }));
        // Comes after root.Add, since Fit reaches the hit box through the monster's Owner.
        Fit(monster, size);
        return root;
    }
}
