namespace Gorvath;

/// <summary>Shows the weapon that was drawn: nothing is shown yet.</summary>
public static class BattlePageSwitchWeaponDisplay
{
    public static void Show(EquipAttribute? attr) { }
}
