using Gorvath.Engine;

namespace Gorvath;

public sealed class CommonTooltipHeroStatusBuff : HeroStatusPanelSelectButton
{
    public required Sprite bgSprite, iconSprite;
    public ActorBuffState state;

    public void Show(ActorBuffState shown) => (state, iconSprite.SpriteName) = (shown, BuffIcon.GetBuffSpriteNameByType(shown) ?? "");

    public override void Select()
    {
        bgSprite.SpriteName = "button_page_02";
        Tell(BuffIcon.GetBuffName(state), BuffIcon.GetBuffDetail(state), BuffInfoAttribute.GetInfoByType(state) is { showCount: true } ? BuffIcon.GetBuffCount(state) : null);
    }

    public override void UnSelect()
    {
        bgSprite.SpriteName = "button_page_01";
        heroStatus.detailLabel.Text = "";
    }
}
