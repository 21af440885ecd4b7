/*
 * Registers the templates for the side-level gates, the tutorial portal and the carnival's coins
 * and bombs. Register calls Add for each name, and Add wraps the given builder in a factory that
 * makes the root, lets the builder fill it and adds the hit box. Entry is the shared builder for
 * gates that lead in; AddGate supplies the animated door for these and for the gates that lead
 * out.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The gates between a floor and what lies beside it, and what lies on the carnival's board.</summary>
public static class GateTemplates
{
    private const int Frames = 6, FramesPerSecond = 12;
    private const float Size = 36;

    public static void Register()
    {
        Entry("sub_scene_entry", SubSceneType.eCommon, "side", 0x8af0a0);
        Entry("arena_scene_entry", SubSceneType.eArena, "arena", 0xff8a7a);
        Entry("carnival_scene_entry", SubSceneType.eCarnival, "carnival", 0xe0a0ff);
        Entry("turnover_scene_entry", SubSceneType.eTurnOver, "turnover", 0xa0b0ff);
        // Ways out need no type, glow or padlock. The carnival has none here, as its own countdown
        // takes the hero out.
        foreach (string way in (string[])["sub_scene_gate", "arena_scene_gate"])
        {
            Add(way, static root =>
            {
                var (sprite, ani) = AddGate(root, "gate_exit");
                root.AddNewcomer();
                root.Add(new SubSceneGate { sprite = sprite, spriteAni = ani });
            });
        }
        Add("tutorial_portal", static root =>
        {
            var opened = root.AddNode("opened", isActive: false);
            FxParts.Halo(0x8af4e6, 54)(opened);
            var (doorway, _, seal) = BoardTemplates.AddWayDown(root);
            root.Add(new TutorialPortal { doorway = doorway, normalDoorAni = seal, lockdoorLight = opened });
        });
        Add("coin_item", static root =>
        {
            root.Add(new Sprite("coin", 26, 26));
            root.Add<CarnivalCoinItem>();
        });
        Add("bomb_item", static root =>
        {
            root.Add(new Sprite("bomb", 32, 32));
            root.AddNewcomer();
            root.Add<CarnivalBombItem>();
        });
    }

    /// <summary>
    /// The kind picks the pictures: "side" gives gate_side_01 to gate_side_06 and sign_side. The
    /// glow starts inactive and reaches the entry as bindObect.
    /// </summary>
    private static void Entry(string name, SubSceneType type, string kind, uint light) => Add(name, root =>
    {
        var glow = root.AddNode("glow", isActive: false);
        FxParts.Halo(light, 56)(glow);
        var (sprite, ani) = AddGate(root, "gate_" + kind);
        root.AddSprite("sign_" + kind, 0, 12, 16, 16);
        var padlock = root.AddSprite("mark_lock", 0, -8, 16, 16).Owner;
        root.AddNewcomer();
        root.Add(new SubSceneEntry { type = type, sprite = sprite, spriteAni = ani, bindObect = glow, padlock = padlock });
    });

    /// <summary>Shut at first.</summary>
    private static (Sprite, MutiSpriteAnimation) AddGate(SceneObject root, string picture)
    {
        List<string> opening = [.. Enumerable.Range(1, Frames).Select(frame => $"{picture}_{frame:00}")];
        var sprite = root.AddSprite(opening[0], 0, 0, Size, Size);
        // Enumerable.Reverse is named outright because the list's own Reverse turns it round in
        // place and returns nothing. Six frames at twelve a second take half a second.
        var ani = sprite.Owner.Add(new MutiSpriteAnimation
        {
            frameSpriteNames1 = opening, frameSpriteNames2 = [.. Enumerable.Reverse(opening)], framesPerSecond = FramesPerSecond, mPlayOnAwake = false,
        });
        return (sprite, ani);
    }

    private static void Add(string name, Action<SceneObject> build) => Templates.Register(GameData.GetBattlePrefabPath(name), () =>
    {
        var root = new SceneObject(name);
        build(root);
        // Added after the builder, so each template can be hit over one whole cell, whatever the
        // size of its picture.
        root.Add<HitBox>().Size = new System.Numerics.Vector2(GameMacro.gridWidth, GameMacro.gridHeight);
        return root;
    });
}
