/*
 * Decides whether a dead monster leaves a stone, and puts it on the monster's cell. SearchMV picks
 * the chances by the monster's rank, CheckDrop draws grade and kind from them, and DropMorvane
 * builds the object.
 */
using Gorvath.Engine;

namespace Gorvath;

// What dead monsters leave.
public static partial class MorvaneManager
{
    /// <summary>True when the monster leaves a stone instead of a box.</summary>
    public static bool SearchMV(MonsterBase monster)
    {
        var floor = GameData.sceneMonsterAttr;
        // A boss's sub-monster ends at null, and so does a floor without monster data: neither
        // drops a stone.
        int? chances = monster.monsterLvlType switch
        {
            MonsterLevelType.eNormal => floor?.mvId,
            MonsterLevelType.eElite => floor?.eliteMvId,
            MonsterLevelType.eBoss when !monster.isBossSubMonster => floor?.bossMvId,
            _ => null,
        };
        return chances is { } id && CheckDrop(monster, MVAttribute.GetById(id));
    }

    /// <summary>A draw of exactly 0 drops nothing.</summary>
    public static bool CheckDrop(MonsterBase monster, MVAttribute? attr)
    {
        if (attr is null) return false;
        float rate = GameData.isBanCarryover ? 0 : GameData.extraDropRate;
        // The empty share shrinks as rate and multiplier grow. With rate 0.5, multiplier 2 and
        // base 100 it is 25; with copper 50, silver 20 and gold 5 the total is 100 and the bounds
        // are 0.5, 0.7 and 0.75. A draw of 0.6 gives silver, 0.8 nothing.
        int none = (int)MathF.Floor((1 - rate) / GameData.morvaneExtraDropMulti * attr.mvNodropBase);
        float total = attr.mvCopperDropBase + attr.mvSliverDropBase + attr.mvGoldDropBase + none;
        if (total <= 0) return false;
        float draw = Chance.Rules.Fraction(), copper = attr.mvCopperDropBase / total;
        float silver = copper + attr.mvSliverDropBase / total, gold = silver + attr.mvGoldDropBase / total;
        if (draw <= 0 || draw > gold) return false;
        DropMorvane(monster, draw <= copper ? SceneStarType.eCopper : draw <= silver ? SceneStarType.eSilver : SceneStarType.eGold, Chance.Rules.Pick(Kinds));
        return true;
    }

    public static void DropMorvane(MonsterBase monster, SceneStarType type, SceneStarSubType subType)
    {
        // Made inactive and switched on last, when cell, grade, kind and isInScene are set.
        var made = Templates.Instantiate(GameData.GetBattlePrefabPath("morvane"), GameData.GetLayerByName(BoardLayer.Things), isActive: false);
        var stone = made.Need<MorvaneMono>();
        made.Name = MorvaneMono.GetMorvaneObjName(monster.Row, monster.Col);
        made.Position = GridBase.GetPositionInGameScene(monster.Row, monster.Col);
        (stone.MatrixPos, stone.type, stone.subType, stone.isInScene) = (monster.matrixPos, type, subType, true);
        stone.SetOccupancy();
        made.SetActive(true);
    }
}
