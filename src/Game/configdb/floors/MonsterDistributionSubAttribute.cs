/*
 * Links one monster id to a distribution row through main_id.
 */
namespace Gorvath;

public abstract class MonsterDistributionSubAttribute : Clonable
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("main_id")] public int mainId;
    [DBFieldAttr("monster_id")] public int monsterId;
}
