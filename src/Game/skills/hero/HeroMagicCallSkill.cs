using Gorvath.Engine;

namespace Gorvath;

/// <summary>Calls a decoy that takes the blows meant for him. There is one at a time.</summary>
public sealed class HeroMagicCallSkill : HeroSelfSkill
{
    public static Puppet? puppet;

    public HeroMagicCallSkill() => worksAtOnce = true;

    /// <summary>Without a decoy there is nothing to run.</summary>
    public override bool CheckWork() => base.CheckWork() && (!isUsed || puppet.OrNone() is { state: not ActorState.eDied });

    public override void EndWork() => Dismiss();

    /// <summary>A decoy needs a place to stand.</summary>
    protected override bool IsOfUse(Hero hero) => GameData.usableGridList.Count > 0;

    protected override void Apply()
    {
        Dismiss();
        puppet = Puppet.StandFor(Me);
        if (puppet != null) puppet.diedHandler = UnInit;
    }

    private static void Dismiss()
    {
        if (puppet.OrNone() is { } old)
        {
            old.Owner.SetActive(false);
            GameData.puppetList.Remove(old);
            old.LeaveCell();
        }
        puppet = null;
    }
}
