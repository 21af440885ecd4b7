namespace Gorvath;

/// <summary>How a good state is shown: picture, texts and count. Null for one that is not shown.</summary>
public static class BuffIcon
{
    public static string? GetBuffSpriteNameByType(ActorBuffState type) => BuffInfoAttribute.GetInfoByType(type)?.spriteName;

    public static string? GetBuffName(ActorBuffState type) => BuffInfoAttribute.GetInfoByType(type)?.name;

    public static string? GetBuffDetail(ActorBuffState type) => BuffInfoAttribute.GetInfoByType(type)?.detail;

    public static int GetBuffCount(ActorBuffState type) => BuffManagerBase.GetInstance().GetBuffCount(type);
}
