namespace Gorvath;

/// <summary>Prepares the database that ships with the game.</summary>
public static class BuildWork
{
    /// <summary>What a new player starts with, whatever the rows say. Closes the file at the end, so that it can be shipped.</summary>
    public static void RestDatabase()
    {
        GameData.InitLocalizationMap();
        GameData.InitConfigMap();
        DbManagerEx.InBatch(static () =>
        {
            UserPropertyAttribute.ResetUserProperty();
            UserPlayInfoAttribute.UpdateCurrentLvl(GameData.talvoId, 0);
            UserPlayInfoAttribute.UpdateCurrentArenaLvl(GameData.talvoId, 1);
            DataFactory.ResetHeroInfo();
            DataFactory.ResetPropPool();
            MonsterDatabase.ResetMonsterBook();
            DataFactory.ResetAuxiliaryShow();
            HintAttribute.ResetAllState();
            UserStarsAttribute.ResetStars(1);
            HeroDatabase.ResetHeroLockState();
            DataFactory.RemoveAllProperty();
            GodAttribute.RestAllGods2Lock();
            EventAttribute.ResetEvent();
            HeroAttrClonePlus.ResetHeroPlus();
            EquipBaseAttribute.ResetAllPrice();
            PropAttribute.ResetAllPrice();
            CarryOverGroupAttribute.Reset();
            UserCarryOverAttribute.Reset();
            ConquerAttribute.RestAll2Lock();
        });
        DbManagerEx.CloseDBConnection();
    }
}
