namespace Gorvath;

/// <summary>Shows who carries keys.</summary>
public sealed class KeyMarkSkill : PropSkillBase
{
    public KeyMarkSkill() => isTargetAll = true;

    public override bool DoWork()
    {
        List<Monster> owners = [.. GameData.monsterList.OfType<Monster>().Where(static one => one.isHasKey && one.state == ActorState.eAlive)];
        HelpBehavior.ShowKeys(owners);
        if (owners.Count == 0) CommonTooltip.Instance?.ShowToast(Localization.Get("at_no_key_carried"), 3, false);
        return true;
    }
}
