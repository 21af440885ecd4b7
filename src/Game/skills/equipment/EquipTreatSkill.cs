namespace Gorvath;

/// <summary>Heals at once and in each round.</summary>
public sealed class EquipTreatSkill : SkillBase
{
    private const int Least = 10;

    public EquipTreatSkill() => isTargetSelf = isTargetActive = true;

    public override bool DoWork()
    {
        target.RestoreHp(attr.val, Least);
        AudioManager.GetInstance()?.PlayMp2Hp();
        isUsed = true; // the first round counts, too
        return base.DoWork();
    }
}
