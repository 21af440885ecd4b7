/*
 * Applies the rate to a monster's attack; a positive one also sets eAtkUp, any other removes it.
 */
namespace Gorvath;

public sealed class AtkAuraOfBossAffix : BossAuraAffixBase
{
    protected override void SetEffect(MonsterBase monster, float rate)
    {
        monster.AttrMaxEnhance(new BaseAttribute { extAttr = { atkRate = rate } }, true);
        if (rate > 0) monster.AddBuffState(ActorBuffState.eAtkUp);
        else monster.RemoveBuffState(ActorBuffState.eAtkUp);
    }
}
