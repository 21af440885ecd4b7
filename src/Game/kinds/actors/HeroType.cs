/*
 * Numbers the heroes from 1 to 15; one more inserted before ePaladin would make eDruid 10 too.
 */
namespace Gorvath;

public enum HeroType
{
    eUnknow = 0,
    eArcher,
    eMonk,
    eMage,
    eThief,
    eSoldier,
    eWitch,
    eVampire,
    eAdventurer,
    eDruid,
    ePaladin = 10,
    eCook,
    eDragonMen,
    eSuccubus,
    eMorte,
    eCollector,
    eMax,
}
