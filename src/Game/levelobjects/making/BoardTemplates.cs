/*
 * Turns names into recipes from which the objects on board cells are built. Register has to run
 * before any of them is instantiated: it adds tiles, covers, the portal and marks itself, then
 * calls the registrations for monsters, items, people and terrain, and ends with the devices. Add
 * wraps a builder so that it gets a fresh root and, unless told otherwise, a click area. Objects
 * that need another path or their own root go to Templates.Register directly, as the boss entry
 * does.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>What stands on cells. Split by topic.</summary>
public static partial class BoardTemplates
{
    private const float MarkSize = 26;

    /// <summary>
    /// Tile, cover, shade and click area take this one size, so they span the same surface.
    /// </summary>
    private static readonly Vector2 Cell = new(GameMacro.gridWidth, GameMacro.gridHeight);

    public static void Register()
    {
        Add("grid", static root => root.Add(new TileGrid { gridSprite = root.Add(new Sprite("map_002_opened_001", Cell.X, Cell.Y)) }));
        Add("mask_new", BuildCover);
        Add("portal", BuildPortal);
        Add("key", static root => root.Add(new Key { sprite = root.Add(new Sprite("key", 28, 28)) }));
        Add("headStone", static root => root.Add(new HeadStone { sprite = root.Add(new Sprite("headstone_01", 26, 26)) }), isTouched: false);
        Add("tomb_stone", static root => root.Add(new TombStone { sprite = root.Add(new Sprite("tomb_stone", 32, 32)) }));
        Add("unblock_mark", static root => root.Add(new UnBlockMark { sprite = root.Add(new Sprite("unblock_mark", MarkSize, MarkSize)) }));
        Add("monster_mark", static root => root.Add(new MonsterMark { sprite = root.Add(new Sprite("monster_mark", MarkSize, MarkSize)) }));
        Add("trap_mark", static root => root.Add(new TrapMark { sprite = root.Add(new Sprite("trap_mark", MarkSize, MarkSize)) }));
        Templates.Register(GameData.GetBattlePrefabPath("shower"), InfoShow.Build);
        // Bypasses Add because its path comes from another helper; BuildBossEntry therefore makes
        // its own root and HitBox.
        Templates.Register(GameData.GetSpriteSheetAnimationPrefabPath("boss_entry"), BuildBossEntry);
        MonsterTemplate.Register();
        Add("monster_boss_bg_mask", static root => root.Add(new Sprite("monster_boss_bg_mask")), isTouched: false);
        RegisterItems();
        RegisterPeople();
        RegisterTerrain();
        // The kind's text becomes the name, which is how InteractivePool.Make finds a device by
        // its type.
        foreach (var (kind, build) in Devices) Add($"{kind}", build);
        Add("auxiliary_test", Temple("auxiliary_atkRobot", 0xe08a50, static (sprite, light) => new AuxiliaryTest { sprite = sprite, fxObj = light }));
    }

    /// <summary>A doorway in the floor with stairs, and the seal upon it; locked at first.</summary>
    public static (Sprite Doorway, Sprite Stairs, SceneObject Seal) AddWayDown(SceneObject root)
    {
        // Doorway, stairs and seal are made in this order, so the seal ends up on top. The seal is
        // returned as its node, so a caller can switch the whole object.
        var doorway = root.AddSprite(Portal.GetDoorwayName(isShut: true), 0, 0, 42, 42);
        return (doorway, root.AddSprite("exit", 0, 0, 33, 33), root.AddSprite("mark_lock", 0, 0, 20, 20).Owner);
    }

    /// <param name="isTouched">Takes clicks on the whole cell.</param>
    private static void Add(string name, Action<SceneObject> build, bool isTouched = true) => Templates.Register(GameData.GetBattlePrefabPath(name), () =>
    {
        var root = new SceneObject(name);
        build(root);
        if (isTouched) root.Add<HitBox>().Size = Cell;
        return root;
    });

    private static void BuildCover(SceneObject root)
    {
        root.Add(new Shade(Painter.Ink, Cell.X, Cell.Y)); // else the tile shows at the rounded corners
        var chains = root.AddNode("chains", isActive: false);
        // Sits on the inactive chains node; MaskGrid is handed the tween and not the node.
        var tighten = chains.Add(new ScaleTween { From = new Vector2(1.25f), Duration = 0.2f, Easing = Easing.Back });
        root.Add(new MaskGrid { maskSprite = root.Add(new Sprite("cover_far", Cell.X, Cell.Y)), maskTweenScale = tighten });
    }

    private static void BuildPortal(SceneObject root)
    {
        // Both lights are made before the doorway, so they lie behind it. The one of size 54
        // becomes unlockdoorLight, the one of 70 lockdoorLight.
        var (open, opened) = (Glow(root, 0x8af4e6, 54), Glow(root, 0xc8fff5, 70));
        root.AddNewcomer();
        var (doorway, stairs, seal) = AddWayDown(root);
        root.Add(new Portal
        {
            doorway = doorway,
            sprite = stairs,
            normalDoorAni = seal,
            unlockdoorLight = open,
            lockdoorLight = opened,
        });
    }

    private static SceneObject BuildBossEntry()
    {
        var root = new SceneObject("boss_entry");
        root.Add(new Sprite("boss_entry", 44, 44));
        root.Add<HitBox>();
        root.AddNewcomer();
        // Active from the start, unlike the nodes from Glow. Halo and boss picture both belong to
        // this node, so they show and hide together.
        var light = root.AddNode("light");
        FxParts.Halo(0xff6a4a, 70)(light);
        light.AddSprite("boss_20", 0, 1, 24, 24);
        root.Add(new BossEntry { fxObj = light });
        return root;
    }
}
