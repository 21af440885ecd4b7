namespace Gorvath;

// What affixes have changed for everybody.
public static partial class GameData
{
    private static void ResetAffixesByLevel() { }

    private static void ResetAffixesByRun()
    {
        BloodVialRateIncAffix.bloodVialRate = 0;
        CurseAffix.Reset();
        EtchAffix.Reset();
        WeakenAffix.Reset();
    }
}
