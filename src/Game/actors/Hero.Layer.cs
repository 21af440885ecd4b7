using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// Where his effects are seen.
public sealed partial class Hero
{
    private const int AboveBars = 50;

    private SceneObject? effects;

    /// <summary>Above the bars of the page; its places are those of the board. It outlives floors, so that what flies always lands.</summary>
    public SceneObject battleLayer3
    {
        get
        {
            if (effects.Exists()) return effects;
            effects = Owner.Root.AddNode("battleLayer3");
            effects.Add(new Panel { Depth = AboveBars });
            GameMacro.PutOnBoard(effects);
            return effects;
        }
    }

    /// <summary>Numbers lie above all other effects.</summary>
    public SceneObject NumberLayer
    {
        get
        {
            if (battleLayer3.Child("numbers") is { } known) return known;
            var layer = battleLayer3.AddNode("numbers");
            layer.Add(new Panel { Depth = 1 });
            return layer;
        }
    }

    /// <summary>Another board has another place. What lasts on the portrait stays there.</summary>
    public void MoveEffects(Vector2 offset, float scale)
    {
        var places = battleLayer3.Children.Where(one => one != NumberLayer)
            .Select(static one => (One: one, OnPage: one.Position * GameMacro.boardScale + GameMacro.boardOffset)).ToArray();
        (GameMacro.boardOffset, GameMacro.boardScale) = (offset, scale);
        foreach (var (one, onPage) in places) one.Position = (onPage - offset) / scale;
        GameMacro.PutOnBoard(battleLayer3);
    }
}
