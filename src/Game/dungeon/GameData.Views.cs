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
        var from = FindScene(curSceneType);
        PushStack(from.stack);
        from.scene = curScene;
        foreach (var monster in visiableMonsterList.OfType<Monster>().Where(static one => one.Exists() && one.state != ActorState.eDied).Reverse().ToArray()) monster.Disappear();
        var to = FindScene(type);
        PopStack(to.stack);
        (curScene, curSceneType) = (to.scene, type);
        PlaceBoard();
        CopyEventWorkList(from.stack.eventList, to.stack.eventList);
        SkillUI.ClearSkillRound();
        MaskControl.instance?.Flush();
        AddAutoWork(Hero.GetCurHero());
    }

    public static void PushStack(SceneStack stack)
    {
        stack.monsterList = monsterList;
        stack.visiableMonsterList = visiableMonsterList;
        stack.remoteMonsterList = remoteMonsterList;
        stack.monsterAppearList = monsterAppearList;
        stack.arenaMonsterList = arenaMonsterList;
        stack.puppetList = puppetList;
        stack.maskList = maskList;
        stack.unblockGridList = unblockGridList;
        stack.usableGridList = usableGridList;
        stack.openedGridList = openedGridList;
        stack.skullInfo = skullInfo;
        stack.autoList = autoList;
        stack.eventList = eventList;
        stack.entryVector = entryVector;
        stack.usedBallistaList = BallistaAuxiliary.usedList;
        (stack.gridUsedList, stack.gridEdgeUsedList) = (GridBase.gridUsedList, GridBase.gridEdgeUsedList);
        (stack.remoteMonsterGridList, stack.trapClearGridList) = (GridWork.remoteMonsterGridList, GridWork.trapClearGridList);
        stack.remoteMonsterListBase = Round.Shooters;
        (stack.gridRows, stack.gridCols) = (GameMacro.gridRows, GameMacro.gridCols);
        (stack.doneTexture, stack.maskMatrix) = (MaskControl.instance?.doneTexture, MaskControl.instance?.maskMatrix);
        stack.curSpecialScene = SpecialSceneManager.curSpecialScene;
        Round.Drop();
    }

    public static void PopStack(SceneStack stack)
    {
        monsterList = stack.monsterList;
        visiableMonsterList = stack.visiableMonsterList;
        remoteMonsterList = stack.remoteMonsterList;
        monsterAppearList = stack.monsterAppearList;
        arenaMonsterList = stack.arenaMonsterList;
        puppetList = stack.puppetList;
        maskList = stack.maskList;
        unblockGridList = stack.unblockGridList;
        usableGridList = stack.usableGridList;
        openedGridList = stack.openedGridList;
        skullInfo = stack.skullInfo;
        autoList = stack.autoList;
        eventList = stack.eventList;
        entryVector = stack.entryVector;
        BallistaAuxiliary.usedList = stack.usedBallistaList;
        GridBase.gridUsedList = stack.gridUsedList ?? GridBase.gridUsedList;
        GridBase.gridEdgeUsedList = stack.gridEdgeUsedList ?? GridBase.gridEdgeUsedList;
        GridWork.remoteMonsterGridList = stack.remoteMonsterGridList ?? GridWork.remoteMonsterGridList;
        GridWork.trapClearGridList = stack.trapClearGridList ?? GridWork.trapClearGridList;
        Round.Shooters = stack.remoteMonsterListBase;
        (GameMacro.gridRows, GameMacro.gridCols) = (stack.gridRows, stack.gridCols);
        if (MaskControl.instance is { } fog) (fog.doneTexture, fog.maskMatrix) = (stack.doneTexture ?? fog.doneTexture, stack.maskMatrix ?? fog.maskMatrix);
        SpecialSceneManager.curSpecialScene = stack.curSpecialScene;
        Round.Drop();
    }
}
