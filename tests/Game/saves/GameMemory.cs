/*
 * Turns the state of the game into a flat map of paths and values, so that two moments can be
 * compared line by line. WriteDown first saves the floor marks, then clears the floor, and then
 * goes through the hero, skills, props and static fields. Write handles one value and calls itself
 * or WriteFields for what lies inside it. All of them share lines for the result and above for the
 * objects they are in the middle of. Calling it changes the game: the current floor is forgotten
 * afterwards.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>
/// Forgets the floor, then writes down what the game still knows: every static field, and all that hangs on the hero, his skills and
/// his props, as "path = value". What is drawn, and what was only read from files, says nothing.
/// </summary>
internal sealed class GameMemory
{
    /// <summary>
    /// The limit is for objects and lists. Simple values are written before it is checked, so those
    /// inside an object at depth 9 still get their line.
    /// </summary>
    private const int Deepest = 9;

    /// <summary>
    /// Static fields of these classes are not read at all, so a change in them is not noticed.
    /// </summary>
    private static readonly string[] Copies =
    [
        "KnownAnswers", "CellNames", "CommonUtils", "RowMap", "GameService", "SteamWork", "AsyncLoader", "GameSaveManager", "InfoShowFactory",
    ];

    /// <summary>
    /// Open generic types are left out because their static fields can't be read, and constants
    /// because they can't change.
    /// </summary>
    private static readonly FieldInfo[] Roots =
    [
        .. from type in typeof(GameData).Assembly.GetTypes()
           where type.Namespace == nameof(Gorvath) && !type.ContainsGenericParameters
               && !type.IsDefined(typeof(CompilerGeneratedAttribute)) && !Copies.Contains(type.Name)
           from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
           where !field.IsLiteral && !field.Name.StartsWith("<>", StringComparison.Ordinal)
               && !field.FieldType.Name.StartsWith("TableCache", StringComparison.Ordinal) // luck decides who asks first
           select field,
    ];

    /// <summary>
    /// Holds the objects between the root and the present value, compared by reference. Meeting one
    /// of them again means a circle, which ends there.
    /// </summary>
    private readonly HashSet<object> above = new(ReferenceEqualityComparer.Instance);
    private readonly Dictionary<string, string> lines = [];

    /// <summary>Puts the marks of the floor back: reading them must not count as leaving it.</summary>
    private readonly List<Action> kept = [];

    public static Dictionary<string, string> WriteDown()
    {
        var memory = new GameMemory();
        // The marks must be read before the clearing below changes them. Their lines come from
        // this pass, and the later one leaves them out.
        memory.WriteRoots(isMark: true); // the next floor keeps what this one has brought
        var hero = Hero.GetCurHero();
        hero?.ClearByLevel();
        // ToArray makes a copy, so that a cast may leave the list while it ends.
        foreach (var cast in hero?.autoworkList.OfType<SkillBase>().ToArray() ?? []) cast.DoUnInit(); // a cast for some rounds ends
        GameData.ClearByLevel();
        memory.kept.ForEach(static keep => keep());
        DataStatistics.SubTotal();
        hero?.buffStateList.RemoveAll(static one => one is ActorBuffState.eArmorIgnorByWeapon or ActorBuffState.eEjection); // each blow sets them anew
        hero?.AttrMaxEnhance(new BaseAttribute(), true); // stats that are made anew must be the same
        if (hero != null) memory.WriteFields("hero", hero, 0);
        for (int i = 0; i < GameMacro.skillSlotNum; i++) memory.Write($"skill {i}", SkillUI.GetSkillAtIndex(i)?.skill, 1);
        foreach (var prop in PropUIManager.Slots) memory.Write($"prop {prop.propIndex}", prop.Owner.IsActive ? prop.propSkill : null, 1);
        memory.WriteRoots(isMark: false);
        return memory.lines;
    }

    private static bool IsMark(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(FloorMark<>);

    /// <summary>
    /// The field behind an automatic property gets the property's name: "&lt;Hp&gt;k__BackingField"
    /// becomes "Hp".
    /// </summary>
    private static string Clean(string name) => name.StartsWith('<') ? name[1..name.IndexOf('>')] : name;

    private void WriteRoots(bool isMark)
    {
        foreach (var root in Roots.Where(root => IsMark(root.FieldType) == isMark))
        {
            object? value = root.GetValue(null);
            if (isMark)
            {
                var (mark, saved) = (value, value!.GetType().GetProperty("Saved")!);
                value = saved.GetValue(mark);
                object? before = value;
                // The value is caught now and set again when WriteDown runs kept, after the
                // clearing.
                kept.Add(() => saved.SetValue(mark, before));
            }
            Write($"{root.DeclaringType!.Name}.{Clean(root.Name)}", value, 0);
        }
    }

    private void Write(string path, object? value, int depth)
    {
        switch (value)
        {
            case null: lines[path] = "none"; return;
            case Delegate or Type or MemberInfo: return;
            // Numbers and enums are IFormattable; string and bool are not and are named for that.
            // The invariant culture keeps 0.5 from becoming "0,5" in some languages.
            case string or IFormattable or bool: lines[path] = string.Format(CultureInfo.InvariantCulture, "{0}", value); return;
            // Things that can die give one line and are not entered; a dead one reads like null.
            case IMortal mortal: lines[path] = mortal.Exists() ? mortal.GetType().Name : "none"; return;
        }
        // Boxed values are new objects each time and can't form a circle, so they are not put into
        // above.
        if (depth > Deepest || !value.GetType().IsValueType && !above.Add(value)) return;
        if (value is IDictionary map)
        {
            lines[path] = $"{map.Count} entries";
            // The key is part of the path, so the order of a map makes no difference.
            foreach (DictionaryEntry one in map) Write($"{path}[{one.Key}]", one.Value, depth + 1);
        }
        else if (value is IEnumerable many)
        {
            int index = 0;
            // Entries are named by their index, so another order would look like a change. Sorting
            // these by type and value gives [B 2, A 5] and [A 5, B 2] the same lines.
            if (many is List<AffixSkillBase> affixes)
                many = affixes.OrderBy(static one => one.GetType().Name, StringComparer.Ordinal).ThenBy(static one => one.affectVal);
            if (many is List<ActorBuffState> states) many = states.Order();
            foreach (object? one in many) Write($"{path}[{index++}]", one, depth + 1);
            lines[path] = $"{index} entries";
        }
        else if (value is ITuple || value.GetType().Assembly == typeof(GameData).Assembly) WriteFields(path, value, depth);
        // Taken out again, so that an object which hangs in two places is written under both
        // paths.
        above.Remove(value);
    }

    private void WriteFields(string path, object value, int depth)
    {
        lines[path] = value.GetType().Name;
        // Private fields of a base class are not among those of the derived one, so each level is
        // asked for its own, up to Component or object.
        for (var type = value.GetType(); type != null && type != typeof(object) && type != typeof(Component); type = type.BaseType)
        {
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                if (!field.IsDefined(typeof(BackReferenceAttr))) Write($"{path}.{Clean(field.Name)}", field.GetValue(value), depth + 1);
            }
        }
    }
}
