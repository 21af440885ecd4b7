/*
 * Once its owner has died, strengthens each available monster through SetEffect and then detaches
 * itself.
 */
namespace Gorvath;

/// <summary>A monster whose death makes the others in sight twice as strong.</summary>
public sealed class NecromancerAffix : DiedAffixBase
{
    public override bool AutoWork()
    {
        // While the owner lives the affix stays in place for a later call.
        if (owner.state != ActorState.eDied) return true;
        foreach (var monster in GameData.GetAvailableMonsterList()) SetEffect(monster);
        UnInit();
        return true;
    }

    public static void SetEffect(Monster monster)
    {
        // The bonus equals what the monster has at this moment: Hp 30 adds 30. One in
        // eAtkCanNotBeUp gains no damage but still gains hit points.
        int more = monster.IsHasBehaviorState(ActorBehaviorState.eAtkCanNotBeUp) ? 0 : monster.GetDamgeVal();
        monster.AttrMaxEnhance(new BaseAttribute { hp = monster.Hp, extAttr = { dmgExtra = more } }, true);
        monster.AddBuffState(ActorBuffState.eAtkUp);
        monster.AddBuffState(ActorBuffState.eHpUp);
    }
}
