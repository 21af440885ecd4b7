/*
 * Starts the game on the files of an earlier start and checks which of the player's data comes
 * back. A test sets gold with Earn, has SteamWork.SaveCloudData write it, may then cut, overwrite
 * or lock the files, and begins again. Restart goes on to the town, while ComeToTitle stops at the
 * logo scene, where a question can be seen and answered before AsyncLoader.StartLoad brings in the
 * data. FreshStart.Forget comes before each further start, so that what is found afterwards was
 * read from Storage and not left in memory.
 */
using System.Text;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What the player has achieved comes back with every start, whatever happened to the files.</summary>
public sealed class ProfileTests : SavedGameTest
{
    /// <summary>
    /// Differs from the 1 and 2 that some tests earn later, so the number found tells which of the
    /// saves was read.
    /// </summary>
    private const int Gold = 4321;

    /// <summary>
    /// Each name picks an arm of Damage. The last one has no arm of its own and takes the default,
    /// so a new or misspelled name would quietly be tested as noise in the middle.
    /// </summary>
    public static TheoryData<string> Damages =>
        ["cut to nothing", "cut to one byte", "cut in the middle", "cut before the last byte", "noise", "noise in the middle"];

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

        // This start ends in the cartoon, before the town has been loaded. Whatever pausing and
        // terminating write there must not put an empty profile in the place of the full one.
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
        // The preferences need two generations like the profile: one written with the 9, and a
        // second one after the volume is set below. When the newer is damaged, the older still has
        // the 9, just as the older profile has 4321 gold and the newer one 1.
        GameData.MaxPastLevel = 9;
        World.Frame();
        Earn(1);
        SteamWork.SaveCloudData();
        GameData.SetMusicVolume(0.5f);
        World.Frame();
        foreach (string name in new[] { iCloudHelper.fileName, "preferences.txt" })
            File.WriteAllBytes(Storage.PathOf(name), Damage(File.ReadAllBytes(Storage.PathOf(name)), damage));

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

    /// <summary>Whatever the game keeps, and whichever of it the last breath of a disk has cut.</summary>
    [Fact]
    public void Half_of_any_one_file_costs_no_progress()
    {
        Start();
        Earn(Gold);
        EnterDungeon(3);
        GameData.StashData(true);
        SteamWork.SaveCloudData();
        Restart();
        SteamWork.SaveCloudData();
        DbManagerEx.CloseDBConnection();
        var kept = Directory.GetFiles(Storage.Folder).ToDictionary(static file => file, File.ReadAllBytes);
        Assert.True(kept.Count > 3);
        foreach (var (cut, bytes) in kept)
        {
            FreshStart.Forget();
            // Everything goes first, because the round before may have left files that do not
            // belong to the kept set, such as one set aside as damaged.
            foreach (string file in Directory.GetFiles(Storage.Folder)) File.Delete(file);
            foreach (var (file, content) in kept) File.WriteAllBytes(file, content);
            File.WriteAllBytes(cut, bytes[..(bytes.Length / 2)]);
            Restart();
            Assert.True(Gold == GameData.userProperty!.goldCoins, $"{Path.GetFileName(cut)}: {GameData.userProperty.goldCoins} gold are left");
            Errors.Clear(); // they are told
        }
    }

    /// <summary>Whoever leaves instead is asked again next time: until he goes on, the files stay.</summary>
    [Fact]
    public void Without_any_readable_profile_the_player_decides()
    {
        Start();
        Earn(Gold);
        SteamWork.SaveCloudData();
        // The older generation is spoiled too, so there is nothing to fall back on and the
        // question must come.
        foreach (string name in new[] { iCloudHelper.fileName, iCloudHelper.fileName + ".old" }) Storage.WriteText(name, "noise");
        // Twice, because the first visit to the title must leave the noise as it was, or the
        // second would not ask again.
        for (int start = 0; start < 2; start++)
        {
            ComeToTitle();
            Assert.True(Sees("at_storage_first"));
            Assert.Equal("noise", Storage.ReadText(iCloudHelper.fileName));
        }
        Assert.True(QVXPanel.GetPanel<CommonTooltipHint>(CommonTooltip.hint)!.cancelBtn.Owner.Need<UIButton>().IsPlate()); // gold loses nothing
        Press(global::Gorvath.Engine.Key.Escape); // is no answer
        Title.OnEnterClick();
        World.Run(0.5f);
        Assert.True(Sees("at_storage_first"));
        Click("cm_continue");
        AsyncLoader.StartLoad(isChangeLanguage: false);
        Assert.True(AsyncLoader.isLoaded);
        SteamWork.SaveCloudData();
        // The number 2 shows that both unreadable files were set aside, the profile and its older
        // generation.
        Assert.True(Storage.Exists(iCloudHelper.fileName + ".damaged2"));
        Errors.Clear();
    }

