/*
 * Keeps the one prop being aimed, shared by all slots, and applies it to what the player picks.
 * Aim gathers the possible targets and starts the aiming; SetMonster, SetGrid and SetBallista then
 * hand the pick to Choose, which uses the prop and ends the aiming on success. A reset of all data
 * drops the aimed prop.
 */
using Gorvath.Engine;

namespace Gorvath;

// A prop that needs a target: the player chooses a monster, a cell or a ballista on the board.
public sealed partial class PropUI
{
    private static PropSkillBase? currentSkill;
    private static PropUI? currentObj;

    /// <summary>
    /// Runs once, before the first use of the class, so the handler is added a single time.
    /// </summary>
    static PropUI() => GameData.onResetAllData += Uninit;

    /// <summary>The one that is aimed now.</summary>
    public static PropSkillBase? GetCurrentSkill() => currentObj.Exists() ? currentSkill : null;

    public static void ClearSelectProp()
    {
        Uninit();
        GameData.GetDirectionalSkillLayer()?.EndDirection();
    }

    /// <summary>The run is left.</summary>
    public static void Uninit()
    {
        currentSkill = null;
        currentObj = null;
    }

    /// <summary>False when a prop took the click on the monster. One that it turned down can be aimed again.</summary>
    public static bool SetMonster(Monster? monster)
    {
        bool isFree = Choose(monster, static (prop, one) => prop.SetTarget(one));
        // Done after the choice, whatever came of it, for a monster already under the pointer gets
        // no new hover.
        if (monster != null && Pointer.Hovered == monster.Owner) monster.OnCursorOn();
        return isFree;
    }

    public static bool SetGrid(GridBase? grid) => Choose(grid, static (prop, cell) => prop.SetGrid(cell));

    /// <summary>
    /// Any prop but a ResetBallistaSkill turns the ballista down and stays aimed.
    /// </summary>
    public static bool SetBallista(BallistaAuxiliary? ballista) =>
        Choose(ballista, static (prop, one) => prop is ResetBallistaSkill repair && repair.SeBallistatTarget(one));

    /// <summary>
    /// A null target cancels the aiming and gives false. True means nothing was aimed or the prop
    /// refused the target; a refusal keeps it aimed. False also comes when IsMeant holds the use
    /// back, with the prop still aimed, and after a use, which clears the aim.
    /// </summary>
    private static bool Choose<T>(T? target, Func<PropSkillBase, T, bool> use) where T : GridBase
    {
        if (target is null)
        {
            ClearSelectProp();
            return false;
        }
        if (GetCurrentSkill() is not { } aimed) return true;
        if (!CommonTooltip.IsMeant(aimed.IsWastedOn(target), aimed, target.Owner)) return false;
        if (!use(aimed, target)) return true;
        ClearSelectProp();
        GameData.usedPropBefore = true;
        return false;
    }

    private void Aim(PropSkillBase prop)
    {
        // The first matching flag wins; a prop with none of them aims at monsters.
        IReadOnlyCollection<GridBase> targets = prop switch
        {
            { isTargetGrid: true } => TileGrid.GetUsableTileGridList(),
            { isTargetForgeGrid: true } => GridWork.GetBlockAndMaskGridList(),
            { isTargetAuxliary: true } => prop.GetDirectionTargets(),
            _ => prop.CheckAvailableMonster(),
        };
        bool isForMonster = prop is { isTargetGrid: false, isTargetForgeGrid: false, isTargetAuxliary: false } && !GameData.isBossBattle;
        string refusal = isForMonster ? "ppc_no_available_monster" : "ppc_can_not_use_prop";
        // Remembered only once the aiming has begun, so a refused start leaves both fields
        // untouched.
        if (GameData.BeginAiming(Owner, targets, DirectionLayerSkillType.eProp, refusal)) (currentSkill, currentObj) = (prop, this);
    }
}
