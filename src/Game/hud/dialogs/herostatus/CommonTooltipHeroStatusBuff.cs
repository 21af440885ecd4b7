/*
 * Stands for one buff on the hero's sheet: Show stores the state with its icon, and Select later
 * builds the explanation from that stored state.
 */
using Gorvath.Engine;

namespace Gorvath;

public sealed class CommonTooltipHeroStatusBuff : HeroStatusPanelSelectButton
{
    public required Sprite bgSprite, iconSprite;
    public ActorBuffState state;

    protected override Sprite Ground => bgSprite;

    public void Show(ActorBuffState shown) => (state, iconSprite.SpriteName) = (shown, BuffIcon.GetBuffSpriteNameByType(shown) ?? "");

    public override void Select()
    {
        base.Select();
        // Without showCount in its info, or without any info, the count is null and Tell leaves it
        // out.
        bool isCounted = BuffInfoAttribute.GetInfoByType(state) is { showCount: true };
        Tell(BuffIcon.GetBuffName(state), BuffIcon.GetBuffDetail(state), isCounted ? BuffIcon.GetBuffCount(state) : null);
    }
}
