/*
 * Opens the tattoo page of the backpack on a left click. A hero without a god is refused first,
 * before the two marks are kept or anything is shown.
 */
namespace Gorvath;

/// <summary>Tattoos the blessings of the hero's god on his skin.</summary>
public sealed class Tattooist : GridBase
{
    protected override string About => "cm_shop_tattoo";

    public override void OnLeftClick()
    {
        if (GodAttribute.curGod is null)
        {
            Refuse(Localization.Get("at_no_god_bless_you"));
            return;
        }
        NpcManager.preAppearMap.Keep();
        GodAttribute.isTattooAppearNextFloor.Keep();
        BackpackInit.Show(BackpackType.eTatoo);
    }

    public override void OnCursorOn() => CustomCursor.Instance.Type = CustomCursorType.eShop;

    protected override void OnStarted() => OpenAround();
}
