/*
 * Lets the player pick one of nine kinds of stone and give it to a temple. Clicking a stone button
 * or dropping it on the slot both end in the Select property, which changes only what is
 * displayed. The player's stock is touched in OnConfirmClick alone, so cancelling has nothing to
 * undo. The opener sets mName, mDetail and mTarget before Begin, which empties the slot and reads
 * the counts anew.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Offers one of the player's stones: a click or a drag puts it into the slot, and only the confirmation takes it.</summary>
public sealed class CommonTooltipInstalMorvane : CommonTooltipPanelBase
{
    private const float Width = 300, Height = 266, StoneSize = 36, Step = 42;
    /// <summary>
    /// Places are centres: the left edge of the first stone is one padding from the window's edge.
    /// SlotY is 30 - 42 = -12, the height of the middle row.
    /// </summary>
    private const float StonesX = UI.Padding + (StoneSize - Width) / 2, StonesY = 30, SlotX = 72, SlotY = StonesY - Step;

    public string mName = "", mDetail = "";
    public TempleAuxiliaryBase? mTarget;
    public required Label nameLabel, detailLabel;
    public required CommonTooltipInstallMorvaneSlot installSlot;
    public required UIButton offerBtn;
    public readonly List<CommonTooltipInstallMorvaneButton> morvanes = [];

    private CommonTooltipInstallMorvaneButton? mSelect;

    /// <summary>The stone in the slot. Its button shows one less.</summary>
    public CommonTooltipInstallMorvaneButton? Select
    {
        get => mSelect;
        set
        {
            // The old stone gets its real count back before the new one loses one. With 3 held,
            // choosing it shows 2, and choosing another shows 3 again. Setting the same stone
            // twice still ends at 2, not 1.
            mSelect?.RefreshDisplayNumByAttr();
            mSelect = value;
            if (value != null) value.DisplayRuneNum--;
            installSlot.icon.SpriteName = value?.icon.SpriteName ?? "";
            offerBtn.IsUsable = value != null;
        }
    }

    public static SceneObject Build()
    {
        var window = UI.Window("morvane_give", Width, Height, " ");
        var place = window.AddFrame("frame_slot", SlotX, SlotY, 56, 56);
        FxParts.Halo(0xffe0a0, 100)(window.AddNode("light", SlotX, SlotY));
        // Declared ahead because the offer button's lambda captures it inside the initializer. The
        // lambda reads it on a click, when it has been assigned.
        CommonTooltipInstalMorvane panel = null!;
        panel = window.Add(new CommonTooltipInstalMorvane
        {
            offerBtn = window.AddPlate("cm_offer", -69, 25 - Height / 2, () => panel.OnConfirmClick(), 132),
            nameLabel = window.Child("title")!.Need<Label>(),
            detailLabel = window.AddParagraph("", TextKind.Body, UI.Padding - Width / 2, Height / 2 - 42, Width - 2 * UI.Padding),
            installSlot = place.Owner.Add(new CommonTooltipInstallMorvaneSlot
            {
                background = place,
                icon = place.Owner.AddSprite("", 0, 0, 44, 44),
                backpackSlotType = BackpackSlotType.BackpackSlotThingOther,
            }),
        });
        place.Owner.Add<HitBox>();
        SceneStarType[] grades = [SceneStarType.eCopper, SceneStarType.eSilver, SceneStarType.eGold];
        for (int row = 0; row < grades.Length; row++)
        {
            // Each grade has a row and each subtype from 1 to 3 a column. The rows lie at 30, -12
            // and -54, the columns 42 apart.
            for (int kind = 0; kind < 3; kind++) panel.AddStone(grades[row], (SceneStarSubType)(kind + 1), StonesX + kind * Step, StonesY - row * Step);
        }
        window.AddButton("cm_cancel", 69, 25 - Height / 2, panel.OnCancelClick, 132).Sound = static audio => audio.PlayCancelSound();
        return window;
    }

    public override void Begin()
    {
        BackpackSlot.SetClickSlotNone();
        (nameLabel.Text, detailLabel.Text) = (mName, $"{mDetail}\n{Localization.Get("at_drag_to_install_morvane")}");
        // Empties the slot left from the last opening. The loop below then reads each stone's
        // entry and count again, so it has to come second.
        Select = null;
        morvanes.ForEach(static stone => stone.FitByType());
        base.Begin();
    }

    public override void OnBgMaskClick() { }

    /// <summary>
    /// A temple that cannot take a stone closes the window before any stone is taken. With an empty
    /// slot, or if the stone cannot be removed, the window stays open.
    /// </summary>
    public void OnConfirmClick()
    {
        if (mTarget.OrNone() is not { isUsed: false } temple) // it has gone with its floor, or has had its stone
        {
            UnShow();
            return;
        }
        // Removal comes first and its result is checked, so the temple hears only of a stone that
        // has been taken from the player.
        if (Select is not { runeAttr: { } row } || !MorvaneManager.DeleteMorvaneByNum(row.mainType, row.subType, 1)) return;
        temple.OnSelectMorvane(row.mainType, row.subType);
        UnShow();
    }

    public void OnCancelClick() => UnShow();

    private void AddStone(SceneStarType type, SceneStarSubType subType, float x, float y)
    {
        var frame = Owner.AddFrame("frame_slot", x, y, StoneSize, StoneSize);
        morvanes.Add(frame.Owner.Add(new CommonTooltipInstallMorvaneButton
        {
            panel = this,
            type = type,
            subType = subType,
            backpackSlotType = BackpackSlotType.BackpackSlotThingOther,
            background = frame,
            icon = frame.Owner.AddSprite("", 0, 0, StoneSize - 8, StoneSize - 8),
            numberLabel = frame.Owner.AddText("", TextKind.Number, StoneSize / 2 - 3, 6 - StoneSize / 2, TextAlign.Right),
        }));
        frame.Owner.Add<HitBox>();
    }
}
