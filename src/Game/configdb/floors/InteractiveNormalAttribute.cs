namespace Gorvath;

public abstract class InteractiveNormalAttribute : DbObjectBase<InteractiveNormalAttr>
{
    public static InteractiveAttribute? GetTypeListByFloor(int index)
    {
        var plan = GetDataFromDb([new TripleItem("min_floor", "<=", $"{index}"), new TripleItem("max_floor", ">=", $"{index}"), new TripleItem("scene_mode", "=", $"{GameData.sceneMode}")])?[0];
        if (plan is null) return null;
        plan.subAuxiliaryTypeList = InteractiveSubAuxiliaryNormalAttribute.GetTypeListByMainId(plan.id);
        plan.subTrapTypeList = InteractiveSubTrapNormalAttribute.GetTypeListByMainId(plan.id);
        plan.subTerrainTypeList = InteractiveSubTerrainNormalAttribute.GetTypeListByMainId(plan.id);
        return plan;
    }
}
