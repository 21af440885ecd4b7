namespace Gorvath;

/// <summary>Writes a god's blessings on the skin of those who have one.</summary>
public sealed class Tattooist : GridBase
{
    public override void OnLeftClick()
    {
        if (GodAttribute.curGod != null) BackpackInit.Show(BackpackType.eTatoo);
        else CommonTooltip.Instance?.ShowToast(Localization.Get("at_no_god_bless_you"), 3, false);
    }

    public override void OnCursorOn() => CustomCursor.Instance.Type = CustomCursorType.eShop;

    protected override void OnStarted() => OpenAround();
}
