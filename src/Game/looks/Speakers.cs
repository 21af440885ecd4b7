/*
 * Registers a PortraitLook for each speaker under the name portrait_ and the speaker. Register
 * groups the speakers by mantle and charm, and Wear turns each group into pictures. The heads are
 * looked up by name only when a portrait is measured against its frame and drawn, not here.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The mantles of those who speak in dialogues; their heads stand in content/pictures/heads.txt. Things have none.</summary>
internal static class Speakers
{
    /// <summary>
    /// Light and dark tone of each cloth, kept as plain numbers until Wear makes colours of them.
    /// </summary>
    private static readonly (uint Light, uint Dark) Wine = (0x6a3038, 0x2c141c), Moss = (0x5a7048, 0x283420), Sea = (0x3a6a6c, 0x182e34),
        Night = (0x4a6098, 0x222c50), Umber = (0x7a6a50, 0x3c3028), Rust = (0x7c4a38, 0x38201c), Ash = (0x5c5868, 0x24222c),
        Violet = (0x5a4a80, 0x2a2240), Royal = (0x8c3448, 0x3c1424);

    public static void Register()
    {
        // The first string is the charm and the rest are speakers; a name put in front by mistake
        // would be taken for a silhouette.
        Wear(Wine, "crossed-axes", "below", "chief", "host", "imp", "landlord", "sergeant", "vampire", "writer");
        Wear(Moss, "oak-leaf", "adventurer", "elf", "husband", "orc", "parrot");
        Wear(Sea, "eyeball", "angler", "bones", "lich");
        Wear(Night, "book-cover", "addict", "librarian", "mage", "master", "girl");
        Wear(Umber, "crown-coin", "apothecary", "barber", "beggar", "brother", "cook", "monk", "pilgrim", "ram");
        Wear(Ash, "hourglass", "clerk", "dead", "officer", "warden");
        Wear(Violet, "holy-symbol", "mother", "witch");
        Wear(Royal, "crown", "king", "kings", "prince", "queen");
        // Umber comes again with other charms, since a call of Wear gives one charm to its whole
        // group.
        Wear(Umber, "pocket-watch", "man");
        Wear(Umber, "magic-broom", "caretaker");
        Wear(Umber, "anvil", "dwarfking");
        Wear(Rust, "anvil", "smith");
    }

    private static void Wear((uint Light, uint Dark) mantle, string charm, params ReadOnlySpan<string> speakers)
    {
        var (light, dark) = (Color.Hex(mantle.Light), Color.Hex(mantle.Dark));
        // For "witch" this registers "portrait_witch", which draws the picture "head_witch".
        foreach (string name in speakers) Pictures.Register("portrait_" + name, new PortraitLook("head_" + name, light, dark, charm));
    }
}
