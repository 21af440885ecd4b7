/*
 * Counts what happens on a floor, or sums up a run. DataStatistics keeps one record for each:
 * SubTotal hands the floor's record to GetTotal of the run's, then replaces it with a fresh one.
 * GetTotal adds up the counters but takes over the state, such as the floor reached.
 * CalculateScores turns the score fields into the two sums and changes nothing.
 */
namespace Gorvath;

/// <summary>Counters of a floor or of a run. The run's save stores them by these names.</summary>
public sealed class DataInfo
{
    public string startTime = "";
    public string endTime = "";
    public string outerIp = "";
    public string innerIp = "";
    public bool isGodMode;
    public string avatarName = "";
    public int curLvlKilledMonsters;
    public int finalLvl = 1;
    public int finalFloor = 1;
    public int propAppearCounts;
    public int templeAppearCounts;
    public int palaceAppearCounts;
    public int randomItemAppearCounts;
    public int gameAppearCounts;
    public int furnaceAppearCounts;
    public int shopAppearCounts;
    /// <summary>
    /// The odd spelling belongs to the save: under another name, the count in an older save would
    /// not be found.
    /// </summary>
    public int mixSucccessCounts;
    public int mixFailCounts;
    public int killNormalMonsterCounts;
    public int killNormalMonsterScores;
    public int killRemoteMonsterCounts;
    public int killEliteMonsterCounts;
    public int killEliteMonsterScores;
    public int killBossMonsterCounts;
    public int killBossMonsterScores;
    public int trapCounts;
    public int trapScores;
    public int gainedCoins;
    public int usedCoins;
    public int usedAuxiliaries;
    public int auxiliarySores;
    public int usedProps;
    public int propScores;
    public int getTokenCoins;
    public int usedTokenCoins;
    public int getSoulPoints;
    public int soulBottleUseCounts;
    public int soulScores;
    public int usedMorvane;
    /// <summary>
    /// MorvaneManager adds 3 for gold, 2 for silver or 1 for copper, times the current level: a
    /// gold stone on level 5 gives 15.
    /// </summary>
    public int morvaneScores;
    public int extraBonus;

    /// <summary>Holds the last floor only.</summary>
    public List<LevelInfo> levelInfo = [];

    /// <summary>Adds a floor to this run.</summary>
    public bool GetTotal(DataInfo? data)
    {
        if (data is null) return false;
        // The first start that is known stays, while the end moves on with each floor that has
        // one.
        if (startTime == "") startTime = data.startTime;
        if (data.endTime != "") endTime = data.endTime;
        if (avatarName == "") avatarName = data.avatarName;
        // One floor in god mode marks the whole run.
        isGodMode |= data.isGodMode;
        (finalLvl, finalFloor, curLvlKilledMonsters) = (data.finalLvl, data.finalFloor, data.curLvlKilledMonsters);
        // From here on the counters are summed. A new counter needs its line here too, or SubTotal
        // drops its value with the floor's record.
        propAppearCounts += data.propAppearCounts;
        templeAppearCounts += data.templeAppearCounts;
        palaceAppearCounts += data.palaceAppearCounts;
        randomItemAppearCounts += data.randomItemAppearCounts;
        gameAppearCounts += data.gameAppearCounts;
        furnaceAppearCounts += data.furnaceAppearCounts;
        shopAppearCounts += data.shopAppearCounts;
        mixSucccessCounts += data.mixSucccessCounts;
        mixFailCounts += data.mixFailCounts;
        killNormalMonsterCounts += data.killNormalMonsterCounts;
        killNormalMonsterScores += data.killNormalMonsterScores;
        killRemoteMonsterCounts += data.killRemoteMonsterCounts;
        killEliteMonsterCounts += data.killEliteMonsterCounts;
        killEliteMonsterScores += data.killEliteMonsterScores;
        killBossMonsterCounts += data.killBossMonsterCounts;
        killBossMonsterScores += data.killBossMonsterScores;
        trapCounts += data.trapCounts;
        trapScores += data.trapScores;
        gainedCoins += data.gainedCoins;
        usedCoins += data.usedCoins;
        usedAuxiliaries += data.usedAuxiliaries;
        auxiliarySores += data.auxiliarySores;
        usedProps += data.usedProps;
        propScores += data.propScores;
        getTokenCoins += data.getTokenCoins;
        usedTokenCoins += data.usedTokenCoins;
        getSoulPoints += data.getSoulPoints;
        soulBottleUseCounts += data.soulBottleUseCounts;
        soulScores += data.soulScores;
        usedMorvane += data.usedMorvane;
        morvaneScores += data.morvaneScores;
        extraBonus += data.extraBonus;
        // The list is shared and not copied, which works because SubTotal lets go of the floor's
        // record right after.
        levelInfo = data.levelInfo;
        return true;
    }

    /// <summary>The money leaves out what traps cost.</summary>
    public void CalculateScores(out int totalScore, out int moneyScore)
    {
        moneyScore = killNormalMonsterScores + killEliteMonsterScores + killBossMonsterScores + soulScores + morvaneScores + extraBonus;
        // Trap points are added, so a cost has to be negative: 500 and -40 give 460.
        totalScore = moneyScore + trapScores;
    }
}
