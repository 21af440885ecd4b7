/*
 * Holds one stone for the furnace by pointing to the stack it came from. Replace takes a stone in
 * and TakeOut gives it back, and together they keep the stack's DisplayRuneNum in step. Both go
 * through RuneSlot, which redraws the icon and has the furnace check its button.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A place in the furnace. Its stone still belongs to the stack it came from, which only counts one less.</summary>
public sealed class BackpackFuranceMorvaneSlot : BackpackSlot
{
    public BackpackFuranceMorvanePanel furnace = null!;

    private MorvaneInBackpack? mRuneSlot;

    /// <summary>Whose stone lies here, or null.</summary>
    public MorvaneInBackpack? RuneSlot
    {
        get => mRuneSlot;
        // Leaves DisplayRuneNum alone; whoever sets a stone or null here has to see to the count.
        set
        {
            mRuneSlot = value;
            RefreshSlotByEquipAttr(true);
            furnace.CheckFuranceBtnEnable();
        }
    }

    internal static BackpackFuranceMorvaneSlot Build(SceneObject parent, float x, float y)
    {
        const float size = 36;
        var place = parent.AddNode("furnace_place", x, y);
        place.Add(new HitBox { Size = new Vector2(size) });
        return place.Add(new BackpackFuranceMorvaneSlot
        {
            backpackSlotType = BackpackSlotType.BackpackSlotMorvane,
            background = place.AddFrame("frame_slot", 0, 0, size, size),
            icon = place.AddSprite("", 0, 0, 27, 27),
        });
    }

    /// <summary>The stone goes back to its stack.</summary>
    public void TakeOut()
    {
        if (mRuneSlot is { } stack) stack.DisplayRuneNum++;
        RuneSlot = null;
    }

    public override BackpackSlot? Replace(BackpackSlot? item)
    {
        if (item is null) return mRuneSlot is null ? null : this;
        if (item is not MorvaneInBackpack stack) return item == this ? null : item;
        if (stack == mRuneSlot) return null;
        // Asked before TakeOut, so a refused stone leaves the old one lying. Otherwise they change
        // over: with one stone of A here and A showing 2, dropping one of B, which shows 5, brings
        // A to 3 and B to 4.
        if (!stack.CanGive) return item;
        TakeOut();
        RuneSlot = stack;
        stack.DisplayRuneNum--;
        return null;
    }

    public override bool DragAvailable() => mRuneSlot != null;

    public override void OnPointerClick(int button)
    {
        SetClickSlotNone();
        TakeOut();
    }

    public override void OnLeftButtonClick() => TakeOut();

    public override void OnRightButtonClick() => TakeOut();

    public override void RefreshSlotByEquipAttr(bool isOpacity) =>
        icon.SpriteName = mRuneSlot is { } stack ? MorvaneMono.GetMorvaneSpriteName(stack.type, stack.subType, true) : "";
}
