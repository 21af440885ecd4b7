/*
 * Checks what NetWork sends to a web service and what a redeem reply does to gold, stones and the
 * text on the screen. A test starts a WebService with one fixed reply, enters its address through
 * Use, and only then calls NetWork. The game moves on only when frames are run, so tests that wait
 * for a reply run them through Passes.
 */
using System.Diagnostics;
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class NetWorkTests : SavedGameTest
{
    /// <summary>
    /// Types are given both by name and by number, and an unknown id, a null and a count of 0 stand
    /// among them. The tests expect 3 + 2 = 5 stones and 50 coins all the same.
    /// </summary>
    private const string Gifts = """
        {"err_code": 0, "data": {"key": "RAT", "package": {"coin": 50, "equip": [{"clientId": 1, "count": 1}], "conquer": [{"clientId": 9999}, null],
         "morvane": {"eSilver": [{"subType": "eTypeII", "count": 3}, {"subType": 1, "count": 0}], "3": [{"subType": 1, "count": 2}]}}}}
        """;

    public NetWorkTests() => Begin(GameData.GetMainLevelName());

    [Fact]
    public async Task A_death_is_reported_with_the_credentials()
    {
        using var service = new WebService("");
        Use(service);
        NetWork.GetInstance()!.PostHeroDieData("5", "7", "1", "Trap", "12");
        Assert.Equal("/api/v1/tombstone Basic cmF0OnRyYXA= hero=5&floor=7&mode=1&death_type=Trap&death_id=12", await service.Request);
    }

    [Fact]
    public async Task A_good_code_gives_its_gifts_once()
    {
        using var service = new WebService(Gifts);
        Use(service);
        int gold = GameData.userProperty!.goldCoins, stones = UserStarsAttribute.GetAllStarNums();
        NetWork.GetInstance()!.PostRedeemData("RAT", "");
        Assert.True(Passes(static () => Sees("Coins: 50\nSilver stones: 3\nCopper stones: 2\n")));
        // The text is awaited first, because Request is complete once the reply is written, which
        // may be before the game has handled it.
        Assert.Equal("/api/v1/verification/key Basic cmF0OnRyYXA= code=RAT&playerid=", await service.Request);
        Assert.Equal((gold + 50, stones + 5), (UserPropertyAttribute.GetUserProperty(GameData.talvoId)!.goldCoins, UserStarsAttribute.GetAllStarNums()));
    }

    /// <summary>What he has sold there comes back with the floor, so its price must not stay.</summary>
    [Fact]
    public void A_gift_in_the_middle_of_a_floor_saves_nothing_else()
    {
        EnterDungeon(3);
        World.Run(0.1f);
        // Counted before the 700 coins and the gold stone are picked up, so a save that took them
        // along would make both sums too high after the restart.
        int gold = GameData.userProperty!.goldCoins, stones = UserStarsAttribute.GetAllStarNums();
        using var service = new WebService(Gifts);
        Use(service);
        Hero.GetCurHero()!.PickUpCoin(700, false);
        MorvaneManager.PickUpMorvane(SceneStarType.eGold, SceneStarSubType.eTypeI, 1);
        NetWork.GetInstance()!.PostRedeemData("RAT", "");
        Assert.True(Passes(static () => Sees("Coins: 50\nSilver stones: 3\nCopper stones: 2\n")));

        Restart();
        EnterDungeon(0, isNewGame: false);
        Assert.Equal((gold + 50, stones + 5), (GameData.userProperty!.goldCoins, UserStarsAttribute.GetAllStarNums()));
    }

    /// <summary>
    /// The service's own error number becomes part of the text, a body that is no JSON object ends
    /// as 999, and a failed HTTP status is shown itself.
    /// </summary>
    [Theory]
    [InlineData("""{"err_code": 2}""", 200, "at_redeem_error_2")]
    [InlineData("<html>", 200, "at_redeem_error_999")]
    [InlineData("[]", 200, "at_redeem_error_999")]
    [InlineData("", 503, "503 Service Unavailable")]
    public void A_refused_code_says_why(string reply, int status, string text)
    {
        using var service = new WebService(reply, status);
        Use(service);
        NetWork.GetInstance()!.PostRedeemData("RAT", "");
        Assert.True(Passes(() => Sees(text)));
    }

    [Fact]
    public void Without_an_address_nothing_is_sent()
    {
        NetWork.GetInstance()!.PostHeroDieData("5", "7", "1", "Trap", "12");
        NetWork.GetInstance()!.PostRedeemData("RAT", "");
        // Use was not called, so there is no reply to wait for and one frame must be enough.
        World.Frame();
        Assert.True(Sees("at_redeem_error_999"));
    }

    private static void Use(WebService service) => (GameData.configMap!["http_url"], GameData.configMap["http_pwd"]) = (service.Address, "rat:trap");

    /// <summary>The reply comes in real time.</summary>
    private static bool Passes(Func<bool> condition)
    {
        var time = Stopwatch.StartNew();
        while (!condition() && time.Elapsed < TimeSpan.FromSeconds(10))
        {
            World.Frame();
            Thread.Yield();
        }
        // Asked once more, so that a change in the last frame before the ten seconds ran out still
        // counts.
        return condition();
    }
}
