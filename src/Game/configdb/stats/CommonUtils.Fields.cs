using System.Globalization;
using System.Reflection;

namespace Gorvath;

public static partial class CommonUtils
{
    private static readonly List<string> typeList = [nameof(BaseAttribute), nameof(BaseExtAttribute)];
    private static readonly Dictionary<(Type, string), FieldInfo?> Sources = [];

    public static bool CheckTypeExist(Type type) => typeList.Contains(type.Name);

    /// <summary>
    /// Copies a flat row into an object whose stats stand in blocks: every field takes the value of the source's field of
    /// the same name, also inside the blocks.
    /// </summary>
    public static void IteratorFields(FieldInfo[]? fields, FieldInfo? curField, object destObj, object srcObj)
    {
        if (fields is { Length: > 0 })
        {
            foreach (var field in fields)
            {
                if (!CheckTypeExist(field.FieldType)) IteratorFields(null, field, destObj, srcObj);
                else if (field.GetValue(destObj) is { } block) IteratorFields(block.GetType().GetFields(), field, block, srcObj);
            }
            return;
        }
        if (curField is null || curField.IsLiteral || curField.IsInitOnly || SourceOf(srcObj.GetType(), curField.Name) is not { } source) return;
        object? value = source.GetValue(srcObj);
        bool isSame = value is null || curField.FieldType.IsInstanceOfType(value);
        curField.SetValue(destObj, isSame || curField.FieldType.IsEnum ? value : Convert.ChangeType(value, curField.FieldType, CultureInfo.InvariantCulture));
    }

    /// <summary>The same for all public fields of the target.</summary>
    public static T CopyFields<T>(T destObj, object srcObj) where T : class
    {
        IteratorFields(destObj.GetType().GetFields(), null, destObj, srcObj);
        return destObj;
    }

    private static FieldInfo? SourceOf(Type type, string name)
    {
        if (!Sources.TryGetValue((type, name), out var field)) Sources[(type, name)] = field = type.GetField(name);
        return field;
    }
}
