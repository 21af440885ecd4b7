/*
 * Builds the texts and sprite names with which an item is shown. GetContentString does most of it:
 * unmet requirements first, then whole-number stats, percentages, the affixes left over and the
 * detail text. Its affix list is used up on the way: TakeSame moves matching affixes out of it
 * into the stat lines, so the affix lines must come after both stat passes. The short methods turn
 * enum values into labels or sprite names, with a fallback where nothing matches.
 */
using System.Globalization;
using System.Text;

namespace Gorvath;

// What its tooltip says.
public sealed partial class EquipAttribute
{
    /// <summary>
    /// Indexed by the number of the EquipSlot, 0 to 12, so the order must follow that enum; a
    /// number beyond the end throws.
    /// </summary>
    private static readonly string[] SlotKeys =
    [
        "cm_unknow", "cm_slot_head", "cm_slot_hand", "cm_slot_chest", "cm_slot_ring", "cm_one_hand", "cm_slot_main_hand", "cm_slot_waist",
        "cm_slot_help_hand", "cm_slot_rune", "cm_slot_shoes", "cm_slot_necklace", "cm_unknow",
    ];

    /// <summary>Affixes that add to a number which an item may have by itself.</summary>
    private static readonly Dictionary<Enum, LocalizationType> AddsTo = new()
    {
        [EquipPrefixType.eHitRate] = LocalizationType.eHit,
        [EquipSuffixType.eArmorRate] = LocalizationType.eArmor,
        [EquipSuffixType.eAtkRate] = LocalizationType.eATK,
        [EquipSuffixType.eBlock] = LocalizationType.eBlock,
        [EquipSuffixType.eCritical] = LocalizationType.eCritical,
        [EquipSuffixType.eDex] = LocalizationType.eDex,
        [EquipSuffixType.eDodge] = LocalizationType.eDodge,
        [EquipSuffixType.eHpMax] = LocalizationType.eHP,
        [EquipSuffixType.eIntelligence] = LocalizationType.eIntelligence,
        [EquipSuffixType.eMF] = LocalizationType.eMF,
        [EquipSuffixType.eMpMax] = LocalizationType.eMP,
        [EquipSuffixType.eResistAll] = LocalizationType.eResist,
        [EquipSuffixType.eStamina] = LocalizationType.eStamina,
        [EquipSuffixType.eStrength] = LocalizationType.eStrength,
    };

    public string GetMutiLanguageEquipName() => name;
    public string GetMutiLanguageEquipDetail() => detail;
    /// <summary>
    /// A negative number brings its own minus, so it gets nothing here; zero gets a plus.
    /// </summary>
    public static string GetSign(float val) => val >= 0 ? "+" : "";

    public string GetContentString()
    {
        var text = new StringBuilder(UI.Lack);
        if (Hero.GetCurHero() is { } hero)
        {
            Require(text, LocalizationType.eStrength, hero.Strength, requiredStrength);
            Require(text, LocalizationType.eIntelligence, hero.Intelligence, requiredIntelligence);
            Require(text, LocalizationType.eDex, hero.Dex, requiredDex);
        }
        // Appended with or without requirement lines, since UI.Lack was written just as
        // unconditionally.
        text.Append("[-]");
        var affixes = prefixList.Select(static row => (Type: (Enum)row.type, Row: EquipPrefixAttribute.GenerateTo(row)))
            .Concat(suffixList.Select(static row => (Type: (Enum)row.type, Row: EquipSuffixAttribute.GenerateTo(row)))).ToList();
        foreach (var (type, value) in ((LocalizationType, int)[])[(LocalizationType.eStrength, strength), (LocalizationType.eDex, dex),
            (LocalizationType.eIntelligence, intelligence), (LocalizationType.eStamina, stamina),
            (LocalizationType.eHP, hp), (LocalizationType.eMP, magic), (LocalizationType.eMF, extAttr.mf)])
        {
            // An item without the stat leaves the affix its own line. With strength 10 and an
            // affix of 5 the line reads +15; the cast drops the fraction of the affix sum.
            int all = value == 0 ? 0 : value + (int)TakeSame(affixes, type);
            if (all != 0) text.Append(CultureInfo.InvariantCulture, $"{GetSign(all)}{all} {Label(type)}\n");
        }
        foreach (var (type, rate) in ((LocalizationType, float)[])[(LocalizationType.eHP, extAttr.hpRate), (LocalizationType.eMP, extAttr.mpRate),
            (LocalizationType.eStrength, extAttr.strengthRate), (LocalizationType.eDex, extAttr.dexRate),
            (LocalizationType.eIntelligence, extAttr.intelligenceRate),
            (LocalizationType.eStamina, extAttr.staminaRate), (LocalizationType.eATK, extAttr.atkRate), (LocalizationType.eArmor, extAttr.armorRate),
            (LocalizationType.eBlock, extAttr.blkRate), (LocalizationType.eCritical, extAttr.criticalAtkRate), (LocalizationType.eHit, extAttr.hitRate),
            (LocalizationType.eDodge, extAttr.dodgeRate), (LocalizationType.eResist, extAttr.resistRate)])
        {
            float all = rate == 0 ? 0 : rate + TakeSame(affixes, type, isShare: true);
            // Rounded before the test, so a share of 0.004 writes no line instead of +0%.
            if (MathF.Round(all * 100) != 0) text.Append($"{GetSign(all)}{Percent(all)} {Label(type)}\n");
        }
        foreach (var (_, affix) in affixes) text.Append(GetAffixDetailString(affix)).Append('\n');
        if (detail != "") text.Append($"[ffb30e]{detail}[-]\n");
        return text.ToString();
    }

