using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// A square that holds something. It turns clicks, drags and drops into a few operations. BackpackSlot.Rules.cs holds the rules
/// for moving equipment.
/// </summary>
public abstract partial class BackpackSlot : Component, IPointerTarget, IDraggable, IDropTarget
{
    /// <summary>Below the red of what can't be used.</summary>
    internal static readonly Color Useless = new(90, 86, 100);

    private static BackpackSlot? dragged, clicked;

    public BackpackSlotType backpackSlotType;
    public EquipAttribute? attr;
    public required Sprite background, icon;

    /// <summary>The hero can't use the item.</summary>
    public Sprite? disableSprite;

    /// <summary>False while its content is being dragged: it is drawn translucent then.</summary>
    public bool isInOpacity = true;

    /// <summary>Whose content is being dragged, or null.</summary>
    public static BackpackSlot? mDraggedSlot { get => dragged.OrNone(); private set => dragged = value; }

    /// <summary>Whose tip is open, or null.</summary>
    public static BackpackSlot? mClickSlot { get => clicked.OrNone(); private set => clicked = value; }

    protected static BackpackInit Backpack => BackpackInit.Instance;

    public static void SetClickSlotNone()
    {
        mClickSlot?.ShowTooltip(false);
        mClickSlot = null;
    }

    /// <summary>
    /// With null a drag begins here: the answer is the slot whose content goes along, or null. With the dragged slot it ends
    /// here: that slot as the answer refuses it.
    /// </summary>
    public abstract BackpackSlot? Replace(BackpackSlot? item);

    public abstract void OnLeftButtonClick();

    public abstract void OnRightButtonClick();

    public virtual void ShowTooltip(bool show) { }

    public virtual bool DragAvailable() => true;

    public abstract void RefreshSlotByEquipAttr(bool isOpacity);

    /// <summary>Shows what the hero has there now. Card and drag belong to an item, not to its place: with another one they end.</summary>
    public void Refresh(EquipAttribute? item)
    {
        if (item != attr && (mClickSlot == this || this is BackpackEquipSlot)) SetClickSlotNone(); // what he wears stands on every card
        if (item != attr && mDraggedSlot == this) CancelDrag();
        attr = item;
        RefreshSlotByEquipAttr(mDraggedSlot != this);
    }

    public virtual void OnPointerClick(int button)
    {
        bool isExplained = button == Input.LeftButton || Backpack.type != BackpackType.eBackpack || this is BackpackEquipSlot;
        if (isExplained && mClickSlot != this)
        {
            SetClickSlotNone();
            AudioManager.GetInstance()?.PlaySlotClick();
            OnLeftButtonClick();
            mClickSlot = this;
        }
        else if (!isExplained)
        {
            SetClickSlotNone();
            OnRightButtonClick();
        }
    }

    public bool OnDragStart(int button)
    {
        SetClickSlotNone();
        if (mDraggedSlot != null || !DragAvailable() || backpackSlotType == BackpackSlotType.BackpackSlotEquip && !IsEquipExist(attr)) return false;
        mDraggedSlot = Replace(null);
        if (mDraggedSlot?.attr is { } item) Backpack.CheckEquipTypeAvailable(item.slot);
        UpdateCursor();
        return mDraggedSlot != null;
    }

    public void OnDrop(SceneObject dragged)
    {
        if (mDraggedSlot is not { } from) return;
        Log.Info($"OnDrop go {dragged.Name} self name :{Owner.Name}");
        mDraggedSlot = null; // what moves now moves by itself
        var before = from.attr;
        if (Replace(from) is { } result && result.attr == before) AudioManager.GetInstance()?.PlayWrong();
        if (!from.isInOpacity) from.RefreshSlotByEquipAttr(true);
        Backpack.SetEquipSlotSelectNone();
        UpdateCursor();
    }

    /// <summary>Released over nothing that takes it.</summary>
    public void OnDragEnd() => mDraggedSlot?.CancelDrag();

    public void CancelDrag() => OnDrop(Owner);

    protected void SetAlpha(float alpha) => icon.Alpha = alpha;

    /// <summary>What the hero can't use lies in the dark below the red: on a bright ground that would be the colour of treasure.</summary>
    protected void ShowUse(bool isUsable)
    {
        disableSprite?.Owner.SetActive(!isUsable);
        background.Color = icon.Color = isUsable ? Color.White : Useless;
    }

    private void UpdateCursor()
    {
        if (mDraggedSlot is { } from) BackpackCursor.Set(from.icon.SpriteName, from.icon.Size);
        else BackpackCursor.Clear();
    }
}
