namespace Gorvath;

/// <summary>Calls a decoy that takes the blows meant for the hero. It needs a free cell.</summary>
public sealed class SneerPuppetCallSkill : HeroPropSkill
{
    public override bool CheckIsTrigger(ref string tips) => base.CheckIsTrigger(ref tips) && GameData.usableGridList.Count > 0;

    protected override void Work(Hero hero)
    {
        if (Puppet.StandFor(hero) is { } puppet) puppet.diedHandler = puppet.LeaveCell;
    }
}
