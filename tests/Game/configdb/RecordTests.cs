/*
 * Checks how a talent's text shows its worth at a level, and how XmlWork turns the numbered column
 * groups of an imported row into a list. The import cases look at what GetColList returns, so the
 * skipped groups show only by their absence.
 */
namespace Gorvath.Tests;

public sealed class RecordTests
{
    /// <summary>
    /// At level 3 a triggerRate below 1 is what grows: 0.1 x 3 gives 30%. With a rate of 1 affixVal
    /// grows instead, as a percentage when below 1 (0.25 gives 75%), else as a plain number (5
    /// gives 15).
    /// </summary>
    [Theory]
    [InlineData(0.1f, 5, "30%")]
    [InlineData(1, 0.25f, "75%")]
    [InlineData(1, 5, "15")]
    public void A_talent_tells_what_its_level_is_worth(float triggerRate, float affixVal, string expected) =>
        Assert.Equal($"Strikes for {expected} more.",
            new GeniusAttribute { detail = "Strikes for {0} more.", triggerRate = triggerRate, affixVal = affixVal }.DetailForLevel(3));

    [Fact]
    public void Only_whole_groups_of_an_imported_row_count_and_keep_their_order()
    {
        // Lacks req_affix_level, so Col2 below is dropped; the absent Col3 does not end the list
        // either.
        const string group = "<req_equip_type/><req_weapon_atk_range/><req_equip_class_type/><req_equip_sub_type/><req_weapon_by_hand/><req_equip_quality/>";
        var affixes = XmlWork.loadXmlFromAsset<EquipPrefixTemplete>($"""
            <EquipPrefixTemplete><Row>
                <affix_id>7</affix_id>
                <Col1>{group}<req_affix_level>1</req_affix_level></Col1>
                <Col2>{group}</Col2>
                <Col4>{group}<req_affix_level>4</req_affix_level></Col4>
            </Row></EquipPrefixTemplete>
            """);
        Assert.Equal((7, "1 4"), (affixes.rows[0].affix_id, string.Join(' ', affixes.rows[0].GetColList().Select(static col => col.req_affix_level))));

        // Col2 falls out for its empty name, not for want of item_prob, which Col10 lacks too.
        var items = XmlWork.loadXmlFromAsset<TcItems>("""
            <TcItems><Row>
                <tc_name>rats</tc_name>
                <Col2><type>eGold</type><name/></Col2>
                <Col3><type>eGold</type><name>few</name><item_prob>3</item_prob></Col3>
                <Col10><type>eEquip</type><name>axe</name></Col10>
            </Row></TcItems>
            """);
        Assert.Equal("few axe", string.Join(' ', items.rows[0].GetColList().Select(static col => col.name)));
    }
}
