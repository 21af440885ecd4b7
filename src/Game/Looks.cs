/*
 * Fills the Pictures registry with looks drawn by code, each under the name by which sprites and
 * scenes ask for it. Register is the single entry and runs before templates, services and scenes,
 * so that their names can be found. Single pictures are registered one by one; RegisterRooms and
 * RegisterSequences use the helpers Room, Gate and Sequence to turn short rows of data into whole
 * families of names. The names are the contract: changing one breaks whoever looks it up.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The pictures that are composed by code; all others stand in content.</summary>
public static class Looks
{
    public static void Register()
    {
        Pictures.Register("logo_01", new LogoLook("daemon-skull", Color.Hex(0xff9a84), Color.Hex(0x9a1f2a), Color.Hex(0xff6a4a)));
        Pictures.Register("logo_02", new LogoLook("lantern-flame", Color.Hex(0xfff0a0), Color.Hex(0xe08a2a), Lights.Warm));
        // Some of those who see this set don't want to meet skulls.
        Pictures.Register("logo_hexie_01", new LogoLook("key", Color.Hex(0xfff0b0), Color.Hex(0xd29a1e), Lights.Warm));
        // The same look as logo_02, registered again so that the second set has both of its
        // numbers.
        Pictures.Register("logo_hexie_02", new LogoLook("lantern-flame", Color.Hex(0xfff0a0), Color.Hex(0xe08a2a), Lights.Warm));

        Pictures.Register("comic_01", new DepartureLook());
        Pictures.Register("comic_02", new DescentLook());
        Pictures.Register("comic_03", new EyesLook());
        Pictures.Register("comic_04", new ThroneLook());
        Pictures.Register("comic_05", new EmptyBedLook());
        Pictures.Register("homecoming", new HomecomingLook());

        Pictures.Register("game_title", new TitleLook());
        Pictures.Register("arrival", new ArrivalLook());
        // Several entries may share one name and word; Distinct registers each pair once. Every
        // pair yields two pictures, the plain one and the lit one.
        foreach (var (name, word) in GameLogoScene.EnterWords.Values.Distinct())
        {
            Pictures.Register(name, new EnterButtonLook(word, isLit: false));
            // The lit name comes from the same method of GameLogoScene that others can call, so
            // its form is settled in one place.
            Pictures.Register(GameLogoScene.Lit(name), new EnterButtonLook(word, isLit: true));
        }
        // One look serves both wings; only the sign differs.
        Pictures.Register("door_left", new DoorLook(-1));
        Pictures.Register("door_right", new DoorLook(1));

        Pictures.Register("danger", new DangerLook());
        Pictures.Register("fx_bolt", new BoltLook());
        Pictures.Register("fx_rays", new RaysLook());
        // The same rays as fx_rays, but with a reach of its own instead of the default.
        Pictures.Register("victory_light", new RaysLook(reach: 470));
        Pictures.Register("town", new TownLook());
        Pictures.Register("hall", new HallLook());
        // The look is kept by the scene's class, as with the temple below; the name is what
        // GameStart passes for the shop and the hero selection.
        Pictures.Register("gatehouse", ShopScene.Look);
        Pictures.Register("temple", GodSelectScene.Look);
        Pictures.Register("dungeon", new DungeonLook());
        RegisterRooms();
        Speakers.Register();
        RegisterSequences();
    }

    /// <summary>Frames are numbered in two digits, so that their names sort in the order of time.</summary>
    private static void RegisterSequences()
    {
        // Each call gives six pictures, here gate_exit_01 to gate_exit_06; the number is the
        // colour handed to the look.
        Gate("exit", 0x48a09c);
        Gate("side", 0x4a9a5a);
        Gate("arena", 0xa83c48);
        Gate("carnival", 0x9a58b8);
        Gate("turnover", 0x5a64b8);
        const int coinTurn = 14; // the eighth frame shows the back
        // The share of the turn is i / 14: frame 01 has 0, frame 08 has 7 / 14 = 0.5, frame 14
        // about 0.93. It stops short of 1, so a loop doesn't show the starting position twice.
        // Without the cast the division would give 0 for every frame.
        for (int i = 0; i < coinTurn; i++) Pictures.Register($"coin_rotate_{i + 1:00}", new CoinLook(i / (float)coinTurn));
        // The first name is that of the frames, the second that of the picture they are made from.
        Sequence("soul_trap_1", "trap_soul", Appearance.Leaves);
        Sequence("soul_trap_2", "trap_soul_2", Appearance.Leaves);
        Sequence("spike_trap", "trap_spike", Appearance.Rises);
        Sequence("venom_trap", "trap_venom", Appearance.Rises);
        Sequence("acid_trap", "trap_acid", Appearance.Spreads);
        Sequence("rock_trap", "trap_rock", Appearance.Falls);
        Sequence("floor_broken_1", "chasm", Appearance.Spreads);
        Sequence("floor_broken_2", "chasm_2", Appearance.Spreads);
    }

    private static void Sequence(string name, string picture, Appearance how)
    {
        const int steps = 10;
        // Counts from 1, unlike the gates: frame 01 is already at 0.1 and frame 10 is at 1, the
        // finished picture. There is no frame for 0, when nothing has happened yet.
        for (int i = 1; i <= steps; i++) Pictures.Register($"{name}_{i:00}", new MomentLook(picture, how, i / (float)steps));
    }

    /// <summary>gate_exit_01 is shut, gate_exit_06 open.</summary>
    private static void Gate(string name, uint depth)
    {
        const int steps = 6;
        // Divides by 5, not 6, so that both ends are reached: frame 01 has 0, frame 04 has 0.6,
        // frame 06 has 1. The f keeps it from being a whole-number division.
        for (int i = 0; i < steps; i++) Pictures.Register($"gate_{name}_{i + 1:00}", new GateLook(Color.Hex(depth), i / (steps - 1f)));
    }

    /// <summary>Behind the board of each kind of level, and behind the shops.</summary>
    private static void RegisterRooms()
    {
        // The four plain rooms name no shapes, so their look gets an empty array, not null.
        Room("room_01", 0x3a3146, 0x0d0a12);
        Room("room_02", 0x34344a, 0x0b0b13);
        Room("room_03", 0x42323c, 0x110a0e);
        Room("room_04", 0x2e3c42, 0x090d10);
        // First the light colour, then the dark one, then the shapes in the order in which the
        // look receives them; a name given twice is passed twice.
        Room("room_acid", 0x3a4a2c, 0x0b1008, "acid-blob", "bubbles", "bubbles", "acid-blob");
        Room("room_bomb", 0x50382c, 0x120c08, "rolling-bomb", "rolling-bomb", "unlit-bomb", "unlit-bomb");
        Room("room_witch", 0x46305c, 0x0f0916, "cauldron", "witch-flight", "candle-skull", "candle-skull");
        Room("room_tomb", 0x35404a, 0x0a0d11, "graveyard", "tombstone", "tombstone", "graveyard");
        Room("room_venom", 0x2e4a3e, 0x08100d, "snake-totem", "snake-totem", "vine-leaf", "vine-leaf");
        Room("room_void", 0x2c2a4c, 0x07060f, "vortex", "vortex", "evil-eyes", "evil-eyes");
        Room("room_side", 0x2c4448, 0x080e10, "chest", "open-treasure-chest", "coins", "coins");
        Room("room_arena", 0x5a2c34, 0x14080c, "crossed-swords", "crossed-swords", "knight-banner", "knight-banner");
        Room("room_carnival", 0x5a3458, 0x140a14, "jester-hat", "party-popper", "balloons", "balloons");
        Room("room_boss", 0x4a2430, 0x0e0609, "daemon-skull", "daemon-skull", "crossed-chains", "crossed-chains");
        Room("room_shop", 0x5a4232, 0x140d0a, "bookshelf", "bookshelf", "barrel", "barrel");
        Room("room_god", 0x4a4458, 0x0e0c14, "ionic-column", "ionic-column", "candles", "candles");
    }

    /// <summary>
    /// Registers one look under the bare name, without a number added, unlike Gate and Sequence.
    /// </summary>
    private static void Room(string name, uint light, uint dark, params string[] shapes) =>
        Pictures.Register(name, new RoomLook(Color.Hex(light), Color.Hex(dark), shapes));
}
