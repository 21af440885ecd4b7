/*
 * Cuts the prefix and suffix tables down to one row each, so that the gaps in the supply of
 * affixes can be worked out by hand. The list of gaps for magic items is asked for directly first;
 * then the whole check runs in the background, and its XML report is read from Xml_work once the
 * count of work is back at zero.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class EquipAffixVerifyTests : ShippedRowsTest
{
    [Fact]
    public void Items_with_too_few_affixes_are_told()
    {
        Sql("DELETE FROM equip_prefix_templete");
        Sql("DELETE FROM equip_suffix_templete");
        Sql("INSERT INTO equip_prefix_templete (affix_id, req_affix_level, req_equip_type, req_weapon_atk_range, " +
            "req_equip_class_type, req_equip_sub_type, req_weapon_by_hand, req_equip_quality) " +
            "VALUES (1, 49, 'eUnknow', 'eUnknow', 'eUnknow', 'eUnknow', 'eUnknow', 'eUnknow')");
        Sql("INSERT INTO equip_suffix_templete SELECT * FROM equip_prefix_templete");
        Sql("UPDATE equip_suffix_templete SET req_affix_level = 1");
        EquipDatabase.GetEquipBaseTable();
        GameData.equipBaseMap = GameData.equipBaseMap!.Take(1).ToDictionary();
        var magic = EquipAffixVerify.GetBadList(1, 1, EquipQuality.eMagic).rows;
        // The only prefix asks for level 49 and the only suffix for level 1, so levels 1 to 48
        // lack a prefix, and 49 is no longer listed.
        Assert.Equal(Enumerable.Range(1, 48), magic.Select(static row => row.affixLvl));
        Assert.All(magic, static row => Assert.Equal((false, 0, true, 0), (row.isHasPrefix, row.prefixNum, row.isHasSuffix, row.suffixNum)));
        Assert.Equal(2, Lines.Count(static line => line.Contains("equip quality => eMagic")));

        EquipAffixVerify.Verify();
        EquipAffixVerify.Verify(); // one after the other
        Assert.True(SpinWait.SpinUntil(static () => EquipAffixVerify.workCount == 0, TimeSpan.FromSeconds(30)));
        var rare = XmlWork.Load<EquipAffixInfo>(Directory.GetFiles(Storage.PathOf("Xml_work"), "VerifyRare_*.xml").Single()).rows;
        // For rare items one prefix and one suffix are too few: the last of the 50 rows has both
        // and is still listed.
        Assert.Equal((50, false, 1, 1), (rare.Count, rare[49].isHasPrefix, rare[49].prefixNum, rare[49].suffixNum));
        Assert.Equal(2, Directory.GetFiles(Storage.PathOf("Xml_work")).Length);
        Assert.Equal(EquipQuality.eNormal, GameData.equipBaseMap.Values.Single().quality);
    }
}
