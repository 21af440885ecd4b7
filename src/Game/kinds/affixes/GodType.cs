/*
 * Numbers the gods 1 to 9, in the same order as GodDebuffType.
 */
namespace Gorvath;

public enum GodType
{
    eUnkonw = 0,
    eGodOfRock,
    eGodOfContract,
    eGodOfRevenge,
    eGodOfMagic,
    eGodOfGoblin,
    eGodOfCure,
    eGodOfCombat,
    eGodOfDesolation,
    eGodOfEvil,
    eMax,
}
