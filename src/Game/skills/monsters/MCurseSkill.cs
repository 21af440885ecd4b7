using Gorvath.Engine;

namespace Gorvath;

/// <summary>A curse of which four are harmless. The fifth, while they still run, costs the hero hit points until they end.</summary>
public sealed class MCurseSkill : MonsterSkillImpBase
{
    private const int Harmless = 4;

    private readonly RateLoan cut = new();

    public MCurseSkill() => isTargetActive = true;

    public override bool DoWork()
    {
        if (!base.DoWork()) return false;
        if (!isUsed && !isOverlap) Show(1);
        if (overlapCount > Harmless && !cut.IsGiven)
        {
            cut.Give(target, new BaseExtAttribute { hpRate = -attr.val });
            Log.Info("MCurseSkill trigger!");
        }
        return isUsed = true;
    }

    public override void EndWork()
    {
        Show(0);
        cut.TakeBack();
    }

    private static void Show(int count) => BuffManagerBase.GetInstance().setDeBuff(ActorDebuffState.eTakeAdvantage, count);
}
