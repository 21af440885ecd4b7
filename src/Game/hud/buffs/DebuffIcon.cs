namespace Gorvath;

/// <summary>How a bad state is shown: picture, texts and count. Null for one that is not shown.</summary>
public static class DebuffIcon
{
    /// <summary>What stays with him until a healer takes it away.</summary>
    public static readonly ActorDebuffState[] Curable = [ActorDebuffState.eCurse, ActorDebuffState.eEtch, ActorDebuffState.eWeaken, ActorDebuffState.ePoison];

    public static string? GetDebuffSpriteNameByType(ActorDebuffState type) => DebuffInfoAttribute.GetInfoByType(type)?.spriteName;

    public static string? GetDebuffName(ActorDebuffState type) => DebuffInfoAttribute.GetInfoByType(type)?.name;

    /// <summary>The icon counts doses; what they come to stands here.</summary>
    public static string? GetDeBuffDetail(ActorDebuffState type) =>
        DebuffInfoAttribute.GetInfoByType(type) is { } row ? string.Format(row.detail, SumOf(type)) : null;

    public static int GetDebuffCount(ActorDebuffState type) => BuffManagerBase.GetInstance().GetDebuffCount(type);

    private static int SumOf(ActorDebuffState type) => Math.Abs(type switch
    {
        ActorDebuffState.eEtch => EtchAffix.etchVal,
        ActorDebuffState.eCurse => CurseAffix.curseVal,
        ActorDebuffState.eWeaken => WeakenAffix.weakenVal,
        _ => 0,
    });
}
