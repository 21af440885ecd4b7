namespace Gorvath;

/// <summary>Knows one of the traps on each floor.</summary>
public sealed class HeroTrapMarkSkill : LevelLoadAffixBase
{
    public HeroTrapMarkSkill() => isTargetSelf = true;

    public override bool IsForFloor => true;

    public override bool AutoWork()
    {
        HelpBehavior.GetInstance()?.ShowTraps([.. GridWork.GetGridListByBindType(MaskGridBindType.eTrap).Take(1)]);
        return true;
    }
}
