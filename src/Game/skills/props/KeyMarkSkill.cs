namespace Gorvath;

/// <summary>Shows who carries keys.</summary>
public sealed class KeyMarkSkill : PropSkillBase
{
    public KeyMarkSkill() => isTargetAll = true;

    public override bool DoWork()
    {
        HelpBehavior.ShowKeys([.. GameData.monsterList.OfType<Monster>().Where(static one => one.isHasKey && one.state == ActorState.eAlive)]);
        return true;
    }
}