    /// <summary>The affix's text with its one number. A text with stray braces stands as it is.</summary>
    public static string GetAffixDetailString(AffixBaseAttribute affix)
    {
        // The first case that fits wins: a trigger rate of 0.2 gives 20%, a target count of 3
        // gives 3, a maxVal of 0.25 gives 25%, and 12 stays 12. A maxVal of exactly 1 is a plain
        // number, not 100%.
        string value = affix.triggerRate > 0 ? Percent(affix.triggerRate)
            : affix.targetNum > 0 ? $"{affix.targetNum}"
            : affix.maxVal is > -1 and < 1 ? Percent(affix.maxVal)
            : affix.maxVal.ToString("0.##", GameData.Numbers);
        try
        {
            return string.Format(CultureInfo.InvariantCulture, affix.affixDetail, value);
        }
        catch (FormatException)
        {
            return affix.affixDetail;
        }
    }

    public string GetEquipSlotStr() => weaponByHand == WeaponByHand.eTwoHanded ? Label(LocalizationType.eTwoHand) : Localization.Get(SlotKeys[(int)slot]);

    public string GetAttackRangeStr() => slot != EquipSlot.eMainHand ? "" : Localization.Get(attackRange switch
    {
        AttackRange.eClose => "cm_attack_close",
        AttackRange.eRemote => "cm_attack_remote",
        _ => "cm_unknow",
    });

    public string GetAttackTypeSprite()
    {
        if (type != EquipType.eOffensive) return "armor_bg";
        string range = attackRange == AttackRange.eClose ? "Close" : "Remote";
        return attackMode switch
        {
            AttackMode.ePhysicalAttack => $"attackTypePhysic{range}",
            AttackMode.eMagicAttack => $"attackTypeMagic{range}",
            _ => "none",
        };
    }

    public string GetAttackArmorStr() => $"{(type == EquipType.eOffensive ? maxATK : maxDEF)}";

    /// <summary>
    /// Cuts the first letter off the enum name and looks for the rest behind eEquip, so eAbc would
    /// need eEquipAbc. The compiler doesn't see this link: after a rename on one side the label
    /// falls back to eUnknow.
    /// </summary>
    public static string GetEquipSubTypeName(EquipSubType subType) =>
        Label(Enum.TryParse<LocalizationType>($"eEquip{$"{subType}"[1..]}", out var label) ? label : LocalizationType.eUnknow);

    public static string GetMagicTypeName(MagicType magic) =>
        Label(Enum.TryParse<LocalizationType>($"eMagic{$"{magic}"[1..]}", out var label) ? label : LocalizationType.eUnknow);

    /// <summary>What affixes add to a number that the item has anyway: both stand in one line, and they lose theirs.</summary>
    private static float TakeSame(List<(Enum Type, AffixBaseAttribute Row)> affixes, LocalizationType type, bool isShare = false)
    {
        // Numbers below 1 count as shares and the rest as whole amounts, so a strength affix of
        // 0.1 joins the percentage pass and one of 5 the first pass. An affix missing from AddsTo
        // yields the LocalizationType with value 0, so that one must not be asked for.
        var same = affixes.FindAll(affix => AddsTo.GetValueOrDefault(affix.Type) == type && affix.Row.maxVal < 1 == isShare);
        affixes.RemoveAll(same.Contains);
        return same.Sum(static affix => affix.Row.maxVal);
    }

    private static void Require(StringBuilder text, LocalizationType stat, int has, int needs)
    {
        // Equal is enough: only a shortfall is listed.
        if (has < needs) text.Append(CultureInfo.InvariantCulture, $"{Label(LocalizationType.eRequireStr)} {Label(stat)} : {needs}\n");
    }

    /// <summary>
    /// Gives an empty text when the map isn't there or lacks the label.
    /// </summary>
    private static string Label(LocalizationType label) => GameData.localizationMap?.GetValueOrDefault(label) ?? "";

    /// <summary>
    /// Whole percent; an exact half goes to the even neighbour, so 0.125 becomes 12% and 0.375
    /// becomes 38%.
    /// </summary>
    private static string Percent(float rate) => $"{MathF.Round(rate * 100)}%";
}
