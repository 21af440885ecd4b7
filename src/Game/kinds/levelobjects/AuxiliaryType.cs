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

    /// <summary>In a plan any one of the temples; on the board the altar, which is the rarest of them.</summary>
    eTemple,
    eMax,
}
