/*
 * Turns the lines of picture files into recipes. A line that starts at the margin begins a
 * picture, or is an "all" or "use" line; indented lines add layers to the picture above, and the
 * next line at the margin or the end of the file finishes it. Palettes must be loaded before Read,
 * because names are looked up at once, while references between pictures wait for CheckReferences.
 * Faults are collected with their place and reading goes on, so that one run shows as many as it
 * can.
 */
using System.Globalization;
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.ContentTool;

/// <summary>Reads the lines of the picture table. The form is explained in <c>content/README.md</c>.</summary>
internal sealed class PictureParser(Palettes palettes, IReadOnlySet<string> silhouettes, List<string> faults)
{
    private static readonly char[] Blanks = [' ', '\t', '\r'];
    /// <summary>
    /// Leaves out the two lowest kinds and serves only the hint for a mistyped shape.
    /// </summary>
    private static readonly string[] Shapes = [.. Enum.GetNames<LayerKind>()[2..].Select(static shape => shape.ToLowerInvariant())];

    private readonly Dictionary<string, string> places = []; // of each picture, for faults
    private readonly List<(string Name, string Place)> references = [];
    private readonly HashSet<string> used = [];
    private readonly Dictionary<string, PictureRecipe> recipes = [];

    private string place = "";
    /// <summary>
    /// Options of the latest "all" line; they end with the file.
    /// </summary>
    private string[] common = [];
    /// <summary>
    /// The picture that still takes indented lines, or null at the start and after an "all" or
    /// "use" line.
    /// </summary>
    private PictureDraft? draft;

    public IReadOnlyDictionary<string, PictureRecipe> Recipes => recipes;

    /// <summary>File and line of each picture.</summary>
    public IReadOnlyDictionary<string, string> Places => places;
    public IReadOnlySet<string> UsedSilhouettes => used;

    public static string[] Words(string line)
    {
        // A comment starts at any #, even inside a word, so colours are written without it.
        // Palettes splits its lines here too.
        int comment = line.IndexOf('#');
        return (comment < 0 ? line : line[..comment]).Split(Blanks, StringSplitOptions.RemoveEmptyEntries);
    }

    public void Read(string file, string text)
    {
        common = [];
        int number = 0;
        foreach (string line in text.Split('\n'))
        {
            place = $"{file}({++number})";
            string[] words = Words(line);
            if (words.Length == 0) continue;
            // The line has a word, so it has a first character.
            if (Blanks.Contains(line[0]))
            {
                if (draft is null) Fault("an indented line belongs to a picture above it, and there is none");
                else ReadLayer(words, isFirst: false);
                continue;
            }
            // Must come first, since Begin replaces the draft and the picture above would be lost.
            Finish();
            // Replaces the earlier options and does not add to them; "all" by itself clears them.
            if (words[0] == "all") common = words[1..];
            else if (words[0] == "use") Array.ForEach(words[1..], Use);
            else Begin(words);
        }
        // The last picture has no line behind it that would finish it.
        Finish();
    }

    /// <summary>Call it after the last file: pictures may stand in any order.</summary>
    public void CheckReferences()
    {
        foreach (var (name, from) in references)
        {
            if (!recipes.ContainsKey(name)) faults.Add($"{from}: no picture is called \"{name}\"{NearNames.Hint(name, recipes.Keys)}");
        }
        foreach (string name in recipes.Keys)
        {
            if (IsInItself(name, name, 0)) faults.Add($"{places[name]}: \"{name}\" contains itself");
        }
    }

    /// <summary>
    /// Follows picture layers down. More than eight levels count as a loop, which also ends the
    /// walk when the circle leaves out the first name, as when a holds b and b holds b.
    /// </summary>
    private bool IsInItself(string name, string at, int depth) =>
        depth > 8 || recipes.TryGetValue(at, out var recipe)
            && recipe.Layers.Any(layer => layer.Kind == LayerKind.Picture && (layer.Name == name || IsInItself(name, layer.Name, depth + 1)));

    private void Begin(string[] words)
    {
        string name = words[0];
        // The draft is set even when the line has faults, so that the indented lines below still
        // have a picture to belong to.
        draft = new PictureDraft(name);
        // After a repeated name the place stays that of the first, while the recipe is that of the
        // last.
        if (!places.TryAdd(name, place)) Fault($"the picture \"{name}\" stands already at {places[name]}");
        if (words.Length == 1) Fault($"\"{name}\" needs a silhouette and a palette, as in \"{name} bear-head umber\"");
        else ReadLayer(words[1..], isFirst: true);
    }

