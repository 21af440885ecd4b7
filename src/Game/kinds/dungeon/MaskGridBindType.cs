/*
 * Names what can be bound to a covered cell; eNpc is pinned to 10, so a member inserted before it
 * would make eGod 10 as well.
 */
namespace Gorvath;

public enum MaskGridBindType
{
    eUnknow = 0,
    eMonster,
    eDoor,
    eSavior,
    eSubSceneCommon,
    eSubSceneCarnival,
    eSubSceneTurnOver,
    eSubSceneArena,
    eMainScene,
    eGod,
    eNpc = 10,
    eEventNpc,
    eConquer,
    eTerrain,
    eTrap,
    eBlood,
    eAuxiliary,
    eTombStone,
    eHint,
    eProp,
    eMax,
}
