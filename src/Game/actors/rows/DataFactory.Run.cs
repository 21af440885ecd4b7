namespace Gorvath;

public static partial class DataFactory
{
    /// <summary>The size of the board, by the row of the floor.</summary>
    public static void SetGrids()
    {
        if (GameData.sceneAttr is not { } floor) return;
        if (GetBoardSize(floor.gridsType) is var (rows, cols)) GameMacro.SetGrids(rows, cols);
        GridBase.InitGridUsedList();
    }

    /// <summary>Stored items back to the first ones, and an empty bottle.</summary>
    public static void Reset()
    {
        if (Hero.GetCurHero() is not { } hero) return;
        foreach (var item in hero.equipList.Concat(hero.itemList).OfType<EquipAttribute>()) EquipDatabase.DeleteEquip(hero, item);
        DbManager.GetInstance().Delete("user_hero_equip", ["user_hero_id"], [$"{hero.userHeroId}"]);
        MagicBltUI.ResetMagicVal();
    }

    public static void ResetHeroInfo()
    {
        HeroDatabase.SetActiveHero(GameData.talvoId, (int)HeroType.eSoldier);
        DbManager.GetInstance().DeleteFullTable("user_battle_scores");
    }
}
