namespace Gorvath;

public enum AuxiliaryType
{
    eUnknow = 0,
    eEtchCleaner,
    eArmorCleaner,
    eArmorMender,
    eTent,
    eCurseCleaner,
    eAtkRobot,
    eMonsterCleaner,
    eTombstone,
    eBallista,
    eLifeTemple = 10,
    eManaTemple,
    eLukyTemple,
    eWealthTemple,
    eResistTemple,
    eLifeIdol,
    eMagicIdol,
    eTotem,
    eTemple,
    eMax,
}
