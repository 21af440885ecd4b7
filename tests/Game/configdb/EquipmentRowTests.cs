/*
 * Checks items from their database rows to the finished drop: prices, names, descriptions,
 * affixes, treasure classes and gold. A test writes rows with Table or Sql, loads the base items
 * with EquipDatabase.GetEquipBaseTable where it needs them, and then asks the game's own readers
 * and generators. Loaded data, language, luck and the rules of chance are shared state, so rows
 * must be there before they are loaded, and Chance.Rules is set before a draw whose result is to
 * be certain.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class EquipmentRowTests : RowsTest
{
    /// <summary>
    /// The rows fit a rise by a fifth, rounded up: 7 gives 8.4 and so 9, and 999 gives 1198.8 and
    /// so 1199. With a base price of 10 that last result is cut to 1000.
    /// </summary>
    [Theory]
    [InlineData(5, 10, 6)]
    [InlineData(7, 10, 9)]
    [InlineData(25, 10, 31)] // the product of singles lies a hair above 30
    [InlineData(999, 10, 1000)]
    [InlineData(999, 0, 1199)] // without a base price there is no cap
    public void A_purchase_raises_the_price(int price, int basePrice, int raised)
    {
        Table(new EquipBaseAttribute { id = 3, name = "name", price = price, basePrice = basePrice });
        EquipDatabase.GetEquipBaseTable();
        Assert.True(EquipBaseAttribute.UpdatePriceById(3));
        Assert.False(EquipBaseAttribute.UpdatePriceById(4));
        // The map loaded before the purchase keeps the old price, while GetDataById tells the
        // raised one. Who needs the present price must not take it from the map.
        Assert.Equal((price, raised), (GameData.equipBaseMap![3].price, EquipBaseAttribute.GetDataById(3)!.price));
        Assert.Equal("name", EquipBaseAttribute.GetDataById(3)!.name); // still the key
    }

    /// <summary>What it brings along counts, too. A shop asks five times as much.</summary>
    [Theory, InlineData(EquipQuality.eNormal, 17), InlineData(EquipQuality.eMagic, 25), InlineData(EquipQuality.eRare, 51)]
    public void An_item_is_worth_its_parts(EquipQuality quality, int price)
    {
        var item = new EquipAttribute
        {
            quality = quality, price = 10, prefixList = [new() { price = 2 }, new() { price = 1 }], suffixList = [new() { price = 4 }],
        };
        // The parts add up to 10 + 2 + 1 + 4 = 17, the price of a normal item. A rare one costs
        // three times that, 51; the 25 of a magic one fits 25.5 with the fraction dropped. The
        // shop multiplies the finished price, so it asks 125 and not 127.
        Assert.Equal((price, 5 * price), (item.GetPrice(), item.GetSalePrice()));
    }

    /// <summary>One belt, one line for life; what nothing else on it gives keeps its own, and what cancels out has none.</summary>
    [Fact]
    public void An_item_tells_each_number_once()
    {
        GameData.localizationMap = new() { [LocalizationType.eHP] = "Life", [LocalizationType.eHit] = "Accuracy", [LocalizationType.eBlock] = "Block" };
        // Life is 5 + 16 = 21, and accuracy -5% + 3% = -2%. Block is -3% + 2.8% = -0.2%, which
        // would show as zero, so its line is left out. Dodge has no entry in the map above and
        // takes its words from affixDetail.
        var item = new EquipAttribute
        {
            hp = 5,
            extAttr = { hitRate = -0.05f, blkRate = -0.03f },
            prefixList = [new() { type = EquipPrefixType.eHitRate, maxVal = 0.03f }],
            suffixList =
            [
                new() { type = EquipSuffixType.eHpMax, maxVal = 16 }, new() { type = EquipSuffixType.eBlock, maxVal = 0.028f },
                new() { type = EquipSuffixType.eDodge, affixDetail = "+{0} Dodge", maxVal = 0.02f },
            ],
        };
        // Only the pair of UI.Lack directly followed by [-] is taken out, and the line breaks at
        // the end. Other markup would make the comparison fail.
        Assert.Equal(["+21 Life", "-2% Accuracy", "+2% Dodge"], item.GetContentString().Replace($"{UI.Lack}[-]", "").TrimEnd('\n').Split('\n'));
    }

    /// <summary>Each language joins the words in its own way.</summary>
    [Theory]
    [InlineData(LanguageType.eEn, "Greedy Rusty Sword of Bears")]
    [InlineData(LanguageType.eFr, "Greedy rusty Sword of Bears")]
    [InlineData(LanguageType.eSpa, "Greedy rusty Sword of Bears")]
    [InlineData(LanguageType.eRus, "Rusty Sword of Bears и Greedy")]
    [InlineData(LanguageType.eJap, "Greedyof BearsRusty Sword")]
    public void A_magic_item_is_named_after_what_it_brings_along(LanguageType language, string name)
    {
        // Must be registered before GetInstance is asked for the configuration.
        Templates.Register("ff_config", static () => new SceneObject("config").Add(MorvaneConfig.Make(null)).Owner);
        MorvaneConfig.GetInstance().language = language;
        var item = new EquipAttribute { name = "Rusty Sword" };
        // Both calls rewrite item.name. French and Spanish make the first letter of the base name
        // small once a prefix stands before it, Russian hangs the prefix on at the end, and
        // Japanese puts both affixes in front without spaces.
        item.NameSuffix(new EquipSuffixAttribute { id = 1, affixName = "of Bears" });
        item.NamePrefix(new EquipPrefixAttribute { id = 1, affixName = "Greedy" });
        // The language is shared, so it goes back before the assertion, which may throw.
        MorvaneConfig.GetInstance().language = LanguageType.eEn;
        Assert.Equal(name, item.name);
    }

    /// <summary>Whole numbers stay whole, and fractions below 1.</summary>
    [Fact]
    public void What_an_item_brings_along_is_rolled_within_its_bounds()
    {
        var item = new EquipAttribute { prefixList = [new() { minVal = 2, maxVal = 4 }], suffixList = [new() { minVal = 0.1f, maxVal = 0.3f }] };
        TreasureManager.GenerateUniqueAffix(item);
        var (whole, share) = (item.prefixList[0], item.suffixList[0]);
        // The rolled value is written to both bounds, so an affix has a single number afterwards.
        // Both ends of the range can come up, hence 2, 3 or 4.
        Assert.Equal((whole.maxVal, share.maxVal), (whole.minVal, share.minVal));
        Assert.True(whole.minVal is 2 or 3 or 4);
        Assert.InRange(share.minVal, 0.1f, 0.3f);
    }

    /// <summary>The same draw is a better quality for who has luck. The class that is asked rules those inside it.</summary>
    [Theory]
    [InlineData(0.020f, 0, EquipQuality.eRare), InlineData(0.021f, 0, EquipQuality.eMagic)]
    [InlineData(0.040f, 0, EquipQuality.eMagic), InlineData(0.042f, 0, EquipQuality.eNormal)]
    [InlineData(0.037f, 100, EquipQuality.eRare), InlineData(0.039f, 100, EquipQuality.eMagic)]
    [InlineData(0.081f, 100, EquipQuality.eMagic), InlineData(0.083f, 100, EquipQuality.eNormal)]
    public void A_draw_decides_how_good_an_item_is(float draw, int luck, EquipQuality quality)
    {
        Table(new EquipBaseAttribute { id = 1, name = "name" });
        // Class 1 has the bases for quality and one pick; class 2, which holds the item, has nine
        // picks and no bases. The single item expected below shows that the picks of the outer
        // class count.
        Table(new TreasureClassAttribute { id = 1, picks = 1, rareBase = 512, magicBase = 256 }, new TreasureClassAttribute { id = 2, picks = 9 });
        Table(
            new TCItem { id = 1, tcId = 1, itemType = TcItemType.eSubTc, subTcId = 2, itemProb = 1 },
            new TCItem { id = 2, tcId = 2, itemType = TcItemType.eEquip, equipId = 1, itemProb = 1 });
        EquipDatabase.GetEquipBaseTable();
        // Magic and rare items roll affixes at once, so these tables must exist before the search.
        AddAffixes();
        (GameData.isBanCarryover, GameData.extraLucky, Chance.Rules) = (false, luck, new Certain { Fate = draw });
        TreasureManager.ClearDropedList();
        var box = new TreasureBoxAttr();
        TreasureManager.SearchTC(1, 1, box, null);
        // Luck is shared, too, and is taken back before the assertion can throw. With 100 of it
        // the bound for magic about doubles, from 0.041 to 0.082, but that for rare rises by less,
        // from between 0.020 and 0.021 to between 0.037 and 0.039.
        GameData.extraLucky = 0;
        Assert.Equal(quality, Assert.Single(box.equipList).quality);
    }

    /// <summary>
    /// For a magic item one draw chooses between a suffix alone (0.5), a prefix alone (up to 0.75)
    /// and both (above it). A normal item has none, and the rare one here two of each, which the
    /// three sorts of AddAffixes suffice for.
    /// </summary>
    [Theory]
    [InlineData(EquipQuality.eNormal, 0.5f, 0, 0), InlineData(EquipQuality.eMagic, 0.5f, 0, 1)]
    [InlineData(EquipQuality.eMagic, 0.75f, 1, 0), InlineData(EquipQuality.eMagic, 0.76f, 1, 1)]
    [InlineData(EquipQuality.eRare, 0.5f, 2, 2)]
    public void The_quality_says_how_much_it_brings_along(EquipQuality quality, float draw, int prefixes, int suffixes)
    {
        AddAffixes();
        Chance.Rules = new Certain { Fate = draw };
        var item = new EquipAttribute { quality = quality };
        TreasureManager.GenerateEquipAffix(item, 1);
        Assert.Equal((prefixes, suffixes), (item.prefixList.Count, item.suffixList.Count));
    }

    /// <summary>
    /// The row is flat, but the item keeps mf and hitRate in extAttr. On the way the name gets a
    /// capital letter, and a missing detail becomes an empty text.
    /// </summary>
    [Fact]
    public void Stats_of_a_row_land_in_the_blocks_of_the_item()
    {
        Table(new EquipBaseAttribute { id = 3, name = "name", hp = 2, mf = 5, hitRate = 0.25f, slot = EquipSlot.eRing });
        var item = EquipBaseAttribute.GetEquipAttributeById(3)!;
        Assert.Equal((2, 5, 0.25f, EquipSlot.eRing, "Name", ""), (item.hp, item.extAttr.mf, item.extAttr.hitRate, item.slot, item.name, item.detail));
    }

    /// <summary>
    /// Affix 1 demands nothing and fits throughout. Affix 5 needs level 5, so it is missing at
    /// level 3.
    /// </summary>
    [Theory]
    [InlineData(EquipQuality.eNormal, EquipType.eDefensive, 3, "1 7")]
    [InlineData(EquipQuality.eMagic, EquipType.eDefensive, 3, "1 2 3 4 7")]
    [InlineData(EquipQuality.eRare, EquipType.eDefensive, 3, "1 3 4 7")]
    [InlineData(EquipQuality.eUnique, EquipType.eDefensive, 3, "1 4 7")]
    [InlineData(EquipQuality.eNormal, EquipType.eOffensive, 3, "1 6")]
    [InlineData(EquipQuality.eNormal, EquipType.eDefensive, 5, "1 5 7")]
    public void An_item_rolls_only_affixes_whose_demands_it_meets(EquipQuality quality, EquipType type, int affixLevel, string expected)
    {
        Table([.. Enumerable.Range(1, 8).Select(static id => new EquipPrefixAttribute { id = id, affixName = "name", affixDetail = "detail" })]);
        AddDemands("prefix");
        Sql("INSERT INTO equip_prefix_templete (affix_id) VALUES (1), (99)"); // 99 has no affix
        // The quality demanded is the highest that may have the affix, not the lowest: a magic
        // item gets 2, 3 and 4, a rare one 3 and 4, a unique one only 4. A normal item gets none
        // of the three.
        Sql("INSERT INTO equip_prefix_templete (affix_id, req_equip_quality) VALUES (2, 'eMagic'), (3, 'eRare'), (4, 'eUnique')");
        Sql("INSERT INTO equip_prefix_templete (affix_id, req_affix_level, req_equip_type) VALUES (5, 5, 'eDefensive')");
        // The item strikes at close range. That keeps affix 8 from an offensive item, but a
        // defensive one still gets 7, although it demands eRemote: range counts for weapons only.
        Sql("INSERT INTO equip_prefix_templete (affix_id, req_equip_type, req_weapon_atk_range) " +
            "VALUES (6, 'eOffensive', 'eClose'), (7, 'eDefensive', 'eRemote'), (8, 'eOffensive', 'eRemote')");
        var item = new EquipAttribute { quality = quality, type = type, attackRange = AttackRange.eClose };
        Assert.Equal(expected, string.Join(' ', EquipDatabase.GetEquipPrefixByLevel(affixLevel, item).Select(static affix => affix.id)));
    }

    [Fact]
    public void A_treasure_class_shows_at_most_eight_items_in_their_order()
    {
        Table([.. Enumerable.Range(1, 6).Select(static id => new EquipBaseAttribute { id = id, name = "name" })]);
        Table(new TreasureClassAttribute { id = 1 }, new TreasureClassAttribute { id = 2 });
        var items = Enumerable.Range(1, 6).Select(static id => new TCItem { id = id, tcId = 2, itemType = TcItemType.eEquip, equipId = id });
        // Class 1 names class 2 twice, so its items are met twice: 1 + 6 + 6 = 13 in the full
        // search. The gold entry 9 does not get into the list of entries.
        Table([.. items,
            new TCItem { id = 7, tcId = 1, itemType = TcItemType.eEquip, equipId = 1 },
            new TCItem { id = 8, tcId = 1, itemType = TcItemType.eSubTc, subTcId = 2 },
            new TCItem { id = 9, tcId = 1, itemType = TcItemType.eGold },
            new TCItem { id = 10, tcId = 1, itemType = TcItemType.eSubTc, subTcId = 2 }]);
        EquipDatabase.GetEquipBaseTable();
        Assert.Equal([7, 8, 10], Entries(1));
        var all = new List<EquipAttribute>();
        EquipDatabase.SearchTc(1, all);
        Assert.Equal([1, 1, 2, 3, 4, 5, 6, 1, 2, 3, 4, 5, 6], all.Select(static item => item.id));
        // Item 1 comes once directly and once through class 2, as two objects, so that a change to
        // one leaves the other alone.
        Assert.NotSame(all[0], all[1]);
        // The limit lies in GetEquipListByTcId, which cuts the 13 to 8; SearchTc itself gives them
        // unshortened.
        Assert.Equal(8, EquipDatabase.GetEquipListByTcId(1).Count);
        Assert.Equal([1, 2, 3, 4, 5, 6], EquipDatabase.GetEquipListByTcId(2).Select(static item => item.id));

        static IEnumerable<int> Entries(int id) => DataFactory.GetTCById(id)!.itemList.Select(static item => item.id);
    }

    /// <summary>Two tries, and in the class inside two for each of them: the first one takes all.</summary>
    [Fact]
    public void A_box_holds_no_more_than_it_may()
    {
        Table(new TreasureClassAttribute { id = 1, picks = 2 }, new TreasureClassAttribute { id = 2 });
        Table(
            new TCItem { id = 1, tcId = 1, itemType = TcItemType.eSubTc, subTcId = 2, itemProb = 1 },
            new TCItem { id = 2, tcId = 2, itemType = TcItemType.eGold, goldId = 1, itemProb = 1 });
        Sql("CREATE TABLE gold_bucket (id INTEGER PRIMARY KEY, min_bucket INTEGER, max_bucket INTEGER)");
        Sql("INSERT INTO gold_bucket VALUES (1, 10, 10)");
        var box = new TreasureBoxAttr();
        TreasureManager.SearchTC(1, 1, box, null);
        // Two heaps, not four. The bonus is applied to each heap of 10 before they are added, so
        // any rounding happens per heap.
        Assert.Equal(2 * Rates.ShareUp(10, 1 + GoldIncAffix.coinIncRate), box.coinNum);
    }

    [Fact]
    public void Gold_comes_from_both_ends_of_its_range_and_from_the_database_in_use()
    {
        Gold(3, 4);
        // With two equally likely values, 64 draws would miss one of them only once in 2^63 runs.
        Assert.Equal([3, 4], Enumerable.Range(0, 64).Select(static _ => DataFactory.GetGoldById(1)).Distinct().Order());
        Assert.Equal(0, DataFactory.GetGoldById(2));
        // The connection is closed before its file is deleted. Gold then creates its table anew,
        // which would fail if the old one were still there, and the 8 shows that no range of the
        // former database was remembered.
        DbManagerEx.CloseDBConnection();
        Storage.Delete("qvx.data");
        Gold(8, 8);
        Assert.Equal(8, DataFactory.GetGoldById(1));

        static void Gold(int min, int max)
        {
            Sql("CREATE TABLE gold_bucket (id INTEGER PRIMARY KEY, min_bucket INTEGER, max_bucket INTEGER)");
            Sql($"INSERT INTO gold_bucket VALUES (1, {min}, {max})");
        }
    }

    /// <summary>Three of each sort, which any item can have.</summary>
    private static void AddAffixes()
    {
        Templates.Make(static () => new SceneObject("language").Add(MorvaneConfig.Make(null)).Owner); // says how names are put together
        EquipPrefixType[] before = [EquipPrefixType.eHitRate, EquipPrefixType.eSputter, EquipPrefixType.eBrambles];
        EquipSuffixType[] behind = [EquipSuffixType.eArmor, EquipSuffixType.eDodge, EquipSuffixType.eBlock];
        // The ids 1 to 3 come from the position in the array and must match the affix_id values
        // inserted below.
        Table([.. before.Select(static (type, i) => new EquipPrefixAttribute { id = i + 1, type = type, affixName = "name", affixDetail = "detail" })]);
        Table([.. behind.Select(static (type, i) => new EquipSuffixAttribute { id = i + 1, type = type, affixName = "name", affixDetail = "detail" })]);
        foreach (string sort in (string[])["prefix", "suffix"])
        {
            AddDemands(sort);
            Sql($"INSERT INTO equip_{sort}_templete (affix_id) VALUES (1), (2), (3)");
        }
        // No rows, but the tables themselves must exist for the naming of rare items.
        Table<RareEquipPrefixNameAttribute>();
        Table<RareEquipNameAttribute>();
    }

    /// <summary>
    /// The defaults 0 and 'eUnknow' mean no demand, so a row with nothing but an affix_id fits any
    /// item. The sort becomes part of the table name and must be "prefix" or "suffix".
    /// </summary>
    private static void AddDemands(string sort) => Sql($"""
        CREATE TABLE equip_{sort}_templete (id INTEGER PRIMARY KEY, affix_id INTEGER, req_affix_level INTEGER DEFAULT 0, req_equip_type TEXT DEFAULT 'eUnknow',
            req_weapon_atk_range TEXT DEFAULT 'eUnknow', req_equip_class_type TEXT DEFAULT 'eUnknow', req_equip_sub_type TEXT DEFAULT 'eUnknow',
            req_weapon_by_hand TEXT DEFAULT 'eUnknow', req_equip_quality TEXT DEFAULT 'eUnknow')
        """);
}
