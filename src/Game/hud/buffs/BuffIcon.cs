namespace Gorvath;

public sealed class BuffIcon : BuffDebuffIconBase
{
    public ActorBuffState buffType;

    // Null for a state that is not shown.
    public static string? GetBuffSpriteNameByType(ActorBuffState type) => BuffInfoAttribute.GetInfoByType(type)?.spriteName;

    public static string? GetBuffName(ActorBuffState type) => BuffInfoAttribute.GetInfoByType(type)?.name;

    public static string? GetBuffDetail(ActorBuffState type) => BuffInfoAttribute.GetInfoByType(type)?.detail;

    public static int GetBuffCount(ActorBuffState type) => BuffManagerBase.GetInstance().GetBuffCount(type);

    public override string? GetSpriteName() => GetBuffSpriteNameByType(buffType);

    public override string? GetName() => GetBuffName(buffType);

    public override string? GetDetail() => GetBuffDetail(buffType);
}
