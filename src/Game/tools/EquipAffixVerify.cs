/*
 * Tries each base item at the affix levels 1 to 50 and reports where too few prefixes or suffixes
 * are on offer. Verify runs the magic and the rare check as two parts of one job, each on its own
 * thread, and a new start is ignored until both have ended. Each check gets its report from
 * GetBadList and writes it to a file of its own.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Finds the items that can't get the affixes of their quality, at each affix level, and writes them into files.</summary>
public static class EquipAffixVerify
{
    private const int MostLevel = 50;

    private static readonly ToolJob Job = new("Affix check");

    /// <summary>Files that are not written yet.</summary>
    public static int workCount => Job.WorkCount;

    public static void Verify() => Job.Start(VerifyMagic, VerifyRare);

    public static void VerifyMagic() => Save("VerifyMagic", GetBadList(1, 1, EquipQuality.eMagic));

    public static void VerifyRare() => Save("VerifyRare", GetBadList(2, 2, EquipQuality.eRare));

    /// <param name="prefixCount">Prefixes that an item of that quality needs to choose from.</param>
    /// <param name="suffixCount">The same for suffixes.</param>
    public static EquipAffixInfo GetBadList(int prefixCount, int suffixCount, EquipQuality quality)
    {
        var report = new EquipAffixInfo();
        // The copy lets the loop go on if the map changes meanwhile, as this can run beside the
        // game. No map gives an empty report.
        foreach (var row in GameData.equipBaseMap?.Values.ToArray() ?? [])
        {
            // The quality is set on a clone, because the base row is shared with the game and with
            // the other check.
            var item = row.DeepClone<EquipAttribute>();
            item.quality = quality;
            for (int level = 1; level <= MostLevel; level++)
            {
                int prefixes = EquipPrefixTempleteAttribute.GetAffixList(level, item).Count;
                int suffixes = EquipSuffixTempleteAttribute.GetAffixList(level, item).Count;
                if (prefixes >= prefixCount && suffixes >= suffixCount)
                {
                    Log.Info($"equip affix valid: equip name => {item.name}, equip id => {item.id}, equip quality => {quality}, equip affix level => {level}");
                    continue;
                }
                // Only what falls short is filled in. A rare item with 1 prefix and 4 suffixes
                // gets isHasPrefix false and prefixNum 1, but keeps isHasSuffix true and suffixNum
                // 0.
                var bad = new EquipAffixObject { equipId = item.id, name = item.name, affixLvl = level };
                if (prefixes < prefixCount) (bad.isHasPrefix, bad.prefixNum) = (false, prefixes);
                if (suffixes < suffixCount) (bad.isHasSuffix, bad.suffixNum) = (false, suffixes);
                report.rows.Add(bad);
            }
        }
        return report;
    }

    private static void Save(string name, EquipAffixInfo report)
    {
        Directory.CreateDirectory(XmlTable.xmlDirPath);
        // The check's name keeps the two files apart even when their time stamps are equal.
        string path = $"{XmlTable.xmlDirPath}/{name}_{XmlTable.TimeStamp()}.xml";
        XmlWork.CreateFile(path);
        XmlWork.Save(path, report);
    }
}
