using Gorvath.Engine;

namespace Gorvath;

/// <summary>A piece of equipment that lies on a cell. It goes into the bag.</summary>
public sealed class Equip : GridBase
{
    public EquipAttribute? attr;

    /// <summary>It is shown in some slot: a click on it is not meant for the board.</summary>
    public bool isInSlot = true;
    public required Sprite sprite;

    public override void OnLeftClick()
    {
        if (isInSlot || attr is null || Hero.GetCurHero() is not { } hero) return;
        if (hero.GetEmptyItemCount() == 0)
        {
            Refuse(Localization.Get("at_not_enough_backpack_slot"));
            return;
        }
        Owner.SetActive(false);
        hero.Store(attr);
        AudioManager.GetInstance()?.PlayPickBox();
    }

    public override void OnRightClick() => CommonTooltip.Instance?.ShowEquipDetail(true, attr, attr?.GetPrice() ?? 0);

    protected override void OnStarted() => sprite.SpriteName = attr?.spriteName ?? "";
}
