using System.Globalization;
using System.Reflection;

namespace Gorvath;

/// <summary>One mapped field of a row class: between the database's values and the field.</summary>
internal sealed class RowField
{
    private readonly Type type;
    private readonly Action<object, object?> set;
    private readonly Func<object, object?> get;
    private readonly Dictionary<string, object>? members; // of an enumeration, by exact name

    public RowField(FieldInfo field, string column)
    {
        Name = field.Name;
        Column = column;
        type = field.FieldType;
        set = field.SetValue;
        get = field.GetValue;
        if (type.IsEnum) members = Enum.GetNames(type).ToDictionary(static name => name, name => Enum.Parse(type, name));
    }

    public string Name { get; }
    public string Column { get; }

    public string Write(object row) => Text(get(row));

    /// <summary>A value as it goes into a statement: "" for nothing, 1 and 0 for booleans, member names, a point in fractions.</summary>
    public static string Text(object? value) => value switch
    {
        null => "",
        bool flag => flag ? "1" : "0",
        Enum member => member.ToString(),
        IFormattable number => number.ToString(null, CultureInfo.InvariantCulture),
        var other => other.ToString() ?? "",
    };

    /// <summary>A value that does not fit is an error that names the column and what would fit.</summary>
    public void Read(object row, object value)
    {
        try
        {
            set(row, Convert(value));
        }
        catch (Exception e) when (e is FormatException or OverflowException or InvalidCastException or KeyNotFoundException)
        {
            throw new DbException($"column \"{Column}\" holds \"{value}\", which is no {type.Name}", e);
        }
    }

    private object Convert(object value)
    {
        if (members != null) return Member(System.Convert.ToString(value, CultureInfo.InvariantCulture)!);
        if (type == typeof(bool) && value is long number) return number != 0;
        if (type == typeof(bool) && value is string text && long.TryParse(text, out number)) return number != 0;
        return System.Convert.ChangeType(value, type, CultureInfo.InvariantCulture);
    }

    private object Member(string name) =>
        members!.TryGetValue(name, out object? member) ? member
        : int.TryParse(name, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? Enum.ToObject(type, number)
        : throw new KeyNotFoundException();
}
