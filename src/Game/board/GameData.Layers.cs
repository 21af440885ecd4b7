using Gorvath.Engine;

namespace Gorvath;

public static partial class GameData
{
    /// <summary>How to find the board of each kind; the boards sign in.</summary>
    public static readonly Dictionary<SceneType, Func<ILevelScene?>> levelScenes = [];

    /// <summary>The board that is shown.</summary>
    private static ILevelScene? LevelScene => levelScenes.GetValueOrDefault(curSceneType)?.Invoke();

    public static void PlaceBoard() => LevelScene?.PlaceBoard();

    public static SceneObject? GetLayerByName(BoardLayer layer) => LevelScene?.GetLayer(layer);
}
