using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Gorvath;

/// <summary>
/// Saved records as JSON: every public field under its name, enumerations as numbers, keys of maps as text. What a text
/// lacks keeps the value that its record was made with, so that saves outlive new fields.
/// </summary>
public static class SaveText
{
    private static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, // nobody puts it into a web page, and Chinese names stay short
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals, // one bad rate must not cost the whole save
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepFields } },
    };

    public static string Write<T>(T record) => JsonSerializer.Serialize(record, Options);

    /// <summary>Null for no text; any other text that is no such record is an error.</summary>
    public static T? Read<T>(string? text) where T : class => string.IsNullOrEmpty(text) ? null : JsonSerializer.Deserialize<T>(text, Options);

    /// <summary>Computed values are left out, and so is who holds an item: the text would never end.</summary>
    private static void KeepFields(JsonTypeInfo type)
    {
        for (int i = type.Properties.Count - 1; i >= 0; i--)
        {
            if (type.Properties[i].AttributeProvider is not FieldInfo field || field.IsDefined(typeof(BackReferenceAttr))) type.Properties.RemoveAt(i);
        }
    }
}
