/*
 * Compares the effect of traps, devices and temples with tables of expected text. Ledger.Compare
 * takes a table and a function that plays one row: it sets up the board, generates the thing on
 * the cell Clearing, triggers it and returns what the ledger tells. Tell is called once before the
 * trigger and its result dropped, so that the second call reports only the changes the thing made.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What traps take and devices give, on the board of <see cref="BoardTest"/>.</summary>
public sealed class ThingTableTests : BoardTest
{
    /// <summary>When it springs, and two rounds later. The hero has 200 life and 9 armor.</summary>
    private static readonly (TrapType Type, string Told)[] Traps =
    [
        (TrapType.eSpikeTrap, "armor -2"),
        (TrapType.eAcidTrap, "harm taken +2"),
        (TrapType.eGhostTrap, "life -2, most life -2"),
        (TrapType.eVenomTrap, "life -2, poison +1"),
        (TrapType.eBombTrap, "life -4, covers -8"),
        (TrapType.eRockTrap, "armor -2"),
    ];

    /// <summary>A hero who is cursed and corroded clicks on it. Twelve cells are open.</summary>
    private static readonly (AuxiliaryType Type, string Told)[] Devices =
    [
        (AuxiliaryType.eEtchCleaner, "harm taken -2"),
        (AuxiliaryType.eArmorCleaner, "a armor -7, c armor -5"),
        (AuxiliaryType.eArmorMender, "armor +21"),
        (AuxiliaryType.eTent, "life +6"),
        (AuxiliaryType.eCurseCleaner, "life +2, most life +2"),
        (AuxiliaryType.eTombstone, "life -2, most life -2"),
    ];

    /// <summary>For a stone of copper | silver | gold.</summary>
    private static readonly (AuxiliaryType Type, string Told)[] Temples =
    [
        (AuxiliaryType.eLifeTemple, "life +10, most life +10 | life +20, most life +20 | life +30, most life +30"),
        (AuxiliaryType.eManaTemple, "mana +1, most mana +1 | mana +2, most mana +2 | mana +3, most mana +3"),
        (AuxiliaryType.eLukyTemple, "luck +20 | luck +40 | luck +60"),
        (AuxiliaryType.eWealthTemple, "pay +5 | pay +10 | pay +15"),
        (AuxiliaryType.eResistTemple, "resistance +5 | resistance +10 | resistance +15"),
    ];

    /// <summary>
    /// What takes souls or a stone, and where he is warned that it would change nothing, in the words of <see cref="BoardTest.Places"/>.
    /// </summary>
    private static readonly (object Type, string Places)[] Vain =
    [
        (AuxiliaryType.eAtkRobot, "immune stone open boss"),
        (AuxiliaryType.eMonsterCleaner, "lonely kept stone"),
        (AuxiliaryType.eLifeIdol, "whole robbed"),
        (AuxiliaryType.eMagicIdol, "whole robbed"),
        (AuxiliaryType.eWealthTemple, "robbed"),
        (TerrainType.eColumn, "open boss"),
    ];

    /// <summary>
    /// The order must match the parts between the bars in Temples, since the results are joined in
    /// this order.
    /// </summary>
    private static readonly SceneStarType[] Grades = [SceneStarType.eCopper, SceneStarType.eSilver, SceneStarType.eGold];

    [Fact]
    public void Each_temple_gives_by_the_grade_of_the_stone() => Ledger.Compare(Temples, type => string.Join(" | ", Grades.Select(grade =>
    {
        // A new board for each grade, so the gifts of copper, silver and gold do not add up.
        var ledger = SetUp();
        var temple = (TempleAuxiliaryBase)InteractivePool.GenerateAuxiliary(Clearing, type, true)!;
        World.Run(0.2f);
        CommonTooltipPanelBase.ClearList();
        ledger.Tell();
        temple.OnSelectMorvane(grade, SceneStarSubType.eTypeI);
        return ledger.Tell();
    })));

    [Fact]
    public void What_wants_souls_or_stones_warns_where_it_would_change_nothing() => Ledger.Compare(Vain, type => TellVain(() =>
    {
        // The table mixes two enums, so the type of the value decides which generator is called;
        // what is not a device must be a TerrainType, or the cast throws.
        var made = type is AuxiliaryType device ? InteractivePool.GenerateAuxiliary(Clearing, device, true)!.Owner
            : InteractivePool.GenerateTerrain(Clearing, (TerrainType)type, true)!;
        World.Run(0.2f);
        CommonTooltipPanelBase.ClearList();
        return made;
    }, isSeen: false));

    [Fact]
    public void Each_trap_takes_its_part() => Ledger.Compare(Traps, type =>
    {
        var ledger = SetUp();
        (Me.Hp, Me.curArmor) = (200, 9);
        // Drops the changes made by setting life and armor just above.
        ledger.Tell();
        InteractivePool.GenerateTrap(Clearing, type, isDisplay: true);
        World.Run(0.8f);
        // Two rounds pass so that lasting effects such as poison show in the result along with the
        // first blow.
        PassRound();
        PassRound();
        return Clean(ledger.Tell());
    });

    [Fact]
    public void Each_device_helps() => Ledger.Compare(Devices, type =>
    {
        var ledger = SetUp();
        // These amounts return in the table: removing the 2 gives "harm taken -2", and lifting the
        // curse of -2 gives back 2 life and 2 most life. Armor at 9 of 30 leaves the mender 21 to
        // restore.
        EtchAffix.SetEffect(2);
        CurseAffix.SetEffect(-2);
        (Me.curArmor, Me.maxArmor) = (9, 30);
        var made = InteractivePool.GenerateAuxiliary(Clearing, type, true)!;
        World.Run(0.2f);
        CommonTooltipPanelBase.ClearList();
        ledger.Tell();
        made.OnLeftClick();
        World.Run(0.5f);
        return Clean(ledger.Tell());
    });

    /// <summary>
    /// Removes etching, curse and poison so they do not reach the next row. The text is passed in
    /// already made, because arguments are evaluated before the call, so this clean-up does not
    /// appear in it.
    /// </summary>
    private static string Clean(string told)
    {
        EtchAffix.Cleaner();
        CurseAffix.Cleaner();
        MPosionSkill.ForceUninit();
        return told;
    }
}
