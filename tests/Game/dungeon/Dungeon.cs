using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Starts runs in the dungeon, as the shop level's door does.</summary>
internal static class Dungeon
{
    private static readonly string Database = Find(Path.Combine("artifacts", "data.db"));

    public static void Prepare()
    {
        File.Copy(Database, Path.Combine(Storage.Folder, "qvx.data"), overwrite: true);
        GameStart.Begin();
        World.RunUntil(static () => SteamWork.GetInstance() is { isBooted: true });
        DbManagerEx.SetDBPath(Path.Combine(Storage.Folder, "qvx.data"));
        GameData.DBLoadWorkFirst(true);
        GameData.DBLoadWorkLast(false);
        AsyncLoader.isFirstEnter = false;
        KnowGates();
    }

    /// <summary>The player has been behind all gates: they open at once.</summary>
    public static void KnowGates()
    {
        foreach (string rules in (string[])["at_side_rules", "at_arena_rules", "at_carnival_rules"]) GameData.SetRead(rules);
    }

    /// <summary>Nobody introduces himself.</summary>
    public static void KnowMonsters()
    {
        foreach (int id in GameData.monsterBaseMap!.Keys) MonsterDatabase.AddToMonsterBook(id);
    }

    /// <param name="isTalkative">People tell their stories on this floor and the next ones; else nobody does.</param>
    public static void Enter(int floor, HeroType hero = HeroType.eSoldier, SceneMode mode = SceneMode.eNormal, bool isTalkative = false)
    {
        GameData.sceneMode = mode;
        UserActiveHeroAttribute.UpdateUserActiveHero(GameData.talvoId, (int)hero);
        GameData.SetCurrentLevel(floor);
        GameScenes.Load(GameData.GetGorvathLevelName());
        World.Run(0.5f);
        if (isTalkative) return;
        GameData.eventManagerList.Clear();
        EventDispatcher.ClearEventList();
    }

    /// <summary>All monsters stand in the open, and nobody's introduction covers the floor.</summary>
    public static void OpenAll()
    {
        foreach (var cover in GameData.maskList.Where(static cover => cover.Owner.IsActive).ToArray()) cover.ForceTurnOver(false);
        World.Run(2);
        CloseTips();
    }

    /// <summary>Monsters introduce themselves the first time.</summary>
    public static void CloseTips()
    {
        World.Run(0.5f);
        while (CommonTooltipPanelBase.currentPanel is { } tip) tip.UnShow();
        World.Run(0.5f);
    }

    private static string Find(string path)
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder!.FullName, path))) folder = folder.Parent;
        return Path.Combine(folder.FullName, path);
    }
}
