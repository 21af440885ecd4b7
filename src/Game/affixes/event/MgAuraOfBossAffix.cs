/*
 * Applies the rate to the boss's mgRate; the negated rate undoes it.
 */
namespace Gorvath;

public sealed class MgAuraOfBossAffix : BossAuraAffixBase
{
    protected override void SetEffect(MonsterBase monster, float rate) => monster.AttrMaxEnhance(new BaseAttribute { extAttr = { mgRate = rate } }, true);
}
