namespace Gorvath;

public abstract class InteractiveInfiniteAttribute : DbObjectBase<InteractiveInfiniteAttr>
{
    public static InteractiveAttribute? GetTypeListByFloor(int index)
    {
        var plan = GetDataFromDb([new TripleItem("min_floor", "<=", $"{index}"), new TripleItem("max_floor", ">=", $"{index}")])?[0];
        if (plan is null) return null;
        plan.subAuxiliaryTypeList = InteractiveSubAuxiliaryInfiniteAttribute.GetTypeListByMainId(plan.id);
        plan.subTrapTypeList = InteractiveSubTrapInfiniteAttribute.GetTypeListByMainId(plan.id);
        plan.subTerrainTypeList = InteractiveSubTerrainInfiniteAttribute.GetTypeListByMainId(plan.id);
        return plan;
    }
}
