using Gorvath.Engine;

namespace Gorvath;

/// <summary>Breaks a share of the hero's armor. Nobody mends it; while it runs, there is no second time.</summary>
public sealed class MArmorSunderSkill : MonsterSkillImpBase
{
    public MArmorSunderSkill() => isTargetActive = isClearByLevel = true;

    public override bool DoWork()
    {
        if (!base.DoWork()) return false;
        if (!isUsed && !isOverlap)
        {
            target.LoseArmorByRate(attr.val);
            Log.Info("ArmorSunderSkill trigger!");
            SkillFxManager.ShowShieldBrokenFx();
        }
        return isUsed = true;
    }
}
