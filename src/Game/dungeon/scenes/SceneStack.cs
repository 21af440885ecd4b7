using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// All that belongs to one board, kept while the hero is on another. It holds the lists themselves, no copies. What is null
/// was never kept: the present one stays then.
/// </summary>
public sealed class SceneStack
{
    public List<MonsterBase> monsterList = [], visiableMonsterList = [], arenaMonsterList = [], remoteMonsterListBase = [];
    public List<Monster> remoteMonsterList = [];
    public List<MonsterType> monsterAppearList = [];
    public List<Puppet> puppetList = [];
    public int curMonsterCount;

    public List<bool[]> gridList = [];
    public List<MaskGrid> unblockGridList = [];
    public List<Vector2> usableGridList = [], openedGridList = [];
    public List<Vector2>? remoteMonsterGridList, trapClearGridList;
    public List<ToolTipAlignType>? gridEdgeUsedList;
    public float[,]? gridUsedList;
    public bool[,]? skullInfo;
    public int gridRows, gridCols;

    /// <summary>Those who take rounds, and the affixes that work in every event pass.</summary>
    public List<Actor> autoList = [];
    public List<AffixSkillBase> eventList = [];
    public List<BallistaAuxiliary> usedBallistaList = [];

    /// <summary>The pieces of the four walls, and the corners.</summary>
    public List<SceneObject> topList = [], bottomList = [], leftList = [], rightList = [];
    public SceneObject? leftTop, rightTop, leftBottom, rightBottom;

    /// <summary>The fog.</summary>
    public PixelTexture? doneTexture;
    public bool[,]? maskMatrix;

    /// <summary>How many monsters hold each aura or lock.</summary>
    public int armorAllMonsterRefCount, atkAuraRefCount, exitGuardRefCount, guardAllMonsterRefCount, hitRateDecRefCount, hpRestoreLockRefCount,
        hurtAuraRefCount, lifeAuraRefCount, magicBottleLockRefCount, mbRestoreLockRefCount, mgAuraRefCount, mgSunderRefCount, mpRestoreLockRefCount,
        resistAuraRefCount, skillLockRefCount;
    public bool isLockAllGrids;

    public SpecialSceneAttribute? curSpecialScene;
}
