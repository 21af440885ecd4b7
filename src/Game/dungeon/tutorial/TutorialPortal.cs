/*
 * Takes one key on a click while the round is at rest and swaps the door's look; it needs a
 * further click, with isLocked already false, to reach TutorialTip.OnDoorClick.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The locked way out of the tutorial.</summary>
public sealed class TutorialPortal : GridBase
{
    public bool isLocked = true;
    public required Sprite doorway;
    public required SceneObject normalDoorAni, lockdoorLight;

    public override void OnLeftClick()
    {
        if (!Round.IsAtRest) return;
        if (!isLocked) TutorialTip.GetInstance()?.OnDoorClick();
        else if (GameData.userKeys <= 0)
        {
            AudioManager.GetInstance()?.PlayWrong();
            CommonTooltip.Instance?.ShowToast(Localization.Get("at_not_enough_key"), 3, false);
        }
        else
        {
            GameData.userKeys--;
            normalDoorAni.SetActive(false);
            lockdoorLight.SetActive(true);
            AudioManager.GetInstance()?.PlayUnlockDungeonDoor();
            isLocked = false;
            // Has to follow the change of isLocked, because the name is chosen by its new value.
            doorway.SpriteName = Portal.GetDoorwayName(isLocked);
        }
    }

    protected override void OnStarted() => OpenAround();
}
