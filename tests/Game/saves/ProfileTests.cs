using System.Text;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What the player has achieved comes back with every start, whatever happened to the files.</summary>
public sealed class ProfileTests : SavedGameTest
{
    private const int Gold = 4321;

    public static TheoryData<string> Damages => ["cut to nothing", "cut to one byte", "cut in the middle", "cut before the last byte", "noise", "noise in the middle"];

    [Fact]
    public void Progress_survives_a_new_database()
    {
        Start();
        Earn(Gold);
        MorvaneManager.PickUpMorvane(SceneStarType.eGold, SceneStarSubType.eTypeII, 7);
        int stones = UserStarsAttribute.GetAllStarNums();
        HeroAttrClone.UnlockHero((int)HeroType.eWitch, true);
        GameData.TotalDiedCountInCrease();
        UserPlayInfoAttribute.UpdateCurrentArenaLvl(GameData.talvoId, 3);
        SteamWork.SaveCloudData();

        Restart();
        Assert.Equal(Gold, GameData.userProperty!.goldCoins);
        Assert.Equal(stones, UserStarsAttribute.GetAllStarNums());
        Assert.True(HeroDatabase.GetHeroById((int)HeroType.eWitch)!.isUnlock);
        Assert.Equal(1, GameData.TotalDiedCount());
        Assert.Equal(3, UserPlayInfoAttribute.GetWhere("user_id", GameData.talvoId)![0].curArenaLvl);
    }

    [Fact]
    public void Leaving_at_the_title_keeps_everything()
    {
        Start();
        Earn(Gold);
        SteamWork.SaveCloudData();

        FreshStart.Forget();
        GameStart.Begin();
        Assert.True(Reaches(GameData.GetCartoonLevelName()));
        World.Run(0.1f);
        App.Pause(true);
        App.Terminate();

        Restart();
        Assert.Equal(Gold, GameData.userProperty!.goldCoins);
        Assert.True(GameData.hasCartoonShowed);
    }

    [Fact]
    public void Another_language_at_the_title_keeps_everything()
    {
        Start();
        Earn(Gold);
        SteamWork.SaveCloudData();

        FreshStart.Forget();
        GameStart.Begin();
        Assert.True(Reaches(GameData.GetCartoonLevelName()));
        GameScenes.Load(GameData.GetGameLogoLevelName());
        World.Run(0.1f);
        GameData.ChangeLanguage(LanguageType.eChs);
        Assert.True(Reaches(GameData.GetMainLevelName()));
        Assert.Equal(Gold, GameData.userProperty!.goldCoins);
    }

    [Theory]
    [MemberData(nameof(Damages))]
    public void A_damaged_file_gives_way_to_the_one_before(string damage)
    {
        Start();
        Earn(Gold);
        SteamWork.SaveCloudData();
        GameData.MaxPastLevel = 9;
        World.Frame();
        Earn(1);
        SteamWork.SaveCloudData();
        GameData.SetMusicVolume(0.5f);
        World.Frame();
        foreach (string name in new[] { iCloudHelper.fileName, "preferences.txt" }) File.WriteAllBytes(Storage.PathOf(name), Damage(File.ReadAllBytes(Storage.PathOf(name)), damage));

        FreshStart.Forget();
        GameStart.Begin(GameData.GetGameLogoLevelName());
        Assert.True(World.RunUntil(static () => SteamWork.GetInstance() is { isBooted: true }));
        GameScenes.Load(GameData.GetGameLogoLevelName());
        World.Run(1);
        Assert.True(Sees("at_save_damaged"));
        Click("cm_confirm");
        AsyncLoader.StartLoad(isChangeLanguage: false);
        Assert.Equal(Gold, GameData.userProperty!.goldCoins);
        Assert.Equal(9, GameData.MaxPastLevel);
        Assert.True(Storage.Exists(iCloudHelper.fileName + ".damaged1"));
        Errors.Clear();
    }

    [Fact]
    public void Without_any_readable_profile_the_player_decides()
    {
        Start();
        Earn(Gold);
        SteamWork.SaveCloudData();
        foreach (string name in new[] { iCloudHelper.fileName, iCloudHelper.fileName + ".old" }) Storage.WriteText(name, "noise");

        FreshStart.Forget();
        GameStart.Begin();
        Assert.True(World.RunUntil(static () => SteamWork.GetInstance() is { isBooted: true }));
        GameScenes.Load(GameData.GetGameLogoLevelName());
        World.Run(1);
        Assert.True(Sees("at_storage_first"));
        Click("cm_continue");
        AsyncLoader.StartLoad(isChangeLanguage: false);
        Assert.True(AsyncLoader.isLoaded);
        SteamWork.SaveCloudData();
        Assert.True(Storage.Exists(iCloudHelper.fileName + ".damaged2"));
        Errors.Clear();
    }

    [Fact]
    public void An_unreadable_run_is_dropped_and_costs_nothing_else()
    {
        Start();
        Earn(Gold);
        var profile = CloudData.SaveCloudData();
        profile.qvxStash = new QVXStash { gameStash = new GameStashInfo { condsMap = null } };
        profile.isGamePaused = true;
        iCloudHelper.SaveLocalFile(CommonUtils.EncryptData(profile.ChangeToString().Replace("\"eventIdList\":[]", "\"eventIdList\":{}")));

        Restart();
        Assert.Equal((Gold, "", 0), (GameData.userProperty!.goldCoins, Preferences.GetString("QVXStash"), Preferences.GetInt("GamePause")));
        Assert.Contains("at_run_lost", SteamWork.Findings);
        Earn(2);
        SteamWork.SaveCloudData();
        Restart();
        Assert.Equal(2, GameData.userProperty.goldCoins);
        Errors.Clear();
    }

    private static void Earn(int gold)
    {
        GameData.userProperty!.goldCoins = gold;
        GameData.userProperty.UpdateDataToDb();
    }

    private static byte[] Damage(byte[] file, string how) => how switch
    {
        "cut to nothing" => [],
        "cut to one byte" => file[..1],
        "cut in the middle" => file[..(file.Length / 2)],
        "cut before the last byte" => file[..^1],
        "noise" => [.. Enumerable.Range(0, file.Length).Select(static i => (byte)(i * 167 >> 3))],
        _ => [.. file[..(file.Length / 3)], .. Encoding.UTF8.GetBytes("????????????"), .. file[(file.Length / 3 + 12)..]],
    };
}
