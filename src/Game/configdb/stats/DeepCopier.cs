/*
 * Copy chooses by runtime type: shared things return as they are, arrays and collections are
 * rebuilt, and other objects go through CopyFields. That makes a shallow clone and then replaces
 * each nested field by a copy, calling Copy again for every level. Visited objects are not
 * remembered, so a field that points back to its holder needs BackReferenceAttr, or the recursion
 * would not end.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// Copies objects all the way down. Numbers, texts, things of the scene and marked back-references are shared;
/// where the source holds nothing, the copy keeps what its constructor made.
/// </summary>
internal static class DeepCopier
{
    private static readonly MethodInfo ShallowClone = typeof(object).GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!;
    /// <summary>
    /// MemberwiseClone is protected, hence the reflection; the delegate takes the object to clone
    /// as its argument.
    /// </summary>
    private static readonly Func<object, object> Shallow = ShallowClone.CreateDelegate<Func<object, object>>();
    private static readonly ConcurrentDictionary<Type, FieldInfo[]> Nested = new();

    public static object? Copy(object? source)
    {
        switch (source)
        {
            // A struct is returned whole, so references inside it stay shared.
            case null or string or ValueType or IMortal or Delegate:
                return source;
            // Arrays are also IList, so they must be caught before that case: they have a fixed
            // size and can't be filled by Add.
            case Array array:
                var copy = (Array)array.Clone();
                if (!IsShared(array.GetType().GetElementType()!)) CopyElements(array, copy);
                return copy;
            case IDictionary map:
                var entries = (IDictionary)Activator.CreateInstance(map.GetType())!;
                // Keys are shared; only values are copied.
                foreach (DictionaryEntry entry in map) entries.Add(entry.Key, Copy(entry.Value));
                return entries;
            case IList list:
                var items = (IList)Activator.CreateInstance(list.GetType())!;
                foreach (object? item in list) items.Add(Copy(item));
                return items;
            default:
                return CopyFields(source);
        }
    }

    private static object CopyFields(object source)
    {
        var type = source.GetType();
        object copy = Shallow(source);
        object? fresh = null;
        foreach (var field in NestedFields(type))
        {
            object? value = field.GetValue(source);
            // A null field takes what a new object has there: a null skillName of a
            // SkillBaseAttribute becomes "skill". The new object is made once at most, and only
            // when a null turns up.
            field.SetValue(copy, value != null ? Copy(value) : field.GetValue(fresh ??= Make(type)));
        }
        return copy;
    }

    /// <summary>
    /// Needs a constructor without parameters, which may be private.
    /// </summary>
    private static object Make(Type type) =>
        Activator.CreateInstance(type, nonPublic: true) ?? throw new InvalidOperationException("Unknown type");

    private static void CopyElements(Array source, Array copy)
    {
        int[] index = new int[source.Rank];
        for (int i = 0; i < source.Length; i++)
        {
            // Turns the running number into one index per dimension, last one first. In a 2 by 3
            // array, i = 4 gives 4 % 3 = 1, then 4 / 3 = 1 and 1 % 2 = 1: element [1, 1].
            for (int rest = i, d = source.Rank - 1; d >= 0; rest /= source.GetLength(d--)) index[d] = rest % source.GetLength(d);
            copy.SetValue(Copy(source.GetValue(index)), index);
        }
    }

    /// <summary>The fields that a plain copy of the object would share with the source.</summary>
    private static FieldInfo[] NestedFields(Type type)
    {
        if (Nested.TryGetValue(type, out var known)) return known;
        var fields = new List<FieldInfo>();
        // Climbs the base types because reflection on a derived type leaves out their private
        // fields.
        for (var level = type; level != null && level != typeof(object); level = level.BaseType)
        {
            fields.AddRange(level.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Where(static field => !IsShared(field.FieldType) && !field.IsDefined(typeof(BackReferenceAttr))));
        }
        return Nested[type] = [.. fields];
    }

    /// <summary>
    /// Judges by declared type; strings are not listed here, but Copy returns them unchanged.
    /// </summary>
    private static bool IsShared(Type type) => type.IsValueType || typeof(Delegate).IsAssignableFrom(type) || typeof(IMortal).IsAssignableFrom(type);
}
