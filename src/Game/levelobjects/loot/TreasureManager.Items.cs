/*
 * Makes the items for boxes, and lists of items in a given quality. GenerateEquip serves the walk
 * through the treasure classes: it clones a base row, rolls its quality and puts it into the box.
 * InitEquip clones too, but is told the quality and keeps no record of drops. Both set the quality
 * before GenerateEquipAffix, which reads it to choose rare, magic or no affixes, and both then
 * call ChooseElement. The record of drops and the count of rare items are shared with the walk,
 * which resets them.
 */
using Gorvath.Engine;

namespace Gorvath;

public static partial class TreasureManager
{
    private const int MostAffixLevel = 5, LevelWithoutFloor = 2;
    private const float Chances = 128; // a draw below it wins

    /// <summary>Every base item in that quality.</summary>
    public static List<EquipAttribute> GetEquipListByQuality(EquipQuality quality) => [.. GameData.equipBaseMap!.Values.Select(row => InitEquip(row, quality))];

    /// <summary>Different base items, at most so many.</summary>
    public static List<EquipAttribute> GetRandomEquipListByQuality(EquipQuality quality, int num)
    {
        // ToList makes a new list, so the removals leave the base table whole. If num is not below
        // the count, all rows stay.
        var rows = GameData.equipBaseMap!.Values.ToList();
        while (rows.Count > num) rows.RemoveAt(Chance.Rules.Range(0, rows.Count));
        var items = rows.ConvertAll(row => InitEquip(row, quality));
        items.ForEach(static item => item.isEnSetToNormal = false);
        return items;
    }

    /// <summary>Chooses affixes for a magic or rare item.</summary>
    public static void GenerateEquipAffix(EquipAttribute equip, int itemLvl)
    {
        // Cut to 5 first, then raised to the item's own qualityLevel if that is higher.
        int level = Math.Max(Math.Min(itemLvl, MostAffixLevel), equip.qualityLevel);
        float half = equip.qualityLevel * 0.5f;
        // Low levels lose half the qualityLevel, high ones climb by two a step. With qualityLevel
        // 2, itemLvl 3 gives 3 - 1 = 2; itemLvl 4 is not below 5 - 1 and gives 2 * 4 - 5 = 3;
        // itemLvl 9 was cut to 5 and stays 5.
        level = Math.Min(level < MostAffixLevel - half ? (int)(level - half) : 2 * level - MostAffixLevel, MostAffixLevel);
        var prefixes = EquipDatabase.GetEquipPrefixByLevel(level, equip);
        var suffixes = EquipDatabase.GetEquipSuffixByLevel(level, equip);
        if (equip.quality == EquipQuality.eRare) GenerateRareAffix(equip, prefixes, suffixes);
        else if (equip.quality == EquipQuality.eMagic) GenerateMagicAffix(equip, prefixes, suffixes);
        foreach (var row in equip.prefixList) Log.Info($"prefix nameEn : {row.affixNameEn}, detalEn : {row.affixDetailEn}");
        foreach (var row in equip.suffixList) Log.Info($"suffix nameEn : {row.affixNameEn}, detalEn : {row.affixDetailEn}");
    }

    /// <summary>Fixes a value within the bounds, which both become it. Whole numbers start at 1, fractions stay below.</summary>
    public static float MakeEffectValue(ref float minVal, ref float maxVal)
    {
        // Such bounds give 0 and are left untouched.
        if (minVal <= 0 || maxVal < minVal) return 0;
        // The whole-number draw leaves out its upper end, hence the + 1: bounds 3 and 7 draw from
        // 3 up to but not including 8. Once both bounds are 5, another call can only give 5 again.
        float value = minVal >= 1 ? Chance.Rules.Range((int)minVal, (int)(maxVal + 1)) : maxVal < 1 ? Chance.Rules.Range(minVal, maxVal) : 0;
        Log.Info($"effect val => {value}");
        return minVal = maxVal = value;
    }

    /// <summary>Fixes the values of what an item brings along. Unique ones would; there are none yet.</summary>
    public static void GenerateUniqueAffix(EquipAttribute equip)
    {
        foreach (var row in equip.prefixList) MakeEffectValue(ref row.minVal, ref row.maxVal);
        foreach (var row in equip.suffixList) MakeEffectValue(ref row.minVal, ref row.maxVal);
    }

    private static void RemovePrefixSameType(List<EquipPrefixAttribute> list, EquipPrefixType type) => list.RemoveAll(row => row.type == type);

    private static void RemoveSuffixSameType(List<EquipSuffixAttribute> list, EquipSuffixType type) => list.RemoveAll(row => row.type == type);

    private static EquipAttribute InitEquip(EquipAttribute row, EquipQuality quality)
    {
        // The clone keeps quality, affixes and element off the row in the base table.
        var equip = row.DeepClone<EquipAttribute>();
        equip.quality = quality;
        GenerateEquipAffix(equip, GameData.sceneMonsterAttr?.maxLvl ?? LevelWithoutFloor);
        ChooseElement(equip);
        return equip;
    }

    private static void ChooseElement(EquipAttribute equip)
    {
        // Leaves alone what has an element already or does not attack with magic. The upper end is
        // excluded, so eMax is never drawn.
        if (equip is { attackMode: AttackMode.eMagicAttack, magicType: MagicType.eUnknow })
            equip.magicType = (MagicType)Chance.Rules.Range((int)MagicType.eFire, (int)MagicType.eMax);
    }

