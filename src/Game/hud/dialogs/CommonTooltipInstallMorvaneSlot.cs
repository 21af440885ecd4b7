/*
 * Serves as the drop target for the offered stone but keeps no choice of its own: it changes
 * Select on the panel, whose setter draws the icon here.
 */
namespace Gorvath;

/// <summary>Where the stone goes that is offered.</summary>
public sealed class CommonTooltipInstallMorvaneSlot : BackpackSlot
{
    private static CommonTooltipInstalMorvane? Panel => QVXPanel.GetPanel<CommonTooltipInstalMorvane>(CommonTooltip.instalMorvane);

    /// <summary>The stone goes back.</summary>
    public override void OnLeftButtonClick()
    {
        if (Panel is { } panel) panel.Select = null;
    }

    public override void OnRightButtonClick() => OnLeftButtonClick();

    public override BackpackSlot? Replace(BackpackSlot? item)
    {
        if (item is null) return this;
        if (Panel is not { } panel || item is not CommonTooltipInstallMorvaneButton stone) return null;
        // A stone of which the player holds 1 shows 0 while it lies in the slot. Dropping that one
        // again is therefore no mistake and makes no sound; another stone at 0 is refused.
        if (stone.DisplayRuneNum > 0) panel.Select = stone;
        else if (panel.Select != stone) AudioManager.GetInstance()?.PlayWrong();
        return null;
    }

    public override void RefreshSlotByEquipAttr(bool isOpacity) { }
}
