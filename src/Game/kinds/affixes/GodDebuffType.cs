/*
 * Names each god's debuff under that god's number in GodType: eDebuffOfMagic and eGodOfMagic are
 * both 4.
 */
namespace Gorvath;

public enum GodDebuffType
{
    eUnkonw = 0,
    eDebuffOfRock,
    eDebuffOfContract,
    eDebuffOfRevenge,
    eDebuffOfMagic,
    eDebuffOfGoblin,
    eDebuffOfCure,
    eDebuffOfCombat,
    eDebuffOfDesolation,
    eDebuffOfEvil,
    eMax,
}
