/*
 * Composes the names of magic and rare items in the word order of the current language, and renews
 * the texts of saved items. NameSuffix, NamePrefix and NameRare build the name and record the ids
 * of the rows they used. InitEquipInfo goes back to the base name, and NameAgain then replays
 * those calls from the recorded ids. The suffix has to go on before the prefix, because the
 * Russian form of NamePrefix looks at magicSuffixId to choose its joining word.
 */
namespace Gorvath;

// Names of magic and rare items. Chinese and Japanese join words without a space, Russian puts them behind,
// French and Spanish write only the first word large.
public sealed partial class EquipAttribute
{
    private static LanguageType Language => MorvaneConfig.GetInstance().language;

    private static string Space => Language is LanguageType.eChs or LanguageType.eJap ? "" : " ";

    public void NameSuffix(EquipSuffixAttribute row)
    {
        // Without spaces the suffix's words go in front of the name; in the other languages they
        // follow it.
        name = Space == "" ? row.affixName + name : $"{name} {row.affixName}";
        magicSuffixId = row.id;
    }

    public void NamePrefix(EquipPrefixAttribute row)
    {
        // In Russian, base "B" with suffix "S" and prefix "P" becomes "B S и P", or "B P" without
        // a suffix. In French, "Épée" with "Grande" becomes "Grande épée".
        name = Language == LanguageType.eRus ? $"{name}{(magicSuffixId != 0 ? " и " : " ")}{row.affixName}" : row.affixName + Space + Behind(name);
        magicPrefixId = row.id;
    }

    public void NameRare(RareEquipPrefixNameAttribute affix, RareEquipNameAttribute rare)
    {
        name = Language == LanguageType.eRus ? $"{rare.name} {affix.name}" : affix.name + Space + rare.name;
        (rareAffixId, rareEquipNameId) = (affix.id, rare.id);
    }

    /// <summary>
    /// The check for an empty name guards name[0].
    /// </summary>
    private static string Behind(string name) =>
        Language is LanguageType.eFr or LanguageType.eSpa && name != "" ? char.ToLowerInvariant(name[0]) + name[1..] : name;

    /// <summary>Makes the texts of a saved item in the present language. A saved item whose base is gone keeps its own.</summary>
    public void InitEquipInfo()
    {
        if (GameData.equipBaseMap?.TryGetValue(id, out var row) ?? false)
        {
            name = row.name;
            // An item saved without a detail stays without one.
            if (detail != "") detail = row.detail;
            NameAgain();
        }
        else Engine.Log.Info($"the base item {id} of '{name}' is gone");
        foreach (var prefix in prefixList)
        {
            // Renews the text only; the rolled values stay, and a prefix whose row is gone keeps
            // its old text.
            if (EquipPrefixAttribute.GetDataById(prefix.id) is { } found) prefix.affixDetail = LanguageTable.Text(found.affixDetail);
        }
        foreach (var suffix in suffixList)
        {
            if (EquipSuffixAttribute.GetDataById(suffix.id) is { } found) suffix.affixDetail = LanguageTable.Text(found.affixDetail);
        }
    }

    private void NameAgain()
    {
        if (quality == EquipQuality.eMagic)
        {
            var (prefixId, suffixId) = (magicPrefixId, magicSuffixId);
            if (EquipSuffixAttribute.GetDataById(suffixId) is { } suffix)
            {
                suffix.ValidateContent();
                NameSuffix(suffix);
            }
            if (EquipPrefixAttribute.GetDataById(prefixId) is not { } prefix) return;
            prefix.ValidateContent();
            NamePrefix(prefix);
        }
        else if (quality == EquipQuality.eRare
            && RareEquipPrefixNameAttribute.GetDataById(rareAffixId) is { } affix
            && RareEquipNameAttribute.GetDataById(rareEquipNameId) is { } rare)
        {
            (affix.name, rare.name) = (LanguageTable.Text(affix.name), LanguageTable.Text(rare.name));
            // Reached only when both rows exist; otherwise the item keeps the base name set by
            // InitEquipInfo.
            NameRare(affix, rare);
        }
    }
}
