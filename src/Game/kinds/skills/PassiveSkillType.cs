/*
 * Numbers passive skills without gaps from 1 to 13; eBloodGift = 10 continues the count, and eMax
 * is 14.
 */
namespace Gorvath;

public enum PassiveSkillType
{
    eUnknow = 0,
    eBloodEnhance,
    eLifeRestore,
    eLifeRestoreByRate,
    eManaRestore,
    eTrapClean,
    eTrapMark,
    eWitchDmgEnhance,
    eRestoreHpByUseProp,
    eSoulMaxUp,
    eBloodGift = 10,
    eRestoreArmor,
    eDmg2Hp,
    eAtkUpBySkull,
    eMax,
}
