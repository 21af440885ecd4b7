using Gorvath.Engine;

namespace Gorvath;

/// <summary>Helps the hero to leave his god unpunished.</summary>
public sealed class CleanerNpc : GridBase
{
    public required Sprite sprite;

    public override void OnLeftClick() => GodAttribute.curGod?.BetrayalByNoDebuff();

    public override void OnRightClick() =>
        CommonTooltip.Instance?.ShowBattleItem(true, Localization.Get("bt_npc_cleanner"), Localization.Get("bt_npc_cleanner_detail"), sprite.SpriteName);

    protected override void OnStarted() => OpenAround();
}
