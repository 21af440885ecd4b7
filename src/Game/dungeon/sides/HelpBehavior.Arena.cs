/*
 * Takes the hero through an arena gate: it opens first, and its glow goes out only once
 * SideView.Enter has succeeded.
 */
using Gorvath.Engine;

namespace Gorvath;

public sealed partial class HelpBehavior
{
    /// <summary>The warden lets the hero in.</summary>
    public static bool EntryArena(SubSceneEntry? btn)
    {
        if (!btn.Exists()) return false;
        btn.PlayOpen();
        if (!SideView.Enter(SceneType.eSubArena, ArenaScene.Template)) return false;
        btn.bindObect.SetActive(false);
        AudioManager.GetInstance()?.PlayArenaIn();
        return true;
    }
}
