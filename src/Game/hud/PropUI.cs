namespace Gorvath;

/// <summary>A place on the prop bar: no prop can be used yet.</summary>
public sealed class PropUI
{
    public static PropUI? GetCurrentSkill() => null;

    public static void ClearSelectProp() { }

    /// <summary>False when a prop took the monster as its target.</summary>
    public static bool SetMonster(Monster monster) => true;

    public static bool SetGrid(GridBase? grid) => true;

    public void OnLeftClick() { }
}
