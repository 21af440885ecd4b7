/*
 * Judges by the drawn picture whether a thing still catches the eye. Each test puts a device or
 * trap on the board, uses or springs it, lets the World run until its effects are over, and asks
 * StandsOut, which renders the scene offscreen and compares the pixels around the thing with the
 * floor colour.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>A player sees without a click what still waits for him.</summary>
public sealed class SpentThingTests : ThingTest
{
    /// <summary>Of 255 steps of a colour; joints, cracks and the marks of a spent thing stay below.</summary>
    private const int MostOfFloor = 60;

    /// <summary>
    /// The reference for each channel: with a tolerance of 60, a channel of 0x66, or 102, passes as
    /// floor from 42 to 162.
    /// </summary>
    private static readonly Color Floor = Color.Hex(0x665c55);

    /// <summary>How each is used as it is in play.</summary>
    private static readonly Dictionary<AuxiliaryType, Action<AuxiliaryBase>> Uses = new()
    {
        [AuxiliaryType.eBallista] = static one => ((BallistaAuxiliary)one).Shoot(),
        [AuxiliaryType.eMagicIdol] = static one => ((MagicIdolAuxiliary)one).OnHintButtonClick(0),
        [AuxiliaryType.eLifeTemple] = static one => ((LifeTempleAuxiliary)one).OnSelectMorvane(SceneStarType.eGold, SceneStarSubType.eTypeI),
        [AuxiliaryType.eTombstone] = static one => one.OnLeftClick(),
    };

    /// <summary>
    /// Taken from the keys of Uses, so a device added there is tested without further change.
    /// </summary>
    public static TheoryData<AuxiliaryType> Devices => [.. Uses.Keys];

    [Theory, MemberData(nameof(Devices))]
    public void A_device_stands_out_until_it_is_used_up(AuxiliaryType type)
    {
        MagicBltUI.IncreaseValToMax();
        var device = Put<AuxiliaryBase>(type);
        Assert.True(StandsOut(device.Owner));
        Uses[type](device);
        Assert.True(device.isUsed);
        World.Run(4); // its light has gone out
        Assert.False(StandsOut(device.Owner));
    }

    [Fact]
    public void What_goes_on_helping_keeps_its_colours()
    {
        // Fed and awaited like the temple above, but it must remain visible afterwards.
        var robot = Put<AtkRobot>(AuxiliaryType.eAtkRobot);
        robot.OnSelectMorvane(SceneStarType.eGold, SceneStarSubType.eTypeI);
        World.Run(4);
        Assert.True(StandsOut(robot.Owner));
    }

    /// <summary>Rocks still bar the way.</summary>
    [Theory]
    [InlineData(TrapType.eSpikeTrap, false)]
    [InlineData(TrapType.eRockTrap, true)]
    public void A_sprung_trap_is_seen_and_then_lies_there_like_the_floor(TrapType type, bool staysInSight)
    {
        var trap = InteractivePool.GenerateTrap(Middle, type, true)!;
        // Short enough that the trap is still in sight; the longer run below lets it settle into
        // its final look.
        World.Run(0.2f);
        Assert.True(StandsOut(trap));
        World.Run(4);
        Assert.Equal(staysInSight, StandsOut(trap));
    }

    /// <summary>
    /// True as soon as one pixel near the thing differs from the floor by more than MostOfFloor in
    /// any one channel.
    /// </summary>
    private static bool StandsOut(SceneObject thing)
    {
        using var canvas = new OffscreenCanvas();
        // Windows and toasts would be drawn into the picture too and could be mistaken for the
        // thing.
        CommonTooltipPanelBase.ClearList();
        CommonTooltip.Instance!.ClearToast();
        World.Frame();
        canvas.DrawAll();
        // World positions count from the middle of the screen with y upwards, pixels from the top,
        // hence the -1. On 800 by 600 at 2 pixels per unit, (10, 20) lands on (420, 260).
        var middle = new Vector2(Screen.PixelWidth, Screen.PixelHeight) / 2 + thing.WorldPosition * new Vector2(1, -1) * Screen.PixelsPerUnit;
        // Searches 15 units to each side, converted to pixels.
        int reach = (int)(15 * Screen.PixelsPerUnit);
        for (int x = -reach; x < reach; x++)
        {
            for (int y = -reach; y < reach; y++)
            {
                var pixel = canvas[(int)middle.X + x, (int)middle.Y + y];
                if (Math.Abs(pixel.R - Floor.R) > MostOfFloor || Math.Abs(pixel.G - Floor.G) > MostOfFloor
                    || Math.Abs(pixel.B - Floor.B) > MostOfFloor) return true;
            }
        }
        return false;
    }
}
