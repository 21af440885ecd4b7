namespace Gorvath;

/// <summary>A click on the soul bottle or on the portrait.</summary>
public sealed class BattlePageCommonButton : CommonClickButton<BattlePageCommonButton>
{
    public MagicBltUI? magicUI;

    public void OnMagicBtnClick() => magicUI?.OnClick();

    public void OnHeroAvatarClick()
    {
        AudioManager.GetInstance()?.PlayAvatarClick();
        CommonTooltip.Instance?.ShowHeroStatus(true);
    }
}