    /// <summary>The disk is full before the first start: there is no way on until there is room for rows and profile.</summary>
    [Theory, InlineData("ff_temp.new"), InlineData("qvx.sav.new")]
    public void A_first_start_without_room_waits_for_some(string blocked)
    {
        // A folder that bears the name of the file to be written makes the writing fail, as a full
        // disk would. It stays empty, so the plain delete further down can remove it.
        Directory.CreateDirectory(Storage.PathOf(blocked));
        ComeToTitle();
        Assert.True(Sees("at_no_room"));
        Click("cm_try_again");
        World.Run(0.5f);
        Assert.True(Sees("at_no_room"));
        Directory.Delete(Storage.PathOf(blocked));
        Click("cm_try_again");
        World.Run(0.5f);
        Assert.False(Sees("at_no_room"));
        Errors.Clear();
        Title.OnEnterClick();
        Assert.True(Reaches(GameData.GetMainLevelName()));
        Assert.True(AsyncLoader.isLoaded && Storage.Exists(iCloudHelper.fileName));
    }

    /// <summary>A file that can't be opened is as good as before: it is neither replaced nor renamed.</summary>
    [Fact]
    public void A_locked_profile_waits_for_the_player()
    {
        Start();
        Earn(Gold);
        SteamWork.SaveCloudData();
        FreshStart.Forget();
        using (new FileStream(Storage.PathOf(iCloudHelper.fileName), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            ComeToTitle();
            Assert.True(Sees("at_storage_locked"));
            Click("cm_try_again");
            World.Run(0.5f);
            Assert.True(Sees("at_storage_locked"));
            // Saving while the profile could not be read must not replace it with what the game
            // has now; the gold at the end shows that.
            SteamWork.SaveCloudData();
        }
        Click("cm_try_again");
        World.Run(0.5f);
        Assert.False(Sees("at_storage_locked"));
        AsyncLoader.StartLoad(isChangeLanguage: false);
        Assert.Equal(Gold, GameData.userProperty!.goldCoins);
        Assert.Empty(KeptFile.SetAside);
        Errors.Clear();
    }

    /// <summary>For want of memory, say: it may be whole, and nothing could be saved if he went on.</summary>
    [Fact]
    public void A_profile_that_fails_in_an_unforeseen_way_waits_as_well()
    {
        Start();
        Earn(Gold);
        SteamWork.SaveCloudData();
        CommonUtils.EncryptData(""); // else it remembers the profile
        // The missing value lets the reading fail although the file is neither damaged nor locked.
        // Taking the map away below lets the next try succeed.
        ComeToTitle(settings: new() { ["encrypt_pwd"] = null! });
        Assert.True(Sees("at_storage_locked"));
        GameData.configMap = null;
        Click("cm_try_again");
        World.Run(0.5f);
        // The profile itself is asked, not the user's row, because StartLoad has not been called
        // since this start.
        Assert.Equal((false, Gold), (Sees("at_storage_locked"), SteamWork.cloudData!.coins));
        Errors.Clear();
    }

    [Fact]
    public void Without_its_key_the_game_touches_nothing()
    {
        Start();
        byte[] before = File.ReadAllBytes(Storage.PathOf(iCloudHelper.fileName));
        string place = Directory.CreateTempSubdirectory("gorvath").FullName;
        File.WriteAllText(Path.Combine(place, "config.txt"), "address,nowhere");
        Resources.FirstFolder = place;
        ComeToTitle();
        Resources.FirstFolder = null;
        Directory.Delete(place, recursive: true);
        Assert.True(Sees("at_game_incomplete"));
        Click("cm_quit");
        Assert.True(App.IsQuitting);
        Assert.Equal(before, File.ReadAllBytes(Storage.PathOf(iCloudHelper.fileName)));
        Errors.Clear();
    }

    [Fact]
    public void The_profile_of_a_later_version_loses_only_what_is_unknown()
    {
        Start();
        Earn(Gold);
        var profile = CloudData.SaveCloudData();
        profile.activeHeroId = 77;
        profile.cgMap[HeroType.eWitch] = 2;
        profile.isGamePaused = true;
        profile.qvxStash = new QVXStash { gameStash = new GameStashInfo { curLvl = 7, condsMap = new() { [QuestEventCondType.eHasOldDiary] = true } } };
        var hero = profile.qvxStash.heroStash!;
        (hero.baseAttr, hero.finalAttr, hero.maxAttr) = (new(), new(), new());
        (hero.enhanceAttr, hero.equipEnhanceAttr, hero.magicBltStashInfo) = (new(), new(), new());
        // Keys that the enums lack are put into the finished text beside ones they know. Replace
        // needs the text exactly so, without spaces; if the format changed, nothing would be
        // inserted and the test would prove less.
        string later = profile.ChangeToString().Replace("\"eWitch\":2", "\"eWitch\":2,\"eLampLighter\":1")
            .Replace("\"eHasOldDiary\":true", "\"eHasOldDiary\":true,\"eHasNewLamp\":true");
        iCloudHelper.SaveLocalFile(CommonUtils.EncryptData(later));
        Restart();
        Assert.Equal((Gold, 2, (int)HeroType.eSoldier),
            (GameData.userProperty!.goldCoins, Preferences.GetInt("WiKilledCounts"), HeroDatabase.GetActiveHeroId(GameData.talvoId)));
        var floor = GameSaveManager.GetInstance().GetGameStash()!;
        Assert.Equal((7, true), (floor.curLvl, floor.condsMap![QuestEventCondType.eHasOldDiary]));
    }

    [Fact]
    public void An_unreadable_run_is_dropped_and_costs_nothing_else()
    {
        Start();
        Earn(Gold);
        var profile = CloudData.SaveCloudData();
        profile.qvxStash = new QVXStash { gameStash = new GameStashInfo { condsMap = null } };
        profile.isGamePaused = true;
        // An object stands where a list belongs, so the run can't be read while the rest of the
        // profile can.
        iCloudHelper.SaveLocalFile(CommonUtils.EncryptData(profile.ChangeToString().Replace("\"eventIdList\":[]", "\"eventIdList\":{}")));

        Restart();
        Assert.Equal((Gold, "", 0), (GameData.userProperty!.goldCoins, Preferences.GetString("QVXStash"), Preferences.GetInt("GamePause")));
        Assert.Contains("at_run_lost", SteamWork.Findings);
        // Saving has to work again after the loss: if it did not, the next start would show 4321
        // and not 2.
        Earn(2);
        SteamWork.SaveCloudData();
        Restart();
        Assert.Equal(2, GameData.userProperty.goldCoins);
        Errors.Clear();
    }

    private static GameLogoScene Title => World.Roots.Select(static root => root.Get<GameLogoScene>()).OfType<GameLogoScene>().First();

    /// <summary>
    /// The settings go in between Forget and Begin, so that the start already reads with them. Once
    /// the boot is done the logo scene is loaded directly, without waiting for the cartoon, and
    /// gets a second in which its question can appear.
    /// </summary>
    private static void ComeToTitle(Dictionary<string, string>? settings = null)
    {
        FreshStart.Forget();
        GameData.configMap = settings;
        GameStart.Begin();
        Assert.True(World.RunUntil(static () => SteamWork.GetInstance() is { isBooted: true }));
        GameScenes.Load(GameData.GetGameLogoLevelName());
        World.Run(1);
    }

    /// <summary>
    /// Sets the sum and does not add to it: Earn(1) after Earn(4321) leaves 1. The row in the
    /// database has it at once, the profile not before SteamWork.SaveCloudData.
    /// </summary>
    private static void Earn(int gold)
    {
        GameData.userProperty!.goldCoins = gold;
        GameData.userProperty.UpdateDataToDb();
    }

    /// <summary>
    /// Of 100 bytes the half cut leaves 50. The default arm keeps 33, puts 12 question marks and
    /// goes on from byte 45, so the length stays 100; it needs at least 17 bytes, or its last range
    /// would start beyond the end. The noise depends on the index alone and is the same in each
    /// run.
    /// </summary>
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
