namespace Gorvath;

/// <summary>Restores mana; large and small ones differ in their rows.</summary>
public sealed class MagicBottleSkill : PropSkillBase
{
    public MagicBottleSkill() => isTargetSelf = true;

    public override bool DoWork()
    {
        base.DoWork();
        target?.RestoreMagic((int)attr!.effectVal);
        return true;
    }
}
