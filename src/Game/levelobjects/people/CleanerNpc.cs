using Gorvath.Engine;

namespace Gorvath;

/// <summary>Helps the hero to leave his god unpunished.</summary>
public sealed class CleanerNpc : GridBase
{
    public required Sprite sprite;

    protected override string About => "bt_npc_cleanner";

    public override void OnLeftClick() => GodAttribute.curGod?.BetrayalByNoDebuff();

    protected override void OnStarted() => OpenAround();
}
