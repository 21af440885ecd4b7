using System.Text.Json;
using System.Text.Json.Serialization;

namespace Gorvath;

/// <summary>The web service's answer to a gift code. Its fields have the names of the reply.</summary>
public sealed class Redeem
{
    private const int Unknown = 999;

    private static readonly JsonSerializerOptions Options = new() { IncludeFields = true, Converters = { new JsonStringEnumConverter() } };

    /// <summary>0 for a good code.</summary>
    public int err_code;
    public string? message;
    public RedeemData? data;

    /// <summary>Gives the player what the reply holds.</summary>
    /// <param name="tips">What to tell him, a line for each gift.</param>
    public static Redeem? Parser(string data, out string tips)
    {
        tips = "";
        var reply = ParseToObject(data);
        if (reply?.err_code is 1 or 2 or 3 or Unknown) tips = Localization.Get($"at_redeem_error_{reply.err_code}");
        else if (reply is { err_code: 0, data.package: { } package }) tips = package.Grant();
        return reply;
    }

    /// <summary>Null for no text.</summary>
    public static Redeem? ParseToObject(string? dataStr) => string.IsNullOrEmpty(dataStr) ? null : JsonSerializer.Deserialize<Redeem>(dataStr, Options);

    public static string ChangeToJsonString(Redeem data) => JsonSerializer.Serialize(data, Options);

    public string ChangeToString() => ChangeToJsonString(this);
}
