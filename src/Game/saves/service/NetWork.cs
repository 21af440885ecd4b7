using System.Net.Http.Headers;
using System.Text;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// Speaks with the game's own web service: reports deaths and checks gift codes, in the background. The address
/// ("http_url") and the credentials ("http_pwd") are settings; without them nothing is sent.
/// </summary>
public sealed class NetWork : Singleton2Mono<NetWork>
{
    private static readonly HttpClient Client = new() { Timeout = Timeout.InfiniteTimeSpan };

    /// <summary>A won run and a death by one's own hand have no report: both texts are empty then.</summary>
    public void PostHeroDieData(string heroType, string floor, string mode, string deathType, string deathId)
    {
        var reply = Post("/api/v1/tombstone", ("hero", heroType), ("floor", floor), ("mode", mode), ("death_type", deathType), ("death_id", deathId));
        if (reply != null) Run(WaitForRequest(reply));
    }

    public void PostRedeemData(string redeemCode, string playerId)
    {
        // At the title there is no purse yet that could take a gift.
        if (AsyncLoader.IsProfileInPlay && Post("/api/v1/verification/key", ("code", redeemCode), ("playerid", playerId)) is { } reply) Run(WaitForData(reply));
        else ShowError();
    }

    protected override void OnCreated()
    {
        SetIntance(this);
        Owner.KeepAcrossScenes();
    }

    /// <summary>Null when the settings name no service.</summary>
    private static Task<string>? Post(string path, params (string Name, string Value)[] fields)
    {
        string? address = GameData.configMap?.GetValueOrDefault("http_url"), credentials = GameData.configMap?.GetValueOrDefault("http_pwd");
        if (!string.IsNullOrEmpty(address) && !string.IsNullOrEmpty(credentials)) return Send(address + path, credentials, fields);
        Log.Info("There is no web service: nothing is sent to " + path);
        return null;
    }

    private static async Task<string> Send(string address, string credentials, (string Name, string Value)[] fields)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, address);
        request.Content = new FormUrlEncodedContent(fields.Select(static field => KeyValuePair.Create(field.Name, field.Value)));
        request.Headers.Authorization = new AuthenticationHeaderValue("Basic", Convert.ToBase64String(Encoding.ASCII.GetBytes(credentials)));
        using var reply = await Client.SendAsync(request).ConfigureAwait(false);
        if (!reply.IsSuccessStatusCode) throw new HttpRequestException($"{(int)reply.StatusCode} {reply.ReasonPhrase}");
        return await reply.Content.ReadAsStringAsync().ConfigureAwait(false);
    }

    private static IEnumerator<Wait> WaitForRequest(Task<string> reply)
    {
        yield return Wait.Until(() => reply.IsCompleted);
        Log.Info(reply.Exception is { } e ? "WWW Error: " + e.GetBaseException().Message : "WWW Ok!");
    }

    private static IEnumerator<Wait> WaitForData(Task<string> reply)
    {
        yield return Wait.Until(() => reply.IsCompleted);
        if (reply.Exception is { } e)
        {
            CommonTooltip.Instance?.ShowToast(e.GetBaseException().Message, 3, true);
            yield break;
        }
        Log.Info("WWW Ok! => " + reply.Result);
        try
        {
            var answer = Redeem.Parser(reply.Result, out string tips);
            if (answer is { err_code: 0, data.package: { } package }) SteamWork.SaveGifts(package); // the code is used up
            CommonTooltip.Instance?.ShowToast(tips, 5, true);
        }
        catch (System.Text.Json.JsonException)
        {
            ShowError();
        }
    }

    private static void ShowError() => CommonTooltip.Instance?.ShowToast(Localization.Get("at_redeem_error_999"), 5, true);
}
