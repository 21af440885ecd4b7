namespace Gorvath;

public abstract class InteractiveDownthrowAttribute : DbObjectBase<InteractiveDownthrowAttr>
{
    public static InteractiveAttribute? GetTypeListByFloor(int index)
    {
        var plan = GetDataFromDb([new TripleItem("min_floor", "<=", $"{index}"), new TripleItem("max_floor", ">=", $"{index}")])?[0];
        if (plan is null) return null;
        plan.subAuxiliaryTypeList = InteractiveSubAuxiliaryDownthrowAttribute.GetTypeListByMainId(plan.id);
        plan.subTrapTypeList = InteractiveSubTrapDownthrowAttribute.GetTypeListByMainId(plan.id);
        plan.subTerrainTypeList = InteractiveSubTerrainDownthrowAttribute.GetTypeListByMainId(plan.id);
        return plan;
    }
}
