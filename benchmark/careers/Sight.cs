using Gorvath.Engine;

namespace Gorvath.Benchmark;

/// <summary>What the player sees.</summary>
internal static class Sight
{
    public static Hero Me => Hero.GetCurHero()!;

    public static int Gold => GameData.userProperty?.goldCoins ?? 0;

    public static int Floor => GameData.GetCurrentLevel();

    /// <summary>Those who can be struck.</summary>
    public static List<Monster> Monsters => GameData.GetAvailableMonsterList().FindAll(static one => one.state != ActorState.eDied && one.Owner.IsShown);

    /// <summary>The covers that a click opens.</summary>
    public static List<MaskGrid> Covers => GameData.maskList.FindAll(static cover => cover.Owner.IsShown && cover.gridState == GridState.eUnblock);

    /// <summary>Things of a kind that lie or stand on the board.</summary>
    public static IEnumerable<T> Things<T>() where T : Component => new[] { BoardLayer.Covers, BoardLayer.Things }
        .SelectMany(static layer => GameData.GetLayerByName(layer)?.All<T>() ?? []).Where(static thing => thing.IsOn);

    /// <summary>Stairs, the hole to the boss, the gate back from a side level.</summary>
    public static IEnumerable<SceneObject> WaysOut =>
        new[] { GameData.exitPortal.OrNone()?.Owner, GameData.bossEntry.OrNone() }
            .Concat(Things<SubSceneGate>().Select(static gate => gate.Owner)).OfType<SceneObject>().Where(static way => way.IsShown);

    /// <summary>He shoots at every action, wherever the hero is.</summary>
    public static bool IsArcher(Monster one) => one.rangeMode == AttackRange.eRemote && !one.IsStill();

    /// <summary>A blow reaches him.</summary>
    public static bool IsInReach(Monster one) =>
        one.rangeMode != AttackRange.eRemote || GridWork.IsRemoteMonsterInAtkRange(one.Row, one.Col) || Me.CheckRemoteAttack();
}