    /// <summary>One affix, or one of each.</summary>
    private static void GenerateMagicAffix(EquipAttribute equip, List<EquipPrefixAttribute> prefixes, List<EquipSuffixAttribute> suffixes)
    {
        if (prefixes.Count + suffixes.Count == 0) Log.Info("Equip affix list all none!");
        float roll = Chance.Rules.Fraction();
        // About half the rolls want a suffix alone, a quarter a prefix alone and a quarter both.
        // An empty list hands its turn to the other: a roll of 0.6 wants a prefix, but with no
        // prefixes it adds a suffix.
        bool wantsSuffix = roll is <= 0.5f or > 0.75f, wantsPrefix = roll > 0.5f;
        if ((wantsSuffix || prefixes.Count == 0) && suffixes.Count > 0) equip.NameSuffix(AddSuffix(equip, suffixes));
        if ((wantsPrefix || suffixes.Count == 0) && prefixes.Count > 0) equip.NamePrefix(AddPrefix(equip, prefixes));
    }

    /// <summary>Up to two of each, all of different types.</summary>
    private static void GenerateRareAffix(EquipAttribute equip, List<EquipPrefixAttribute> prefixes, List<EquipSuffixAttribute> suffixes)
    {
        // Each affix taken removes its type from the list, so the second pass can't repeat it. A
        // list that runs dry just gives fewer.
        for (int pass = 0; pass < 2; pass++)
        {
            if (suffixes.Count > 0)
            {
                var suffix = AddSuffix(equip, suffixes);
                RemoveSuffixSameType(suffixes, suffix.type);
            }
            if (prefixes.Count == 0) continue;
            var prefix = AddPrefix(equip, prefixes);
            RemovePrefixSameType(prefixes, prefix.type);
        }
        // The rare name needs both halves; if either is missing, the item keeps the name it has.
        if (RareEquipPrefixNameAttribute.GetRareEquipPrefixName(1)?.FirstOrDefault() is not { } affix) return;
        if (RareEquipNameAttribute.GetRareEquipNameByType(equip.subType, 1)?.FirstOrDefault() is { } rare) equip.NameRare(affix, rare);
    }

    private static EquipSuffixAttribute AddSuffix(EquipAttribute equip, List<EquipSuffixAttribute> rows)
    {
        var row = Chance.Rules.Pick(rows);
        // Writes the drawn value into the row itself, so the item carries a fixed number and no
        // range.
        MakeEffectValue(ref row.minVal, ref row.maxVal);
        equip.suffixList.Add(row);
        return row;
    }

    private static EquipPrefixAttribute AddPrefix(EquipAttribute equip, List<EquipPrefixAttribute> rows)
    {
        var row = Chance.Rules.Pick(rows);
        MakeEffectValue(ref row.minVal, ref row.maxVal);
        equip.prefixList.Add(row);
        return row;
    }

    /// <summary>False when that item has dropped on this floor already.</summary>
    private static bool GenerateEquip(TreasureClassAttribute tc, TCItem entry, int monsterLvl, TreasureBoxAttr box)
    {
        if (!GameData.equipBaseMap!.TryGetValue(entry.itemId, out var row)) return false;
        var item = row.DeepClone<EquipAttribute>();
        item.minDEF = item.maxDEF = item.GetDEF();
        float depth = monsterLvl - item.qualityLevel + 3, find = GameData.GetLuck(Hero.GetCurHero()?.MF ?? 0);
        // Luck counts less and less for rare items: 300 becomes 300 * 600 / 900 = 200, and the
        // result stays below 600.
        float rareFind = find < 10 ? find : find * 600 / (find + 600);
        // The chance is about 128 / odds. For monsterLvl 5, qualityLevel 3, rareBase 512 and no
        // luck, depth is 5 and the odds are 97.5 * 128 * 0.5 = 6240, so about 1 in 49.
        bool isRare = Wins((100 - depth * 0.5f) * Chances * (1 - tc.rareBase / 1024f) * 100 / (rareFind + 100));
        bool isMagic = Wins((34 - depth / 3) * Chances * (1 - tc.magicBase / 1024f) * 100 / (find + 100));
        // Add stands last in each condition because it also records the drop: only a quality that
        // has won is marked. A rare win that is refused, as a second one in this search or a
        // repeat on this floor, can still become magic, and then normal.
        item.quality = isRare && rareNums <= 0 && equipIdList.Add((item.id, EquipQuality.eRare)) ? EquipQuality.eRare
            : isMagic && equipIdList.Add((item.id, EquipQuality.eMagic)) ? EquipQuality.eMagic : EquipQuality.eNormal;
        if (item.quality == EquipQuality.eNormal && !equipIdList.Add((item.id, EquipQuality.eNormal))) return false;
        if (item.quality == EquipQuality.eRare) rareNums++;
        GenerateEquipAffix(item, monsterLvl);
        ChooseElement(item);
        box.equipList.Add(item);
        EquipDebugInfo(item);
        return true;
    }

    private static void EquipDebugInfo(EquipAttribute item)
    {
        Log.Info($"drop equip info => name : {item.name}, quality : {item.quality}");
        Log.Info($"prefix list => {item.prefixList.Count} {string.Join(' ', item.prefixList.Select(static row => row.affixName))}");
        Log.Info($"suffix list => {item.suffixList.Count} {string.Join(' ', item.suffixList.Select(static row => row.affixName))}");
    }

    /// <summary>A draw between 0 and the odds.</summary>
    private static bool Wins(float odds) => Chance.Rules.Fraction() * odds < Chances;
}
