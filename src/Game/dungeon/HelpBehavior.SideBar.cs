using Gorvath.Engine;

namespace Gorvath;

public sealed partial class HelpBehavior
{
    private const string PageName = "battle_page_new";

    /// <summary>The battle page, made once a run, and on it the hero, fit for a new floor.</summary>
    public static void InitSideBar()
    {
        if (GameData.currentBar.Exists()) GameData.currentBar.SetActive(true);
        else
        {
            GameData.InitWork();
            var page = Templates.Instantiate(GameData.GetRootPrefabPath(PageName));
            page.Name = PageName;
            page.KeepAcrossScenes();
            GameData.currentBar = page;
        }
        if (Hero.GetCurHero() is not { } hero) return;
        hero.switchWeaponBtn.IsUsable = hero.bagBtn.IsUsable = GameData.curSceneType != SceneType.eTutorial;
        hero.Owner.SetActive(true);
        hero.Enabled = true;
        hero.ClearByLevel();
        hero.RestoreState();
    }
}
