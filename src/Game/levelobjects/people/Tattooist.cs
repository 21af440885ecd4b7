namespace Gorvath;

/// <summary>Tattoos the blessings of the hero's god on his skin.</summary>
public sealed class Tattooist : GridBase
{
    protected override string About => "cm_shop_tattoo";

    public override void OnLeftClick()
    {
        if (GodAttribute.curGod != null) BackpackInit.Show(BackpackType.eTatoo);
        else CommonTooltip.Instance?.ShowToast(Localization.Get("at_no_god_bless_you"), 3, false);
    }

    public override void OnCursorOn() => CustomCursor.Instance.Type = CustomCursorType.eShop;

    protected override void OnStarted() => OpenAround();
}
