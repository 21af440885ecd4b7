namespace Gorvath;

/// <summary>How a bad state is shown: picture, texts and count. Null for one that is not shown.</summary>
public static class DebuffIcon
{
    public static string? GetDebuffSpriteNameByType(ActorDebuffState type) => DebuffInfoAttribute.GetInfoByType(type)?.spriteName;

    public static string? GetDebuffName(ActorDebuffState type) => DebuffInfoAttribute.GetInfoByType(type)?.name;

    public static string? GetDeBuffDetail(ActorDebuffState type) => DebuffInfoAttribute.GetInfoByType(type)?.detail;

    public static int GetDebuffCount(ActorDebuffState type) => BuffManagerBase.GetInstance().GetDebuffCount(type);
}
