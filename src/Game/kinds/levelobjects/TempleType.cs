/*
 * Names the temples; eLife is 1 here, but eLifeTemple is 10 in AuxiliaryType.
 */
namespace Gorvath;

public enum TempleType
{
    eUnknow,
    eLife,
    eMana,
    eRune,
    eMoney,
    eResist,
    eMax,
}
