namespace Gorvath;

public static partial class GameData
{
    // The rows of the floor in play.
    public static SceneAttribute? sceneAttr;
    public static SceneMonsterAttribute? sceneMonsterAttr;
    public static InteractiveAttribute? interactiveAttr;
    public static HintAttribute? hint;

    /// <summary>The kinds of monster that may appear, scaled to the floor.</summary>
    public static readonly Dictionary<int, MonsterAttrClone> curLvlMonsterBaseMap = [];
}
