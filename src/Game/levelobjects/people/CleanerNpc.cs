using Gorvath.Engine;

namespace Gorvath;

/// <summary>Helps the hero to leave his god unpunished.</summary>
public sealed class CleanerNpc : GridBase
{
    public required Sprite sprite;

    protected override string About => "bt_npc_cleanner";

    public override void OnLeftClick()
    {
        if (GodAttribute.curGod is not { } left)
        {
            Refuse(Localization.Get("at_no_god_to_leave"));
            return;
        }
        left.BetrayalByNoDebuff();
        AudioManager.GetInstance()?.PlayCurseCleannerUse();
        CommonTooltip.Instance?.ShowToast(string.Format(Localization.Get("at_god_left"), left.name), 3, false);
    }

    protected override void OnStarted() => OpenAround();
}
