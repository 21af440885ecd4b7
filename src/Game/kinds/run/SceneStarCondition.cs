/*
 * Names what earns a star; unset means eUnGetable, while eNone is 7.
 */
namespace Gorvath;

public enum SceneStarCondition
{
    eUnGetable,
    eReach,
    eKillAllMonsterBefore,
    eDoNotUseRelive,
    eKillAllMonsterAndDoNotUseProp,
    eKillAllMonsterAndDoNotUseRelive,
    eKillCurrentBoss,
    eNone,
}
