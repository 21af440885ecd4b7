/*
 * Stands for one debuff on the hero's sheet, the counterpart of the buff's button with lookups of
 * its own: Show keeps the state, from which Select reads name, detail and count.
 */
using Gorvath.Engine;

namespace Gorvath;

public sealed class CommonTooltipHeroStatusDebuff : HeroStatusPanelSelectButton
{
    public required Sprite bgSprite, iconSprite;
    public ActorDebuffState state;

    protected override Sprite Ground => bgSprite;

    public void Show(ActorDebuffState shown) => (state, iconSprite.SpriteName) = (shown, DebuffIcon.GetDebuffSpriteNameByType(shown) ?? "");

    public override void Select()
    {
        base.Select();
        // The pattern also fails when there is no info, so such a debuff is told without a number.
        bool isCounted = DebuffInfoAttribute.GetInfoByType(state) is { showCount: true };
        Tell(DebuffIcon.GetDebuffName(state), DebuffIcon.GetDeBuffDetail(state), isCounted ? DebuffIcon.GetDebuffCount(state) : null);
    }
}
