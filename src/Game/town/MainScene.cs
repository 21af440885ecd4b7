/*
 * Assembles the title scene and switches between its menu, score and credits panels. Build creates
 * the panels first, then the MainScene that holds them, and last gives each panel its link back.
 * The panels use that link to hide one another through DismissAllPanel or to return through
 * ShowMenu.
 */
using Gorvath.Engine;
using Keys = Gorvath.Engine.Key;

namespace Gorvath;

/// <summary>The town, and in the mouth of the dungeon the menu. One of its three panels is shown.</summary>
public sealed class MainScene : Component
{
    public required MainSceneMainPanel mainPanel;
    public required MainSceneLeaderBoardPanel leaderBoardPanel;
    public required MainSceneAboutUs aboutusPanel;
    public required Label versionLabel;

    public static void Build()
    {
        var root = new SceneObject("main_scene");
        root.AddSprite("town");
        foreach (var fire in TownLook.Fires) root.AddSparks(Sparks.Embers, fire.X, fire.Y + 12);
        root.AddSprite("game_title", 0, 150);
        var version = root.AddText("", TextKind.Small, align: TextAlign.Right);
        version.Owner.Add(new Anchor { Side = new(1, 0), Offset = new(-17, DevelopmentInfo.IsMarked ? 46 : 16) }); // the mark stands in that corner
        var scene = new MainScene
        {
            mainPanel = MainSceneMainPanel.Build(root),
            leaderBoardPanel = MainSceneLeaderBoardPanel.Build(root),
            aboutusPanel = MainSceneAboutUs.Build(root),
            versionLabel = version,
        };
        // The result is not kept, so DismissAllPanel doesn't reach this panel.
        MainScenePreparePanel.Build(root);
        // The panels are built before the scene exists, and until this line their mainScene is
        // null; their back buttons depend on it.
        scene.mainPanel.mainScene = scene.leaderBoardPanel.mainScene = scene.aboutusPanel.mainScene = scene;
        root.Add(scene);
    }

    /// <summary>
    /// Leaves none of the three shown, so the caller has to activate one afterwards.
    /// </summary>
    public void DismissAllPanel()
    {
        mainPanel.Owner.SetActive(false);
        leaderBoardPanel.Owner.SetActive(false);
        aboutusPanel.Owner.SetActive(false);
    }

    /// <summary>Back from one of the others.</summary>
    public void ShowMenu()
    {
        DismissAllPanel();
        mainPanel.Owner.SetActive(true);
    }

    protected override void OnStarted()
    {
        if (DevelopmentInfo.GetInstance() is { } info) versionLabel.Text = "version: " + info.displayVer;
        CommonTooltip.Instance?.ClearAll();
        CustomCursor.Instance.Type = CustomCursorType.eNormal;
        BackpackInit.CloseIfOpen();
    }

    protected override void OnStep()
    {
        // The two held keys only arm the shortcut; the toggle hangs on V going down.
        if (Input.KeyHeld(Keys.LeftControl) && Input.KeyHeld(Keys.LeftAlt) && Input.KeyDown(Keys.V)) versionLabel.Owner.SetActive(!versionLabel.Owner.IsActive);
    }
}
