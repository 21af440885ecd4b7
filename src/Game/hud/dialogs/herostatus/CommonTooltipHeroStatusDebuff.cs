using Gorvath.Engine;

namespace Gorvath;

public sealed class CommonTooltipHeroStatusDebuff : HeroStatusPanelSelectButton
{
    public required Sprite bgSprite, iconSprite;
    public ActorDebuffState state;

    public void Show(ActorDebuffState shown) => (state, iconSprite.SpriteName) = (shown, DebuffIcon.GetDebuffSpriteNameByType(shown) ?? "");

    public override void Select()
    {
        bgSprite.SpriteName = "button_page_02";
        Tell(DebuffIcon.GetDebuffName(state), DebuffIcon.GetDeBuffDetail(state), DebuffInfoAttribute.GetInfoByType(state) is { showCount: true } ? DebuffIcon.GetDebuffCount(state) : null);
    }

    public override void UnSelect()
    {
        bgSprite.SpriteName = "button_page_01";
        heroStatus.detailLabel.Text = "";
    }
}
