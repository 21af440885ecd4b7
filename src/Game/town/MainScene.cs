using Gorvath.Engine;

namespace Gorvath;

/// <summary>The town.</summary>
public sealed class MainScene : Component
{
    public static void Build()
    {
        var root = new SceneObject("main_scene");
        root.AddSprite("town");
        foreach (var fire in TownLook.Fires) root.AddSparks(Sparks.Embers, fire.X, fire.Y + 12);
        root.AddSprite("game_title", 0, 150);
        root.AddButton("cm_setting", 0, -110, static () => CommonTooltip.Instance?.ShowSetting(true), 124);
        root.Add<MainScene>();
    }

    protected override void OnStarted()
    {
        CommonTooltip.Instance?.ClearAll();
        CustomCursor.Instance.Type = CustomCursorType.eNormal;
        AudioManager.GetInstance()?.PlayMainBg();
    }
}
