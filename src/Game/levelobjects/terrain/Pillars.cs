using Gorvath.Engine;

namespace Gorvath;

/// <summary>Lit for some souls, a column shows what hides around it.</summary>
public sealed class Pillars() : TerrainItem(TerrainType.eColumn), IHintTarget
{
    private const int pillarSoulCost = 10;

    public bool used;

    /// <summary>Its light.</summary>
    public required SceneObject domainFx;

    public override void OnLeftClick()
    {
        bool isOfUse = GridWork.Get8GridList(matrixPos).Count > 0; // whether somebody hides there is told only for the souls
        if (used || !CommonTooltip.IsMeant(!isOfUse, this, Owner)) return;
        SoulPrice.Ask(pillarSoulCost, Localization.Get("bt_terrain_detail"), this);
        if (GameData.curSceneType == SceneType.eTutorial) SteamWork.UnlockAchievement(AchType.eACH93);
    }

    public void OnHintButtonClick(int index)
    {
        if (index != 0 || used || !SoulPrice.Pay(pillarSoulCost, this)) return;
        used = true;
        HelpBehavior.GetInstance()?.ShowMonster3x3(matrixPos);
        HelpBehavior.GetInstance()?.ShowTrap3x3(matrixPos);
        sprite.SpriteName = "pillars_purple";
        domainFx.SetActive(true);
        AudioManager.GetInstance()?.PlayPilliarUse();
    }
}
