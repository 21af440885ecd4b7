/*
 * Puts test temples under covers and starts AtkRobot's lightning when each has taken a stone. They
 * share the static initCounts: Generate counts it up, each Bless takes one off.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>For developers: two temples on one floor that take a stone each. The second one sets off what the <see cref="AtkRobot"/> does.</summary>
public sealed class AuxiliaryTest : TempleAuxiliaryBase
{
    /// <summary>Stones that are still missing.</summary>
    public static int initCounts = 2;

    public GridRoundThunderAtkAffix? rootSkill;

    protected override (float Gold, float Silver, float Copper) Gifts => (1, 1, 1);

    public static void Generate()
    {
        // Only cells with a cover are counted, so with one cover missing a single stone is enough.
        initCounts = 0;
        foreach (var cell in (Vector2[])[new(3, 1), new(3, GameMacro.gridCols - 2)])
        {
            if (GridWork.FindMaskGrid(cell) is not { } cover) continue;
            var made = Templates.Instantiate(GameData.GetBattlePrefabPath("auxiliary_test"), GameData.GetLayerByName(BoardLayer.Covers), isActive: false);
            made.Name = GetAuxiliaryObjName(cover.Row, cover.Col);
            made.Need<AuxiliaryTest>().MatrixPos = cell;
            made.Need<AuxiliaryTest>().FitPosition();
            HelpBehavior.InitGridBind(cover, MaskGridBindType.eAuxiliary, made);
            initCounts++;
        }
    }

    /// <summary>
    /// Only the temple that took the last stone has a rootSkill; on the other this does nothing.
    /// </summary>
    public void Stop() => rootSkill?.Suspend();

    protected override void OnStarted()
    {
        base.OnStarted();
        // The offering dialog takes its title and text from here.
        auxiliaryAttr = new AuxiliaryAttribute { name = "test", detail = "test" };
    }

    protected override void Bless(Hero hero, float val)
    {
        // With two temples the first stone leaves 1, the second 0, and the strike begins.
        if (--initCounts <= 0) rootSkill = AtkRobot.Begin(hero, val);
    }
}