    private void Finish()
    {
        if (draft is null) return;
        foreach (var (name, recipe) in draft.Finish())
        {
            // Begin has entered the picture's own name already, so only variants are new here.
            // They get the place of their picture.
            if (name != draft.Name && !places.TryAdd(name, places[draft.Name]))
                faults.Add($"{places[draft.Name]}: \"also\" makes \"{name}\", which stands already at {places[name]}");
            recipes[name] = recipe;
        }
        // Has to follow the loop: the draft adds its frame and mark only while Finish runs.
        foreach (string name in draft.References) references.Add((name, places[draft.Name]));
        draft = null;
    }

    private void ReadLayer(string[] words, bool isFirst)
    {
        var layer = new PictureLayer();
        // Index of the first option: 1, or 2 when a palette stands before it.
        int next = 1;
        if (words[0][0] == '=')
        {
            (layer.Kind, layer.Name) = (LayerKind.Picture, words[0][1..]);
            draft!.References.Add(layer.Name);
        }
        else
        {
            if (words[0][0] == '@')
            {
                // Silhouettes and pictures have their own way of writing and are refused as
                // shapes. After a fault the kind stays as it was, and the rest of the line is
                // still checked.
                if (Enum.TryParse(words[0][1..], true, out LayerKind kind) && kind > LayerKind.Picture) layer.Kind = kind;
                else Fault($"no shape is called \"{words[0]}\"{NearNames.Hint(words[0][1..], Shapes)}");
            }
            else
            {
                (layer.Name, layer.Outline) = (words[0], 1);
                Use(words[0]);
            }
            // A shadow may have a palette but can do without.
            bool needsPalette = layer.Kind != LayerKind.Shadow;
            // In "bear-head umber flip" the second word is a palette; in "bear-head flip" it is a
            // flag, and the palette is reported as missing.
            if (words.Length > 1 && !words[1].Contains('=') && !LayerOptions.IsFlag(words[1])) (layer.Light, layer.Dark) = Palette(words[next++]);
            else if (needsPalette) Fault($"\"{words[0]}\" needs a palette behind it");
        }
        if (isFirst)
        {
            // Common options go first so that the picture's own can replace them: "all scale=0.9"
            // gives way to scale=1.2 on the line itself.
            foreach (string word in common) ReadOption(layer, word, isFirst);
        }
        foreach (string word in words[next..]) ReadOption(layer, word, isFirst);
        draft!.Layers.Add(layer);
    }

    private void ReadOption(PictureLayer layer, string word, bool isFirst)
    {
        int equals = word.IndexOf('=');
        string key = equals < 0 ? word : word[..equals], value = equals < 0 ? "" : word[(equals + 1)..];
        try
        {
            // The draft is asked first, so "dim" on a first line tones the whole picture and not
            // its layer.
            if (isFirst && draft!.TrySet(key, value) || LayerOptions.TrySet(layer, key, value, Palette)) return;
            Fault($"\"{key}\" is no option{(isFirst ? "" : " of an indented line")}{NearNames.Hint(key, LayerOptions.Names.Concat(PictureDraft.Options))}");
        }
        catch (FormatException)
        {
            Fault($"\"{value}\" is no value for \"{key}\"");
        }
    }

    private (Color, Color) Palette(string name)
    {
        if (palettes.Find(name) is { } pair) return pair;
        Fault($"no palette is called \"{name}\"{NearNames.Hint(name, palettes.Names)}");
        // Default colours let the reading go on; the fault is already noted.
        return default;
    }

    /// <summary>
    /// Serves layers and also "use" lines, which mark silhouettes as used without drawing them.
    /// </summary>
    private void Use(string silhouette)
    {
        if (silhouettes.Contains(silhouette)) used.Add(silhouette);
        else Fault($"no silhouette is called \"{silhouette}\"{NearNames.Hint(silhouette, silhouettes)}");
    }

    private void Fault(string text) => faults.Add($"{place}: {text}");

    /// <summary>
    /// Reads a point as the decimal sign in any locale and throws a FormatException for other text,
    /// which ReadOption catches.
    /// </summary>
    internal static float Number(string text) => float.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);

    /// <summary>"40" or "120x30".</summary>
    internal static Vector2 Size(string text)
    {
        string[] parts = text.Split('x');
        if (parts.Length > 2) throw new FormatException();
        // With one number the first part is also the last, so "40" becomes 40 by 40.
        return new Vector2(Number(parts[0]), Number(parts[^1]));
    }
}
