/*
 * Lets the hero drop his present god by way of a dialog. A left click refuses when he has none;
 * else it asks the question with this object as the target, and the answer comes back through
 * OnHintButtonClick.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Helps the hero to leave his god unpunished.</summary>
public sealed class CleanerNpc : GridBase, IHintTarget
{
    public required Sprite sprite;

    protected override string About => "bt_npc_cleanner";

    public override void OnLeftClick()
    {
        if (GodAttribute.curGod is not { } god)
        {
            Refuse(Localization.Get("at_no_god_to_leave"));
            return;
        }
        string question = $"{Detail}\n\n[93AEBA]{god.name}{GameData.Colon}{god.buffList.FirstOrDefault()?.detail}[-]";
        CommonTooltip.Instance?.ShowHintTip(
            true, Localization.Get(About), question, Localization.Get("cm_confirm"), Localization.Get("cm_cancel"), this, isLoss: true);
    }

    /// <summary>The answer: 0 leaves the god.</summary>
    public void OnHintButtonClick(int index)
    {
        // The god is read again here and held in a local, so the toast can still name him after
        // the betrayal.
        if (index != 0 || GodAttribute.curGod is not { } left) return;
        left.BetrayalByNoDebuff();
        AudioManager.GetInstance()?.PlayCurseCleannerUse();
        CommonTooltip.Instance?.ShowToast(string.Format(Localization.Get("at_god_left"), left.name), 3, false);
    }

    protected override void OnStarted() => OpenAround();
}
