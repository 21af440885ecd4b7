/*
 * Tells whether a prop or a skill uses the direction layer; unset means neither.
 */
namespace Gorvath;

public enum DirectionLayerSkillType
{
    eNone,
    eProp,
    eSkill,
}
