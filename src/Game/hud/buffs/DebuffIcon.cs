namespace Gorvath;

public sealed class DebuffIcon : BuffDebuffIconBase
{
    public ActorDebuffState debuffType;

    // Null for a state that is not shown.
    public static string? GetDebuffSpriteNameByType(ActorDebuffState type) => DebuffInfoAttribute.GetInfoByType(type)?.spriteName;

    public static string? GetDebuffName(ActorDebuffState type) => DebuffInfoAttribute.GetInfoByType(type)?.name;

    public static string? GetDeBuffDetail(ActorDebuffState type) => DebuffInfoAttribute.GetInfoByType(type)?.detail;

    public static int GetDebuffCount(ActorDebuffState type) => BuffManagerBase.GetInstance().GetDebuffCount(type);

    public override string? GetSpriteName() => GetDebuffSpriteNameByType(debuffType);

    public override string? GetName() => GetDebuffName(debuffType);

    public override string? GetDetail() => GetDeBuffDetail(debuffType);
}
