/*
 * Lays out the temple: nine statues in two rows, a difficulty bar, and three doors below with
 * their buttons. Gods and PlaceOf fix which statue stands where, and Look takes its niches from
 * the same places, so a change there moves both. Build creates the objects, then the
 * GodSelectScene that refers to them, and last the list through which a pad steps. Clicks lead to
 * the scene's handlers, and its Open decides later on locks, statues and whether the difficulty
 * bar is shown.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

public sealed partial class GodSelectScene
{
    private const float Middle = -44, Aside = 116, UpperRow = 104, LowerRow = 36, StatueSize = 44, StatueWidth = 66;

    /// <summary>From the left, the upper row first.</summary>
    private static readonly (GodType Type, string Picture)[] Gods =
    [
        (GodType.eGodOfRock, "god_rock"), (GodType.eGodOfContract, "god_contract"), (GodType.eGodOfRevenge, "god_revenge"),
        (GodType.eGodOfMagic, "god_magic"), (GodType.eGodOfGoblin, "god_goblin"),
        (GodType.eGodOfCure, "god_cure"), (GodType.eGodOfCombat, "god_combat"), (GodType.eGodOfDesolation, "god_desolation"), (GodType.eGodOfEvil, "god_evil"),
    ];

    internal static NicheHallLook Look => new(
        Color.Hex(0x403a54), Color.Hex(0x0e0c14),
        [
            .. Gods.Select(static (_, place) => Niche(PlaceOf(place))),
            new(Middle - Aside, -150, -98, 29, 28) { Frame = 12, Stones = 11, Depth = Color.Hex(0x5a4aa0) },
            new(Middle, -150, -94, 34, 32) { Frame = 14, Stones = 13, Depth = Color.Hex(0x2a7a80), HasKeystone = true },
            new(Middle + Aside, -150, -98, 29, 28) { Frame = 12, Stones = 11, Depth = Color.Hex(0x8a3a40) },
        ],
        [new Vector2(Middle - Aside / 2, -88), new Vector2(Middle + Aside / 2, -88)]);

    public static void Build()
    {
        var root = new SceneObject("god_scene");
        root.AddSprite("temple");
        root.AddSparks(Sparks.Embers, Middle - Aside / 2, -76);
        root.AddSparks(Sparks.Embers, Middle + Aside / 2, -76);
        root.AddText("cm_temple", TextKind.Title, Middle, 168);
        root.AddText("at_temple", TextKind.Body, Middle, 151);
        // The click handlers below capture this variable, not its present value, so they find the
        // scene assigned further down. A click before that assignment would meet null.
        GodSelectScene scene = null!;
        var statues = Gods.Select((god, place) => AddStatue(root, god.Type, god.Picture, PlaceOf(place), () => scene.OnGodClickByType(god.Type))).ToArray();

        var difficulty = root.AddNode("difficulty", Middle, -16);
        difficulty.AddFrame("frame_toast", 0, 0, 300, 25);
        difficulty.AddText("cm_difficulty", TextKind.Heading, -138, 0, TextAlign.Left);
        var level = difficulty.AddText("", TextKind.Value, 138, 0, TextAlign.Right);

        var endless = root.AddPlace("endless_way", "", new Vector2(Middle - Aside, -112), 42, 0, () => scene.OnEndlessClick());
        var gate = root.AddPlace("way_down", "", new Vector2(Middle, -111), 48, 0, () => scene.OnExitClick());
        var broken = root.AddPlace("broken_way", "", new Vector2(Middle + Aside, -112), 42, 0, () => scene.OnDisappearClick());
        endless.Button.Owner.Add(DoorTip("cm_endless_mode", "at_endless_door_tip", ConquerType.eInfiniteMode));
        gate.Button.Owner.Add(HoverTip.Of("cm_descend", "at_way_down"));
        broken.Button.Owner.Add(DoorTip("cm_broken_mode", "at_broken_door_tip", ConquerType.eDownthrowMode));
        // The order counts: locks[0] goes to the endless door and locks[1] to the broken one.
        var locks = new[] { endless, broken }.Select(static door => door.Picture.Owner.AddSprite("mark_lock", 0, -4, 30, 30).Owner).ToArray();
        root.AddButton("cm_endless_mode", Middle - Aside, -168, () => scene.OnEndlessClick(), 104);
        root.AddPlate("cm_descend", Middle, -168, () => scene.OnExitClick(), 104, 22);
        root.AddButton("cm_broken_mode", Middle + Aside, -168, () => scene.OnDisappearClick(), 104);
        scene = root.Add(new GodSelectScene
        {
            godItem = statues,
            hardSelectObj = difficulty,
            endlessLock = locks[0],
            brokenLock = locks[1],
            difficultyLevelLabel = level,
            difficultyLevelTween = level.Owner.Add(new AlphaTween { Duration = 0.4f }),
            joyStickButtons = root.Add(new JoyStickButtonCollection { IsFramed = true }),
        });
        SceneMode[] modes = [SceneMode.eNormal, SceneMode.eNightmare, SceneMode.eHell];
        // The order in which the pad steps: the way down, the broken door, three difficulties,
        // nine statues, the endless door. AddLevel needs the finished scene, so the list can't be
        // part of the initializer above.
        scene.joyStickButtons.objects =
        [
            gate.Button.Owner, broken.Button.Owner,
            .. modes.Select((mode, place) => AddLevel(difficulty, mode, (place - 1) * 32, scene)),
            .. statues.Select(static statue => statue.Owner), endless.Button.Owner,
        ];
    }

    /// <summary>
    /// Five gods above, four below, both rows centred on Middle. God 0 stands at x = -44 - 2 * 66 =
    /// -176 and god 4 at 88. Below, 6.5 is the mean of 5 to 8, so god 5 stands at -143 and god 8 at
    /// 55, halfway between neighbours of the upper row.
    /// </summary>
    private static Vector2 PlaceOf(int god) => god < 5
        ? new Vector2(Middle + (god - 2) * StatueWidth, UpperRow)
        : new Vector2(Middle + (god - 6.5f) * StatueWidth, LowerRow);

    private static Doorway Niche(Vector2 at) => new(at.X, at.Y - 23, at.Y + 4, 25, 22) { Frame = 6, Stones = 9, Depth = Color.Hex(0x4a4668) };

    /// <summary>
    /// Text is a function, so the language and the state of the door are looked up when the tip
    /// asks for them, not while the scene is built.
    /// </summary>
    private static HoverTip DoorTip(string name, string text, ConquerType conquest) =>
        new() { Text = () => HoverTip.Compose(Localization.Get(name), Behind(text, conquest)) };

    private static GodSelectItem AddStatue(SceneObject root, GodType type, string picture, Vector2 at, Action clicked)
    {
        // Starts with the broken picture; ShowStatue replaces it once the hero is ready and the
        // god is found.
        var (button, sprite) = root.AddPlace(picture + "_broken", "", at, StatueSize, 0, clicked);
        return button.Owner.Add(new GodSelectItem { type = type, sprite = sprite });
    }

    private static SceneObject AddLevel(SceneObject difficulty, SceneMode mode, float x, GodSelectScene scene)
    {
        var plate = difficulty.AddFrame("frame_button", x, 0, 28, 21);
        plate.Owner.AddSprite($"level_mark_{(int)mode}", 0, 0, 15, 15);
        string name = GameOverUI.NameOf(mode);
        plate.Owner.Add(HoverTip.Of(name, name + "_detail"));
        var choice = new HardLevelSelectButton { mode = mode, scene = scene };
        plate.MakeButton(choice.OnClick).PressedSprite = "frame_tab_on";
        plate.Owner.Add(choice);
        return plate.Owner;
    }
}
