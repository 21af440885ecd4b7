/*
 * Turns a key into text in the chosen language. The first use, through Get, language or
 * knownLanguages, reads the files into one table with a column per language; choosing a language
 * then sets the column index, stores the id in the preferences and tells each ILocalized
 * component. Where no column can be loaded or a caller hands over its own map, the index is -1 and
 * the single map answers instead. Forget returns the static state to its beginning.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The texts of the interface by key. All languages are read at once; a change of language only takes another column.</summary>
public static class Localization
{
    private const string Folder = "Language/UI_Localization", Prefix = "Localization_", PreferenceKey = "Language";

    /// <summary>Where a translator's own files lie, beside the program.</summary>
    private static readonly string WorkFolder = Path.Combine(AppContext.BaseDirectory, "LocalizationWork");

    /// <summary>A text for each column; null where a language lacks it.</summary>
    private static readonly Dictionary<string, string?[]> mDictionary = [];

    /// <summary>Used when only one language was given.</summary>
    private static Dictionary<string, string> mOldDictionary = [];

    /// <summary>
    /// Ids in the order of the table's columns, so an index here is also an index into each array
    /// of texts.
    /// </summary>
    private static string[]? mLanguages;
    /// <summary>
    /// -1 while no column is chosen; Find then looks only in the single map.
    /// </summary>
    private static int mLanguageIndex = -1;
    private static string mLanguage = "";

    /// <summary>A translator is at work here.</summary>
    public static bool HasWork => GameMacro.languageName.Any(static id => File.Exists(WorkFile(id)));

    /// <summary>Whether a load was tried.</summary>
    public static bool localizationHasBeenSet { get; private set; }

    public static IReadOnlyList<string> knownLanguages
    {
        get
        {
            // May raise the flag even when nothing could be read; the built-in list of ids is the
            // answer then.
            if (!localizationHasBeenSet) LoadDictionary(StoredLanguage);
            return mLanguages ?? GameMacro.languageName;
        }
    }

    /// <summary>An id of <see cref="GameMacro.languageName"/>.</summary>
    public static string language
    {
        get
        {
            if (mLanguage != "") return mLanguage;
            // Assigned before loading, so a component that asks for the language while it is being
            // told of the change gets an answer and starts no second load.
            mLanguage = Preferences.GetString(PreferenceKey, knownLanguages[0]);
            LoadAndSelect(mLanguage);
            return mLanguage;
        }
        set
        {
            if (value == mLanguage) return;
            mLanguage = value;
            LoadAndSelect(value);
        }
    }

    /// <summary>
    /// Must not fall back on knownLanguages: that one asks for this value before its flag is up,
    /// and the two would call each other without end.
    /// </summary>
    private static string StoredLanguage => Preferences.GetString(PreferenceKey, GameMacro.languageName[0]);

    private static bool IsToolMode => MorvaneConfig.GetInstance().isWithLocalizationTool;

    /// <summary>The key itself when no language has it, nothing when only this one lacks it.</summary>
    public static string Get(string key)
    {
        // After Set the stored id equals the present one, so this assignment returns at once and
        // the given map stays in use.
        if (!localizationHasBeenSet) language = StoredLanguage;
        // The " Mobile" variant wins wherever any language has it: if only another language does,
        // this one gets an empty text and not that of the plain key.
        return Find(key + " Mobile") ?? Find(key) ?? key;
    }

    /// <summary>Takes the texts of one language instead of the shipped ones.</summary>
    public static void Set(string id, Dictionary<string, string> map)
    {
        mLanguage = id;
        mLanguages = [id];
        // Turns Find away from the table, which is kept, so that a later choice of another
        // language can still use its columns.
        mLanguageIndex = -1;
        mOldDictionary = map;
        localizationHasBeenSet = false;
        Preferences.SetString(PreferenceKey, id);
        Notify();
    }

    /// <summary>Reads everything anew on the next use.</summary>
    public static void Forget()
    {
        mDictionary.Clear();
        mOldDictionary = [];
        mLanguages = null;
        mLanguageIndex = -1;
        // Must be emptied together with the flag, or the setter would see the same id on the next
        // Get and load nothing. The stored preference stays, so the same language comes back.
        mLanguage = "";
        localizationHasBeenSet = false;
    }

    private static string? Find(string key)
    {
        if (mLanguageIndex >= 0 && mDictionary.TryGetValue(key, out var texts)) return texts[mLanguageIndex] ?? "";
        return mOldDictionary.GetValueOrDefault(key);
    }

    private static bool LoadAndSelect(string id)
    {
        if (id != "")
        {
            if (mDictionary.Count == 0 && !LoadDictionary(id)) return false;
            if (SelectLanguage(id)) return true;
        }
        // Reached when the id has no column. A single map still serves; without one the table is
        // emptied, so the next change of language reads it again.
        if (mOldDictionary.Count > 0) return true;
        mDictionary.Clear();
        if (id == "") Preferences.Delete(PreferenceKey);
        return false;
    }

    private static bool LoadDictionary(string id)
    {
        // Raised before reading, so that a failed load is not tried again by each Get. Set lowers
        // it again when only one language could be read.
        localizationHasBeenSet = true;
        if (LoadAll()) return true;
        if (id == "" || Read(id) is not { } text) return false;
        Set(id, Parse(text));
        return true;
    }

    private static bool LoadAll()
    {
        // Shipped names must have just two parts: "Localization_X" gives the column X, while
        // "Localization_X_old" is passed over.
        string[] columns = IsToolMode
            ? [.. GameMacro.languageName.Where(static id => Read(id) != null)]
            : [.. Resources.Texts(Folder).Select(static name => name.Split('_'))
                .Where(static parts => parts is [_, _] && parts[0] + "_" == Prefix).Select(static parts => parts[1])];
        if (columns.Length == 0) return false;
        mDictionary.Clear();
        mLanguages = columns;
        for (int column = 0; column < columns.Length; column++)
        {
            foreach (var (key, text) in Parse(Read(columns[column])!))
            {
                // A new key gets one place per column; those of languages without the key stay
                // null, which Find turns into an empty text.
                if (!mDictionary.TryGetValue(key, out var texts)) mDictionary[key] = texts = new string?[columns.Length];
                texts[column] = text;
            }
        }
        return true;
    }

    private static bool SelectLanguage(string id)
    {
        mLanguageIndex = mDictionary.Count == 0 || mLanguages is null ? -1 : Array.IndexOf(mLanguages, id);
        if (mLanguageIndex < 0) return false;
        mOldDictionary = [];
        mLanguage = id;
        Preferences.SetString(PreferenceKey, id);
        // Comes last, since the components call Get at once and need the new index.
        Notify();
        return true;
    }

    private static string? Read(string id)
    {
        if (!IsToolMode) return Resources.ReadText($"{Folder}/{Prefix}{id}");
        // Null keeps a language without a work file out of the columns.
        return File.Exists(WorkFile(id)) ? File.ReadAllText(WorkFile(id)) : null;
    }

    private static string WorkFile(string id) => Path.Combine(WorkFolder, $"{Prefix}{id}.txt");

    /// <summary>Lines of <c>key = text</c>; a later one replaces an earlier one, and <c>//</c> begins a remark.</summary>
    private static Dictionary<string, string> Parse(string text)
    {
        var read = new Dictionary<string, string>();
        foreach (string line in text.Split('\n', '\r'))
        {
            int start = 0;
            while (start < line.Length && line[start] < ' ') start++;
            // Only the first sign divides: "a = b = c" gives the key "a" and the text "b = c".
            // Lines with no key before it or nothing at all after it are skipped. Trimming comes
            // before the written \n is replaced, so a text may begin or end with a line break.
            int equals = line.IndexOf('=');
            if (equals > start && equals < line.Length - 1 && !line.AsSpan(start).StartsWith("//"))
                read[line[start..equals].Trim()] = line[(equals + 1)..].Trim().Replace("\\n", "\n");
        }
        return read;
    }

    private static void Notify()
    {
        // Walks over a copy, so a component may add or remove a root while it is being told.
        foreach (var root in World.Roots.ToArray())
        {
            foreach (var one in root.All<ILocalized>()) one.OnLocalize();
        }
    }
}
