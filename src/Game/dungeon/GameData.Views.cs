using Gorvath.Engine;

namespace Gorvath;

// A floor can have side levels. One board is shown at a time; the others keep all that is theirs in a stack of their own.
public static partial class GameData
{
    /// <summary>The boards of this floor that the hero has seen.</summary>
    public static readonly Dictionary<SceneType, SceneInfo> sceneInfoMap = [];

    public static SceneInfo AddScene(SceneType type, SceneObject? scene) => sceneInfoMap[type] = new SceneInfo { type = type, scene = scene };

    public static SceneInfo FindScene(SceneType type) => sceneInfoMap.GetValueOrDefault(type) ?? AddScene(type, null);

    public static bool IsSceneExist(SceneType type) => sceneInfoMap.ContainsKey(type);

    /// <summary>
    /// Puts the present board aside and takes up another one. The caller hides and shows their roots. Monsters in view leave the
    /// play here, and come back by themselves when they are seen again.
    /// </summary>
    public static void ChangeScene(SceneType type)
    {
        ClearDirectionLayer();
        SkillUI.UnInitSkill();
        if (type == SceneType.eMain) LeaveSide();
        var from = FindScene(curSceneType);
        PushStack(from.stack);
        from.scene = curScene;
        var living = visiableMonsterList.OfType<Monster>().Where(static one => one.Exists() && one.state != ActorState.eDied);
        foreach (var monster in living.Reverse().ToArray())
        {
            monster.Disappear();
            usableGridList.Remove(monster.matrixPos); // it comes back there
        }
        var to = FindScene(type);
        PopStack(to.stack);
        (curScene, curSceneType) = (to.scene, type);
        PlaceBoard();
        bossEntry.OrNone()?.SetActive(type == SceneType.eMain); // it lies on the hero's layer, not on the floor's
        CopyEventWorkList(from.stack.eventList, to.stack.eventList);
        SkillUI.ClearSkillRound();
        MaskControl.instance?.Flush();
        AddAutoWork(Hero.GetCurHero());
    }

    public static void PushStack(SceneStack stack) => Exchange(stack, default);

    public static void PopStack(SceneStack stack) => Exchange(stack, new BothWays(IsBack: true));

    /// <summary>Nothing of a side level goes on without him: neither its sinking floor nor its music. What he was given there is lost.</summary>
    private static void LeaveSide()
    {
        SubScene.UninitWork();
        Gifts.LeaveSide();
        AudioManager.GetInstance()?.ResumeBGOutSubscene();
    }

    private static void Exchange(SceneStack stack, BothWays way)
    {
        monsterList = way.Of(monsterList, ref stack.monsterList);
        visiableMonsterList = way.Of(visiableMonsterList, ref stack.visiableMonsterList);
        remoteMonsterList = way.Of(remoteMonsterList, ref stack.remoteMonsterList);
        monsterAppearList = way.Of(monsterAppearList, ref stack.monsterAppearList);
        arenaMonsterList = way.Of(arenaMonsterList, ref stack.arenaMonsterList);
        puppetList = way.Of(puppetList, ref stack.puppetList);
        maskList = way.Of(maskList, ref stack.maskList);
        gridList = way.Of(gridList, ref stack.gridList);
        unblockGridList = way.Of(unblockGridList, ref stack.unblockGridList);
        usableGridList = way.Of(usableGridList, ref stack.usableGridList);
        openedGridList = way.Of(openedGridList, ref stack.openedGridList);
        skullInfo = way.Of(skullInfo, ref stack.skullInfo);
        autoList = way.Of(autoList, ref stack.autoList);
        eventList = way.Of(eventList, ref stack.eventList);
        entryVector = way.Of(entryVector, ref stack.entryVector);
        holeVector = way.Of(holeVector, ref stack.holeVector);
        BallistaAuxiliary.usedList = way.Of(BallistaAuxiliary.usedList, ref stack.usedBallistaList);
        GridBase.gridUsedList = way.OfKept(GridBase.gridUsedList, ref stack.gridUsedList);
        GridBase.gridEdgeUsedList = way.OfKept(GridBase.gridEdgeUsedList, ref stack.gridEdgeUsedList);
        GridWork.remoteMonsterGridList = way.OfKept(GridWork.remoteMonsterGridList, ref stack.remoteMonsterGridList);
        GridWork.trapClearGridList = way.OfKept(GridWork.trapClearGridList, ref stack.trapClearGridList);
        Round.Shooters = way.Of(Round.Shooters, ref stack.remoteMonsterListBase);
        GameMacro.gridRows = way.Of(GameMacro.gridRows, ref stack.gridRows);
        GameMacro.gridCols = way.Of(GameMacro.gridCols, ref stack.gridCols);
        WallFactory.topList = way.Of(WallFactory.topList, ref stack.topList);
        WallFactory.bottomList = way.Of(WallFactory.bottomList, ref stack.bottomList);
        WallFactory.leftList = way.Of(WallFactory.leftList, ref stack.leftList);
        WallFactory.rightList = way.Of(WallFactory.rightList, ref stack.rightList);
        WallFactory.leftTop = way.Of(WallFactory.leftTop, ref stack.leftTop);
        WallFactory.rightTop = way.Of(WallFactory.rightTop, ref stack.rightTop);
        WallFactory.leftBottom = way.Of(WallFactory.leftBottom, ref stack.leftBottom);
        WallFactory.rightBottom = way.Of(WallFactory.rightBottom, ref stack.rightBottom);
        SpecialSceneManager.curSpecialScene = way.Of(SpecialSceneManager.curSpecialScene, ref stack.curSpecialScene);
        if (MaskControl.instance is { } fog)
        {
            fog.doneTexture = way.OfKept(fog.doneTexture, ref stack.doneTexture);
            fog.maskMatrix = way.OfKept(fog.maskMatrix, ref stack.maskMatrix);
        }
        Round.Drop();
    }
}
