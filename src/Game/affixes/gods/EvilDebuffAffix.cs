/*
 * Acts only when it begins, and names the god as the cause before the life is gone.
 */
namespace Gorvath;

/// <summary>Kills the hero.</summary>
public sealed class EvilDebuffAffix : GodAffixBase
{
    protected override void Apply(int sign)
    {
        if (sign < 0) return;
        GameData.SetHeroDieByGod(GodAttribute.curGod?.name ?? "");
        owner.LoseAllHp();
    }
}
