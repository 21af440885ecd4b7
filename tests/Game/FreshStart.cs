/*
 * Puts the static state of the game back to where a new process would begin, since statics outlive
 * a test. WholeGameTest calls Forget in its constructor and again in Dispose, so neither what ran
 * before nor the test itself leaks into the next. A new static that a run changes needs its line
 * here.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What a new start of the program would not know any more. The files stay.</summary>
internal static class FreshStart
{
    public static void Forget()
    {
        World.Reset();
        Preferences.Forget();
        Localization.Forget();
        GameService.Forget();
        KeptFile.SetAside.Clear();
        DbManagerEx.CloseDBConnection();
        // These tables become null instead of empty: a test that reads one before loading fails at
        // once, not on rows left over.
        GameData.configMap = null;
        GameData.localizationDBMap = null;
        GameData.localizationMap = null;
        GameData.godMap = null;
        GameData.userProperty = null;
        GameData.heroBaseList = null;
        GameData.equipBaseMap = null;
        GameData.propMap = null;
        GameData.buffAttrInfos = null;
        GameData.debuffAttrInfos = null;
        GameData.monsterBaseMap = null;
        GameData.bossMonsterBaseMap = null;
        GameData.eliteMonsterBaseMap = null;
        GameData.monsterAffixMap = null;
        GameData.trapBaseMap = null;
        GameData.auxiliaryBaseMap = null;
        GameData.terrainBaseMap = null;
        GameData.ResetAllData();
        (GameData.gameMode, GameData.sceneMode) = (GameMode.eNormal, SceneMode.eNormal);
        SteamWork.Findings.Clear();
        (SteamWork.cloudData, SteamWork.isCloudInitSuccessful) = (null, true);
        (AsyncLoader.cloudData, AsyncLoader.isUpdateWork, AsyncLoader.hasPlayerData) = (null, false, false);
        (AsyncLoader.isLoaded, AsyncLoader.isFirstEnter) = (false, true);
    }
}
