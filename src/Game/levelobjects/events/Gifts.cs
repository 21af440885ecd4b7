using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// What the hero was given and had no room for. It lies on the floor, equipment together in a chest; where no cell is free it waits for
/// the next one. Who leaves it there by the stairs or a gate does not want it; who puts the run aside finds it again.
/// </summary>
public static class Gifts
{
    private static List<EquipAttribute> items = [];
    private static List<PropType> props = [];

    // On this floor and beside it. What is taken out of a chest leaves its list.
    private static readonly List<(SceneType Board, TreasureBoxMainGame Chest)> chests = [];
    private static readonly List<(SceneType Board, PropItem Prop)> laidProps = [];

    static Gifts()
    {
        GameData.onClearByLevel += static () =>
        {
            chests.Clear();
            laidProps.Clear();
        };
        GameData.onResetAllData += static () => (items, props) = ([], []);
    }

    /// <summary>All that he has not fetched yet, for the saved run.</summary>
    public static List<EquipAttribute> Items =>
        [.. items, .. chests.Select(static laid => laid.Chest).Where(IsThere).SelectMany(static chest => chest.attr.equipList)];

    /// <inheritdoc cref="Items"/>
    public static List<PropType> Props =>
        [.. props, .. laidProps.Select(static laid => laid.Prop).Where(IsThere).Where(IsSame).Select(static one => one.propType)];

    public static void Restore(List<EquipAttribute> savedItems, List<PropType> savedProps) => (items, props) = (savedItems, savedProps);

    public static void Keep(EquipAttribute item) => items.Add(item);

    public static void Keep(PropType prop) => props.Add(prop);

    /// <summary>Nobody comes back to a side level.</summary>
    public static void LeaveSide()
    {
        chests.RemoveAll(static chest => chest.Board != SceneType.eMain);
        laidProps.RemoveAll(static laid => laid.Board != SceneType.eMain);
    }

    /// <summary>Where he finds what has just been kept for him; empty when there was room for everything.</summary>
    public static string Tell()
    {
        var keys = new List<string>();
        if (items.Count > 0) keys.Add("at_give_you_equip_but_you_bag_full");
        if (props.Count > 0) keys.Add("at_gift_prop");
        if (keys.Count > 0 && GameData.usableGridList.Count == 0) keys = ["at_gift_later"];
        return string.Join('\n', keys.Select(Localization.Get));
    }

    /// <summary>Puts down what finds a free cell. The carnival is over before he has made room.</summary>
    public static void Lay()
    {
        if (Hero.GetCurHero() is not { state: not ActorState.eDied } || GameData.curSceneType == SceneType.eSubCarnival) return;
        if (items.Count > 0 && FindCell() is { } place)
        {
            chests.Add((GameData.curSceneType,
                MonsterBase.ForceDropTreasureBox(place, GridBase.GetPositionInGameScene((int)place.X, (int)place.Y), 0, items)));
            items = [];
        }
        while (props.Count > 0 && FindCell() is { } cell)
        {
            laidProps.Add((GameData.curSceneType, PropPool.Lay(props[0], cell)));
            props.RemoveAt(0);
        }
    }

    private static Vector2? FindCell() => GameData.usableGridList.Count > 0 ? Chance.Rules.Pick(GameData.usableGridList) : null;

    /// <summary>Neither taken nor sunk.</summary>
    private static bool IsThere(GridBase one) => one.Exists() && one.Owner.IsActive;

    /// <summary>Not exchanged for another one.</summary>
    private static bool IsSame(PropItem prop) => prop.propAttr is null || prop.propAttr.type == prop.propType;
}
