using Gorvath.Engine;

namespace Gorvath;

/// <summary>The way back to the floor. It opens when nobody is left to fight.</summary>
public sealed class SubSceneGate : GridBase
{
    public required Sprite sprite;
    public required MutiSpriteAnimation spriteAni;

    private bool isOpened;

    private static bool IsFree => GameData.curSceneType switch
    {
        SceneType.eSubCommon => SubScene.IsCompleted(),
        SceneType.eSubArena => ArenaScene.IsCompleted(),
        _ => true,
    };

    protected override string About => "bt_gate_back";

    public override void OnLeftClick() => OnMainSceneGateClick();

    public static void OnMainSceneGateClick()
    {
        if (!IsFree)
        {
            AudioManager.GetInstance()?.PlayWrong();
            CommonTooltip.Instance?.ShowToast(Localization.Get("at_must_kill_all_monster"), 3, false);
            return;
        }
        SubScene.UninitWork();
        SideView.Leave();
        SubSceneEntry.curEntry.OrNone()?.PlayClose();
        AudioManager.GetInstance()?.PlayUnlockSubDungeonDoor();
        AudioManager.GetInstance()?.ResumeBGOutSubscene();
    }

    protected override void OnStep()
    {
        if (isOpened || !IsFree) return;
        isOpened = true;
        spriteAni.PlayAtSheetIndex(0, false);
        AudioManager.GetInstance()?.PlayUnlockSubDungeonDoor();
    }
}
