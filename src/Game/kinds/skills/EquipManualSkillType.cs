/*
 * Names the skills that equipment lets the hero use, 1 to 15; eThunder is pinned to 10.
 */
namespace Gorvath;

public enum EquipManualSkillType
{
    eUnknow = 0,
    eHpToMp,
    eMpToHp,
    eDodge,
    eDefend,
    eTreat,
    eTreatPlus,
    eCurse,
    eDeadCall,
    eFire,
    eThunder = 10,
    eFrost,
    ePoison,
    eHit,
    eResistEnhance,
    eSunderArmor,
    eMax,
}
