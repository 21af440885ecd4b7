/*
 * Puts an armor rate on its target once, however many rounds it works, and takes the same amount
 * back at the end.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Its bearer's blows count for more against armor.</summary>
public class ArmorSunderSkill : SkillBase
{
    /// <summary>
    /// The rate now in force; 0 means none. With attr.val at 0.3, the first round makes it 0.3,
    /// later rounds skip the change, and EndWork adds -0.3, which leaves 0.
    /// </summary>
    private float given;

    public ArmorSunderSkill() => isTargetSelf = isTargetActive = true;

    public override bool DoWork()
    {
        if (!base.DoWork()) return false;
        if (given == 0)
        {
            Change(attr.val);
            Log.Info($"{GetType().Name} trigger!");
        }
        return isUsed = true;
    }

    public override void EndWork() => Change(-given);

    private void Change(float rate)
    {
        given += rate;
        target.AttrMaxDebuff(new BaseAttribute { extAttr = new BaseExtAttribute { armorRate = rate } });
    }
}
