using System.Numerics;

namespace Gorvath;

/// <summary>
/// Where the parts of the battle page stand, in canvas units. What effects fly to stands in <see cref="GameMacro"/>. A narrow
/// screen has little room beside the board, so the headings are left out there.
/// </summary>
internal sealed record BattlePagePlaces
{
    public static readonly BattlePagePlaces Wide = new()
    {
        LeftRail = new(-278, 112), RightRail = new(234, 201), Floor = new(-278, 138), Way = new(-278, -9), WayLength = 155, HasHeadings = true,
        Name = new(290, 153), NameWidth = 82, Class = new(290, 141), Life = new(236, 61), LifeWidth = 176, Buffs = new(279, 88), Debuffs = new(301, 88),
        Buttons = [new(277, -2), new(313, -2), new(277, -38), new(313, -38)], ButtonSize = 32,
        Slot = 41, Skills = new(164, -95), Props = new(164, -153), SlotStep = 45, Passive = new(302, -95), News = new(302, -153),
    };

    public static readonly BattlePagePlaces Narrow = new()
    {
        LeftRail = new(-233, 0), RightRail = new(194, 121), Floor = new(-233, 160), Way = new(-233, 20), WayLength = 190,
        Name = new(194, 153), NameWidth = 100, Class = new(194, 140), Life = new(196, 33), LifeWidth = 104, Buffs = new(143, 74), Debuffs = new(245, 74),
        Buttons = [new(152, 4), new(180, 4), new(208, 4), new(236, 4)], ButtonSize = 25,
        Slot = 36, Skills = new(155, -100), Props = new(155, -142), SlotStep = 39, Passive = new(232, 125), News = new(-233, -150),
    };

    /// <summary>Middle and width; without a width there is no frame.</summary>
    public required Vector2 LeftRail { get; init; }
    public required Vector2 RightRail { get; init; }
    public required Vector2 Floor { get; init; }
    public required Vector2 Way { get; init; }
    public required float WayLength { get; init; }
    public bool HasHeadings { get; init; }
    public required Vector2 Name { get; init; }
    public required float NameWidth { get; init; }
    public required Vector2 Class { get; init; }
    public required Vector2 Life { get; init; }
    public required float LifeWidth { get; init; }
    public required Vector2 Buffs { get; init; }
    public required Vector2 Debuffs { get; init; }

    /// <summary>Bag, weapons, settings, prayer.</summary>
    public required Vector2[] Buttons { get; init; }
    public required float ButtonSize { get; init; }
    public required float Slot { get; init; }

    /// <summary>The first place of each bar.</summary>
    public required Vector2 Skills { get; init; }
    public required Vector2 Props { get; init; }
    public required float SlotStep { get; init; }
    public required Vector2 Passive { get; init; }
    public required Vector2 News { get; init; }
}
