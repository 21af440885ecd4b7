/*
 * Holds a table of conversation results with the change that each must cause, written as a short
 * text. Ledger.Compare takes the table and the one-argument Try, which picks a value and hands it
 * on to the other Try. That one builds a known hero, applies the result through
 * EventResultFactory.DoneByType and tells what is different afterwards. Bag, stones and props are
 * compared there directly, and whatever else changes comes from the ledger that SetUp returns.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What the answers of a conversation give and take.</summary>
public sealed class ResultTests : BoardTest
{
    /// <summary>
    /// With the value 2.9, or a quarter where a share is meant. He has three things in his bag, one of each quality, two props, and twelve
    /// stones of copper, silver and gold.
    /// </summary>
    private static readonly (QuestEventResultType Type, string Told)[] Results =
    [
        (QuestEventResultType.eCurseOfHp, "life -2, most life -2"),
        (QuestEventResultType.eCurseOfHpByRate, "life -53, most life -52"),
        (QuestEventResultType.eCurseOfMp, "mana -2, most mana -2"),
        (QuestEventResultType.eCurseOfStrength, "blow -2, strength -2"),
        (QuestEventResultType.eCurseOfDex, "dexterity -2"),
        (QuestEventResultType.eCurseOfIntelligence, "intelligence -2"),
        (QuestEventResultType.eCurseOfStamina, "stamina -2, vial -6"),
        (QuestEventResultType.eCurseOfAllAttr, "blow -2, strength -2, dexterity -2, intelligence -2, stamina -2, vial -6"),
        (QuestEventResultType.eCurseOfLucky, "luck -2"),
        (QuestEventResultType.eCurseOfAtk, "blow -2"),
        (QuestEventResultType.eCurseOfSoul, "bottle -2"),
        (QuestEventResultType.eBlessOfHp, "life +2, most life +2"),
        (QuestEventResultType.eBlessOfMp, "mana +2, most mana +2"),
        (QuestEventResultType.eBlessOfStrength, "blow +2, strength +2"),
        (QuestEventResultType.eBlessOfDex, "dexterity +2"),
        (QuestEventResultType.eBlessOfIntelligence, "intelligence +2"),
        (QuestEventResultType.eBlessOfStamina, "stamina +2, vial +6"),
        (QuestEventResultType.eBlessOfAllAttr, "blow +2, strength +2, dexterity +2, intelligence +2, stamina +2, vial +6"),
        (QuestEventResultType.eBlessOfLucky, "luck +2"),
        (QuestEventResultType.eBlessOfAtk, "blow +2"),
        (QuestEventResultType.eBlessOfSoul, "bottle +2"),
        (QuestEventResultType.eRestoreHp, "life +2"),
        (QuestEventResultType.eRestoreAllHp, "life +145"),
        (QuestEventResultType.eLoseHp, "life -2"),
        (QuestEventResultType.eRestoreMp, "mana +2"),
        (QuestEventResultType.eRestoreAllMp, "mana +10"),
        (QuestEventResultType.eLoseMp, "mana -2"),
        (QuestEventResultType.eLoseAllMp, "mana -10"),
        (QuestEventResultType.eRestoreSoul, "souls +2"),
        (QuestEventResultType.eRestoreAllSoul, "souls +10"),
        (QuestEventResultType.eLoseSoul, "souls -2"),
        (QuestEventResultType.eLoseAllSoul, "souls -50"),
        (QuestEventResultType.eRestoreArmor, "armor +2"),
        (QuestEventResultType.eRestoreAllArmor, "armor +11"),
        (QuestEventResultType.eLoseArmor, "armor -2"),
        (QuestEventResultType.eLoseAllArmor, "armor -9"),
        (QuestEventResultType.eLoseRandomEquip, "bag Rare"),
        (QuestEventResultType.eLoseMagicEquip, "bag Normal Rare"),
        (QuestEventResultType.eLoseRareEquip, "bag Normal Magic"),
        (QuestEventResultType.eLoseAllEquip, "bag "),
        (QuestEventResultType.eDeposit, "gold -2"),
        (QuestEventResultType.eGiveCoin, "gold +2"),
        (QuestEventResultType.eLoseCoin, "gold -2"),
        (QuestEventResultType.eLoseCoinByRate, "gold -250"),
        (QuestEventResultType.eGiveGoldMorvane, "stones 12/12/14"),
        (QuestEventResultType.eLoseGoldMorvane, "stones 12/12/10"),
        (QuestEventResultType.eGiveSilverMorvane, "stones 12/14/12"),
        (QuestEventResultType.eLoseSilverMorvane, "stones 12/10/12"),
        (QuestEventResultType.eGiveCopperMorvane, "stones 14/12/12"),
        (QuestEventResultType.eLoseCopperMorvane, "stones 10/12/12"),
        (QuestEventResultType.eGiveRandomMorvane, "stones 14/12/12"),
        (QuestEventResultType.eLoseRandomMorvane, "stones 12/12/10"),
        (QuestEventResultType.eGiveRandomProp, "props 3"),
        (QuestEventResultType.eLoseRandomProp, "props 0"),
        (QuestEventResultType.eLoseAllProp, "props 0"),
        (QuestEventResultType.eDmgMagicBuff, "magic blow +2"),
        (QuestEventResultType.eBeAttacked, "life -2"),
        (QuestEventResultType.eMarkAllMonster, "marks +1"),
        (QuestEventResultType.eMarkAllTrap, "marks +3"),
        (QuestEventResultType.eChangeCopperMorvane, "stones 10/12/14"),
        (QuestEventResultType.eChangeSilverMorvane, "stones 12/10/14"),
        (QuestEventResultType.eChangeGoldMorvane, "stones 14/12/10"),
        (QuestEventResultType.eBlessOfExp, "life +153, most life +8, mana +10, experience +100"),
        (QuestEventResultType.eUpgrade, "life +153, most life +8, mana +10, experience +5"),
        (QuestEventResultType.eGiveRandomEquip, "bag Normal Normal Magic Rare"),
        (QuestEventResultType.eGiveMagicEquip, "bag Magic Normal Magic Rare Magic"),
        (QuestEventResultType.eGiveRareEquip, "bag Rare Normal Magic Rare Rare"),
        (QuestEventResultType.eGiveRareOrMagicEquip, "bag Rare Normal Magic Rare Rare"),
        (QuestEventResultType.eGiveRandomTattoo, "resistance +10"),
        (QuestEventResultType.eBetrayalGod, "harm taken +2"),
        (QuestEventResultType.eBetrayalGodWithOutDebuff, "-"),
    ];

    /// <summary>
    /// Even the random results have one fixed text, such as "bag Rare" for eLoseRandomEquip, so the
    /// table relies on the draws coming out the same in each run. A further draw during the
    /// preparation may change those rows.
    /// </summary>
    [Fact]
    public void Each_result_changes_what_it_says() => Ledger.Compare(Results, Try);

    /// <summary>
    /// A value of 999 must tell the same as the result that restores all. Armor starts at 9 of 20,
    /// for example, so both say "armor +11" and not "armor +999".
    /// </summary>
    [Theory]
    [InlineData(QuestEventResultType.eRestoreHp, QuestEventResultType.eRestoreAllHp)]
    [InlineData(QuestEventResultType.eRestoreMp, QuestEventResultType.eRestoreAllMp)]
    [InlineData(QuestEventResultType.eRestoreSoul, QuestEventResultType.eRestoreAllSoul)]
    [InlineData(QuestEventResultType.eRestoreArmor, QuestEventResultType.eRestoreAllArmor)]
    public void More_than_all_is_all(QuestEventResultType some, QuestEventResultType all) => Assert.Equal(Try(all), Try(some, 999));

    /// <summary>
    /// The end of the enum name chooses the value, so a new result ending in ByRate gets a quarter
    /// without further work. The 2.9 shows that fractions are cut and not rounded: eLoseHp tells
    /// "life -2", not "life -3".
    /// </summary>
    private string Try(QuestEventResultType type) => Try(type, $"{type}".EndsWith("ByRate", StringComparison.Ordinal) ? 0.25f : 2.9f);

    /// <summary>
    /// The preparation must be finished before the first ledger.Tell, and the result may be applied
    /// only after it; otherwise the preparation itself would be told as a change.
    /// </summary>
    private string Try(QuestEventResultType type, float val)
    {
        // Called for each case, so that a row does not build on what the row before it has
        // changed.
        var ledger = SetUp();
        (Me.baseAttr.strength, Me.baseAttr.dex, Me.baseAttr.intelligence, Me.baseAttr.extAttr.mf) = (4, 4, 4, 4);
        // Works the new base attributes into the hero before armor and level are set by hand.
        // Armor of 9 out of 20 leaves 11 to gain and 9 to lose, as the table expects, and lvlMax
        // leaves room for just one more level.
        Me.InitAttr(isReset: false, isInitEquip: false, isInitBase: false);
        (Me.curArmor, Me.maxArmor, Me.lvlMax) = (9, 20, Me.level + 1);
        // Whatever props he has go first, so that the count starts at two: one gift gives "props
        // 3", and losing two gives "props 0".
        PropUIManager.LoseAllProp();
        PropUIManager.AddProp(GameData.propMap![PropType.eDrill], 0);
        PropUIManager.AddProp(GameData.propMap[PropType.eCross], 0);
        // With 4 of each stone, the twelve of a kind in the table come from three entries with the
        // same mainType.
        foreach (var stone in GameData.starList!) stone.starNums = 4;
        for (int i = 0; i < Me.itemList.Count; i++) Me.itemList[i] = null;
        // The quality also serves as the cell number, which fixes the order Normal, Magic, Rare.
        // Cells around them stay empty: two magic gifts give "Magic Normal Magic Rare Magic", one
        // before the three and one behind them.
        foreach (var quality in (EquipQuality[])[EquipQuality.eNormal, EquipQuality.eMagic, EquipQuality.eRare])
        {
            // A clone, because setting the quality on the entry itself would change the shared
            // base map for later cases.
            var item = GameData.equipBaseMap!.Values.First().DeepClone<EquipAttribute>();
            item.quality = quality;
            Me.itemList[(int)quality] = item;
        }
        // These results concern a god, so he must follow one first. Doing it before the ledger is
        // read keeps the joining out of the told change.
        if (type is QuestEventResultType.eGiveRandomTattoo or QuestEventResultType.eBetrayalGod or QuestEventResultType.eBetrayalGodWithOutDebuff)
            Me.Sati2God(GameData.godMap![GodType.eGodOfRock], isInGame: true);
        // The returned text is dropped on purpose: this call sets the point from which the later
        // Tell counts.
        ledger.Tell();
        // Kept as finished texts and a number, since the lists behind them are about to change.
        var (bag, props, stones) = (Bag(), PropUIManager.GetPropNum(), Stones());
        EventResultFactory.DoneByType(type, val);
        World.Run(0.5f);
        // Only the first difference is told, in the order bag, stones, props, ledger. A result
        // that changes the bag and the life as well would show the bag alone.
        if (Bag() != bag) return $"bag {Bag()}";
        if (Stones() != stones) return $"stones {Stones()}";
        return PropUIManager.GetPropNum() == props ? ledger.Tell() : $"props {PropUIManager.GetPropNum()}";
    }

    /// <summary>
    /// Empty cells are skipped, and the range drops the first letter of the enum name, so eNormal
    /// reads "Normal". An empty bag gives an empty text, hence the row "bag ".
    /// </summary>
    private static string Bag() => string.Join(' ', Me.itemList.OfType<EquipAttribute>().Select(static item => $"{item.quality}"[1..]));

    /// <summary>
    /// GroupBy keeps the order in which each mainType first appears in starList, so the places in a
    /// text like "12/12/14" depend on the order of that list.
    /// </summary>
    private static string Stones() =>
        string.Join('/', GameData.starList!.GroupBy(static one => one.mainType).Select(static kind => kind.Sum(static one => one.starNums)));
}
