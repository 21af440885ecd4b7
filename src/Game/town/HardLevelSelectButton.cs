/*
 * Clicking a difficulty only hands this button to the scene as its selection. Select then stores
 * the mode in GameData and Preferences and replays the label's tween, and OnStarted clicks the
 * button whose mode was stored, eNormal by default.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>One of the difficulties before the descent. The last choice is kept.</summary>
public sealed class HardLevelSelectButton : UISelectButton
{
    private const string Key = "SceneMode";

    public required SceneMode mode;
    public required GodSelectScene scene;

    private UIButton mButton => Owner.Need<UIButton>();

    public void OnClick() => scene.SelectHardLevel = this;

    public override void Select()
    {
        mButton.Select = true;
        GameData.sceneMode = mode;
        GameData.CheckScemeMode();
        scene.difficultyLevelLabel.Localize(GameOverUI.NameOf(mode));
        scene.difficultyLevelTween.Reset();
        scene.difficultyLevelTween.PlayForward();
        Preferences.SetInt(Key, (int)mode);
    }

    public override void UnSelect()
    {
        mButton.Select = false;
        // The difficulties share one key, so this must run before the next button's Select, or it
        // would erase the new choice.
        Preferences.Delete(Key);
    }

    protected override void OnStarted()
    {
        if (Preferences.GetInt(Key, (int)SceneMode.eNormal) == (int)mode) OnClick();
    }
}
