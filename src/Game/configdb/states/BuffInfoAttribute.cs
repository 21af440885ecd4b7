/*
 * Binds the buff table to ActorBuffState; an unloaded map or absent state gives null.
 */
namespace Gorvath;

[DBTableAttr("buff_templete")]
public sealed class BuffInfoAttribute : StateInfoAttribute<BuffInfoAttribute, ActorBuffState>
{
    public static BuffInfoAttribute? GetInfoByType(ActorBuffState type) => GameData.buffAttrInfos?.GetValueOrDefault(type);
}
