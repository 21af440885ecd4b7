/*
 * Brings the game from nothing to its first scene. Begin registers pictures, callbacks, templates
 * and scenes, then makes the configuration and the services, and loads the scene last, when all it
 * may look up by name is in place. Connect hands delegates to classes that must not refer to the
 * callers, while Root, Service and Carrier shorten the registering and making of objects. New
 * templates and scenes belong in the two Register methods, before any service starts.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The one place that knows all templates and scenes and the order in which the services start.</summary>
public static class GameStart
{
    /// <summary>Begins the game; frames move it on from there. The window and the tests both use this.</summary>
    /// <param name="scene">Another scene than the logos, for tests.</param>
    public static void Begin(string scene = StartScene.LevelName)
    {
        Looks.Register();
        Connect();
        RegisterTemplates();
        RegisterScenes();
        // The result is dropped: the call is there so that the configuration is asked for after
        // its template is registered and before the first service is made.
        MorvaneConfig.GetInstance();
        Service<SteamWork>();
        Service<AudioManager>();
        Service<GameControl>();
        Service<QuitAppReceiver>();
        Service<NetWork>();
        Service<DevelopmentInfo>();
        // Made only in a development build, so other code can't count on its being there.
        if (MorvaneConfig.GetInstance().buildType == BuildType.eDevelopment) Service<FrameRateShower>();
        DevelopmentInfo.isDisplayWarterMark = true; // a released build has none all the same
        GameScenes.Load(scene);
    }

    /// <summary>What a lower folder calls without knowing it.</summary>
    private static void Connect()
    {
        // The tooltip is looked up at each call, not now; while there is none, hot keys do
        // nothing.
        GameControl.Keyboard = static () => CommonTooltip.GetInstance()?.ProcessHotKey();
        CommonTooltipLoading.Closed = static () =>
        {
            BackpackInit.CloseIfOpen(); // before a shop goes that holds the bag
            AsyncLoader.isFirstEnter = false;
        };
        // All four must hold: the dispatcher is quiet, its list is empty, nobody is talking and
        // the game is not won.
        CommonTooltipPanelBase.IsQuiet = static () => EventDispatcher.IsQuiet && EventDispatcher.eventList.Count == 0 && !EventDialogueUI.IsTalking
            && !GameOverUI.IsWon; // who has won chooses nothing more
        SteamWork.Earned = AwardNotice.Tell;
        CommonTooltipLoading.Opened = AsyncLoader.TellFailure;
        // Stores the method and doesn't call it, so the scene is fetched only when somebody asks
        // for that type.
        GameData.levelScenes[SceneType.eMain] = GorvathScene.GetInstance;
        GameData.levelScenes[SceneType.eSubCommon] = SubScene.GetInstance;
        GameData.levelScenes[SceneType.eSubArena] = ArenaScene.GetInstance;
        GameData.levelScenes[SceneType.eSubCarnival] = CarnivalScene.GetInstance;
        GameData.levelScenes[SceneType.eTutorial] = TutorialScene.GetInstance;
    }

    private static void RegisterTemplates()
    {
        // The build type is read when the template is built. If the host sets no such string, Make
        // gets null.
        Templates.Register("ff_config", static () => Carrier(MorvaneConfig.Make(AppContext.GetData("Gorvath.BuildType") as string)));
        Templates.Register(GameData.GetBattlePrefabPath("custom_cursor"), static () => Carrier(new CustomCursor()));
        BoardTemplates.Register();
        Templates.Register(TutorialMonster.Template, TutorialMonster.Build);
        GateTemplates.Register();
        FxTemplates.Register();
        Root("battle_page_new", BattlePage.Build);
        Root(SubScene.Template, SubScene.Build);
        Root(ArenaScene.Template, ArenaScene.Build);
        Root(CarnivalScene.Template, CarnivalScene.Build);
        Root("back_pack_new", BackpackInit.Build);
        // Paths that other code uses too come from constants of the class concerned, so that the
        // registered name and the requested one can't drift apart.
        Root(BackpackInit.equipShopPanel, BackpackEquipShopPanel.Build);
        Root(BackpackInit.propShopPanel, BackpackPropShopPanel.Build);
        Root(BackpackInit.skillShop, BackpackSkillShopPanel.Build);
        Root(BackpackInit.tatooPanel, BackpackTatooPanel.Build);
        Root(BackpackInit.morvanePanel, BackpackFuranceMorvanePanel.Build);
        Root("common_tooltip", CommonTooltip.Build);
        Root("Dialogue Manager", EventDispatcher.Build);
        Root(CommonTooltip.hint, CommonTooltipHint.Build);
        // The tooltip brings its own list of paths and builders; an entry added there is
        // registered here without further change.
        foreach (var (path, build) in CommonTooltip.Builders) Root(path, build);
        Root(CommonTooltip.runeWordsPanel, CommonTooltipRuneWordsPanel.Build);
        Root(CommonTooltip.carryOverPanel, CommonTooltipCarrayOverPanel.Build);
    }

    private static void RegisterScenes()
    {
        GameScenes.Register(StartScene.LevelName, StartScene.LevelName, StartScene.Build);
        GameScenes.Register("cartoon", "cartoon_iPhone_UI", CartoonScene.Build);
        GameScenes.Register("game_logo", "game_logo_iPhone", GameLogoScene.Build);
        // The optional last name matches a picture registered in Looks, here "town"; renaming one
        // means renaming both.
        GameScenes.Register("main", "main_iPhone_UI", MainScene.Build, "town");
        GameScenes.Register(HeroSelectScene.LevelName, HeroSelectScene.LevelName, HeroSelectScene.Build, "gatehouse");
        GameScenes.Register("gorvath_shop", "gorvath_shop_iPhone_UI", ShopScene.Build, "gatehouse");
        GameScenes.Register("gorvath_god", "gorvath_god_iPhone_UI", GodSelectScene.Build, "temple");
        GameScenes.Register("gorvath", "gorvath_iPhone_UI", GorvathScene.Build, "dungeon");
        GameScenes.Register("gorvath_tutorial", "gorvath_tutorial_iPhone_UI", TutorialScene.Build, "dungeon");
    }

    /// <summary>One template serves ordinary and wide screens.</summary>
    private static void Root(string path, Func<SceneObject> build)
    {
        // "common_tooltip" becomes both "UI/root_prefab/common_tooltip" and
        // "UI_iPhone/root_prefab/common_tooltip", with the same builder, so either path gives the
        // same object tree.
        Templates.Register("UI/root_prefab/" + path, build);
        Templates.Register("UI_iPhone/root_prefab/" + path, build);
    }

    /// <summary>
    /// Makes an object at once that carries just this component. Nothing is registered under a
    /// path, so a service can't be made again by name.
    /// </summary>
    private static void Service<T>() where T : Component, new() => Templates.Make(static () => Carrier(new T()));

    /// <summary>
    /// The object is named after the static type T: "AudioManager" for that service.
    /// </summary>
    private static SceneObject Carrier<T>(T component) where T : Component
    {
        var root = new SceneObject(typeof(T).Name);
        root.Add(component);
        return root;
    }
}
