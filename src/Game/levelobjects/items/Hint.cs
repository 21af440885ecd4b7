/*
 * Shows the current hint on a click, if there is one, and marks it as shown; with or without a
 * hint the scroll is hidden, its cell freed and the delayed sound played.
 */
namespace Gorvath;

/// <summary>A scroll with advice, found once.</summary>
public sealed class Hint : GridBase
{
    private const float RustleDelay = 0.2f;

    protected override string About => "bt_hint";

    public override void OnLeftClick()
    {
        if (GameData.hint is { } hint)
        {
            CommonTooltip.Instance?.ShowHintTip(true, Localization.Get("cm_tip"), hint.detail, Localization.Get("cm_confirm"));
            hint.UpdateShowState(true);
        }
        Owner.SetActive(false);
        FreeCell();
        AudioManager.GetInstance()?.PlayGetHintSound(RustleDelay);
    }

    protected override void OnStarted() => OpenAround();
}
