namespace Gorvath;

/// <summary>The hero's blows count for more against armor.</summary>
public sealed class EquipSunderArmorSkill : MultiTargetsSkillBase
{
    private float given;

    public EquipSunderArmorSkill() => isTargetSelf = isTargetActive = true;

    public override bool DoWork()
    {
        if (!base.DoWork()) return false;
        if (given == 0 && target is Hero) Change(attr.val);
        return isUsed = true;
    }

    public override void EndWork() => Change(-given);

    private void Change(float rate)
    {
        given += rate;
        target.AttrMaxDebuff(new BaseAttribute { extAttr = new BaseExtAttribute { armorRate = rate } });
    }
}
