namespace Gorvath;

/// <summary>Some kills mend the armor, also beyond its maximum.</summary>
public sealed class HeroRestoreArmorSkill : KillAffixBase
{
    private const float triggerRate = 0.2f;
    private const int effectVal = 5;

    protected override void Reward()
    {
        if (CommonUtils.CheckRate(triggerRate)) owner.ForceRestoreArmor(effectVal);
    }
}
