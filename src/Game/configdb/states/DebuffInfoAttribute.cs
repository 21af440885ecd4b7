/*
 * Binds the debuff table to ActorDebuffState; an unloaded map or absent state gives null.
 */
namespace Gorvath;

[DBTableAttr("debuff_templete")]
public sealed class DebuffInfoAttribute : StateInfoAttribute<DebuffInfoAttribute, ActorDebuffState>
{
    public static DebuffInfoAttribute? GetInfoByType(ActorDebuffState type) => GameData.debuffAttrInfos?.GetValueOrDefault(type);
}
