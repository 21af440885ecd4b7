using System.Text.Json;
using System.Text.Json.Serialization;

namespace Gorvath;

/// <summary>A map by names of an enumeration. A later version may know more of them: these are passed over, and the rest counts.</summary>
public sealed class KnownKeysConverter<TKey, TValue> : JsonConverter<Dictionary<TKey, TValue>> where TKey : struct, Enum
{
    public override Dictionary<TKey, TValue> Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        var map = new Dictionary<TKey, TValue>();
        foreach (var (name, value) in JsonSerializer.Deserialize<Dictionary<string, TValue>>(ref reader, options) ?? [])
        {
            if (Enum.TryParse<TKey>(name, out var key)) map[key] = value;
        }
        return map;
    }

    public override void Write(Utf8JsonWriter writer, Dictionary<TKey, TValue> value, JsonSerializerOptions options) =>
        JsonSerializer.Serialize(writer, value.ToDictionary(static one => $"{one.Key}", static one => one.Value), options);
}
