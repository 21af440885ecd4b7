using System.Text.Json;
using System.Text.Json.Serialization;

namespace Gorvath;

/// <summary>The run of another version may have become unreadable. That must not cost the player his profile: it counts as one without content.</summary>
public sealed class RunConverter : JsonConverter<QVXStash>
{
    public override QVXStash? Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        var run = reader;
        reader.Skip();
        try
        {
            return JsonSerializer.Deserialize<QVXStash>(ref run, options);
        }
        catch (JsonException)
        {
            return new QVXStash { gameStash = null, heroStash = null };
        }
    }

    public override void Write(Utf8JsonWriter writer, QVXStash value, JsonSerializerOptions options) => JsonSerializer.Serialize(writer, value, options);
}
