using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// All that belongs to one board, kept while the hero is on another. It holds the lists themselves, no copies. What is null
/// was never kept: the present one stays then. Auras and locks need no place here: their carriers leave with the board, and
/// count themselves anew when they come back.
/// </summary>
public sealed class SceneStack
{
    public List<MonsterBase> monsterList = [], visiableMonsterList = [], arenaMonsterList = [], remoteMonsterListBase = [];
    public List<Monster> remoteMonsterList = [];
    public List<MonsterType> monsterAppearList = [];
    public List<Puppet> puppetList = [];

    public List<MaskGrid> maskList = [], unblockGridList = [];
    public List<Vector2> usableGridList = [], openedGridList = [];
    public List<Vector2>? remoteMonsterGridList, trapClearGridList;
    public List<ToolTipAlignType>? gridEdgeUsedList;
    public float[,]? gridUsedList;
    public bool[,]? skullInfo;
    public List<bool[]> gridList = [];
    public int gridRows, gridCols;

    /// <summary>The pieces of its wall.</summary>
    public List<SceneObject> topList = [], bottomList = [], leftList = [], rightList = [];
    public SceneObject? leftTop, rightTop, leftBottom, rightBottom;

    /// <summary>Where the hero came in: ranged monsters there are always in reach.</summary>
    public Vector2 entryVector;

    public Vector2? holeVector;

    /// <summary>Those who take rounds, and the affixes that work in every event pass.</summary>
    public List<Actor> autoList = [];
    public List<AffixSkillBase> eventList = [];
    public List<BallistaAuxiliary> usedBallistaList = [];

    /// <summary>The fog.</summary>
    public PixelTexture? doneTexture;
    public bool[,]? maskMatrix;

    public SpecialSceneAttribute? curSpecialScene;
}
