/*
 * Exports the translatable texts of the game's tables as lines of a key and a quoted text, in
 * Chinese or in English. SaveLanguage opens the file and hands the rows of each table to
 * WriteTable, which looks up the columns by name and writes a line for each text that isn't empty.
 * The Chinese pass also changes the database: each exported text is replaced in its row by its
 * key, so afterwards the column holds the key and the file holds the text.
 */
using System.Text;

namespace Gorvath;

// Moves texts that stand in rows into a language file.
public static partial class CSVFileHelper
{
    /// <summary>
    /// The order is a ranking: FirstOf takes the first of these that a type has, so a type with
    /// both name and skillName exports name alone.
    /// </summary>
    private static readonly string[] Names = ["name", "actorName", "skillName", "affixName", "field"];
    private static readonly string[] Details = ["detail", "actorDetail", "skillDetail", "affixDetail"];

    /// <summary>Into a file that is there already; its old lines are gone.</summary>
    /// <param name="isCh">The Chinese texts, which leave their keys in the rows; else the English ones, which stay.</param>
    public static void SaveLanguage(string filePath, bool isCh)
    {
        // Truncate demands an existing file and throws when there is none.
        using var writer = new StreamWriter(new FileStream(filePath, FileMode.Truncate), new UTF8Encoding(encoderShouldEmitUTF8Identifier: true));
        void Write<T>(string tableName) where T : DbObjectBase<T>, new() => WriteTable(DbObjectBase<T>.GetAllDataFromDb(), tableName, writer, isCh);
        DbManagerEx.InBatch(() =>
        {
            Write<BuffInfoAttribute>("ff_buff");
            Write<DebuffInfoAttribute>("ff_debuff");
            Write<CarryOverAttribute>("ff_carry_over");
            Write<EquipBaseAttribute>("ff_equip");
            Write<EquipPrefixAttribute>("ff_equip_prefix");
            Write<EquipSuffixAttribute>("ff_equip_suffix");
            Write<RareEquipNameAttribute>("ff_rare_name");
            Write<RareEquipPrefixNameAttribute>("ff_rare_prefix_name");
            Write<GodBuffAttribute>("ff_god_buff");
            Write<GodDebuffAttribute>("ff_god_debuff");
            Write<GodDebuffOutAttribute>("ff_god_debuff_out");
            Write<GodAttribute>("ff_god");
            Write<HeroAttrClone>("ff_hero");
            Write<PassiveSkillTempleteAttribute>("ff_hero_passive");
            Write<HeroSkillTemplete>("ff_hero_skill");
            Write<AuxiliaryAttribute>("ff_auxiliary");
            Write<HintAttribute>("ff_hint");
            Write<TerrainAttribute>("ff_terrain");
            Write<TrapAttribute>("ff_trap");
            Write<MonsterAffixTemplete>("ff_monster_affix");
            Write<BossMonsterAttrClone>("ff_boss");
            Write<EliteMonsterAffixTemplete>("ff_elite_affix");
            // The table name becomes part of the keys that rows keep, so a change of its spelling
            // parts the new keys from those already stored.
            Write<EliteMonsterAttrClone>("ff_eliete_monster");
            Write<MonsterAttrClone>("ff_monster");
            Write<NpcAttribute>("ff_npc");
            Write<PropAttribute>("ff_prop");
            Write<SpecialSceneAttribute>("ff_special_scene");
            Write<LocalizationAttribute>("ff_localization");
        });
    }

    public static void WriteTable<T>(List<T>? list, string tableName, TextWriter writer, bool isCh) where T : DbObjectBase<T>, new()
    {
        var map = RowMap.Of(typeof(T));
        // Without an id no key can be built, so such a type is left out whole.
        if (map.Find("id") is not { } id) return;
        // English texts stand in columns of their own, such as nameEn beside name.
        string language = isCh ? "" : "En";
        (string Kind, RowField? Field)[] texts =
        [
            ("_name_", FirstOf(Names)), ("_detail_", FirstOf(Details)), ("_class_", map.Find("actorClass")), ("_ring_name_", map.Find("ringName")),
        ];
        RowField? FirstOf(string[] names) => names.Select(name => map.Find(name + language)).FirstOrDefault(static field => field != null);

        foreach (var row in list ?? [])
        {
            foreach (var (kind, field) in texts)
            {
                // A column that the type lacks and a text that is null or empty give no line, and
                // the row gets no key for them.
                if (field?.Write(row) is not { Length: > 0 } text) continue;
                // The buff with id 7 gives ff_buff_name_7 for its name and ff_buff_detail_7 for
                // its detail.
                string key = tableName + kind + id.Write(row);
                writer.WriteLine($"{key},\"{text.Replace("\"", "\"\"")}\""); // as GetLanguage reads it
                if (!isCh) continue;
                // From here on the row holds the key in place of the text, which is already in the
                // writer.
                field.Read(row, key);
                row.UpdateDataToDb();
            }
        }
    }
}
