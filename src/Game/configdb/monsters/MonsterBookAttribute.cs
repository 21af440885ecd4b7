namespace Gorvath;

/// <summary>A kind of monster that the player has met.</summary>
[DBTableAttr("monster_book")]
public sealed class MonsterBookAttribute : DbObjectBase<MonsterBookAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("monster_id")] public int monsterId;
}
