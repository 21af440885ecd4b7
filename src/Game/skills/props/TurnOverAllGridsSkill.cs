namespace Gorvath;

/// <summary>Is to open the whole floor. So far it only asks whether there is something to open.</summary>
public sealed class TurnOverAllGridsSkill : PropSkillBase
{
    public TurnOverAllGridsSkill() => isTargetSelf = true;

    public override bool CheckIsTrigger(ref string tips)
    {
        if (!base.CheckIsTrigger(ref tips)) return false;
        if (GridWork.GetAllGridList().Count > 0) return true;
        tips = Localization.Get("ppc_turnover_all");
        return false;
    }
}
