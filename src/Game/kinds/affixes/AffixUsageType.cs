/*
 * Names the moments at which an affix can act; eLevelLoad is pinned to 10, just where counting
 * puts it.
 */
namespace Gorvath;

public enum AffixUsageType
{
    eUnknow = 0,
    eAttribute,
    eGridTurnOver,
    eGridRound,
    eRound,
    eCombatBeforeAttack,
    eCombatAttack,
    eCombatBeforeBeAttack,
    eCombatBeAttack,
    eDied,
    eLevelLoad = 10,
    eEquipReplace,
    eEvent,
    eMax,
}
