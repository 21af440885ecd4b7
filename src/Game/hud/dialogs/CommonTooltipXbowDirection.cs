/*
 * Asks for the direction of a ballista with up to four arrows around it. Set xBow before Begin,
 * which moves the panel onto the ballista and hides arrows that would point off the grid. Clicks
 * and the gamepad both end in Choose, which sets the direction and closes the panel.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Chooses where a ballista shoots: an arrow on each side of it that has cells.</summary>
public sealed class CommonTooltipXbowDirection : CommonTooltipPanelBase
{
    private const float Reach = 36, ArrowSize = 28;

    public BallistaAuxiliary? xBow;
    public required JoyStickButtonCollection collection;
    public required SceneObject topArrow, bottomArrow, leftArrow, rightArrow;

    /// <summary>Lies upon the one that is asked about, since that one is dim now.</summary>
    public required Sprite bow;

    public static SceneObject Build()
    {
        var root = new SceneObject("xbow_direction");
        FxParts.Halo(0xffe0a0, 110)(root);
        var bow = root.AddSprite("auxiliary_ballistaAuxiliary");
        // Declared ahead of the arrows because their handlers capture this variable. They run on a
        // click, when it has long been assigned.
        CommonTooltipXbowDirection panel = null!;
        // The order up, down, left, right is fixed: the fields below and the stick input both rely
        // on these indexes.
        SceneObject[] arrows = [Arrow("button_up", 0, Reach, () => panel.OnTopClick()), Arrow("button_down", 0, -Reach, () => panel.OnBottomClick()),
            Arrow("button_left", -Reach, 0, () => panel.OnLeftClick()), Arrow("button_right", Reach, 0, () => panel.OnRightClick())];
        panel = root.Add(new CommonTooltipXbowDirection
        {
            collection = root.Add(new JoyStickButtonCollection { objects = arrows }),
            topArrow = arrows[0],
            bottomArrow = arrows[1],
            leftArrow = arrows[2],
            rightArrow = arrows[3],
            bow = bow,
        });
        return root;

        SceneObject Arrow(string sprite, float x, float y, Action clicked) => root.AddIconButton(sprite, x, y, clicked, ArrowSize).Owner;
    }

    public override void Begin()
    {
        base.Begin();
        // If the ballista is gone, position and arrows stay as they were.
        if (!xBow.Exists()) return;
        // The ballista has another parent, so its place goes through world coordinates into those
        // of this panel's parent.
        Owner.Position = Owner.Parent!.ToLocal(xBow.Owner.WorldPosition);
        Log.Info($"xbox:{xBow.Row},{xBow.Col}");
        xBow.ShowOn(bow);
        // Row 0 is the top one and column 0 the leftmost: a ballista at 0, 0 gets only the arrows
        // down and right, if the grid goes on there.
        topArrow.SetActive(xBow.Row > 0);
        bottomArrow.SetActive(xBow.Row < GameMacro.gridRows - 1);
        leftArrow.SetActive(xBow.Col > 0);
        rightArrow.SetActive(xBow.Col < GameMacro.gridCols - 1);
        // Comes after the arrows are switched, so that the selection starts from those now active.
        collection.Reset();
    }

    public void OnTopClick() => Choose(ToolTipAlignType.eTop);

    public void OnBottomClick() => Choose(ToolTipAlignType.eBottom);

    public void OnLeftClick() => Choose(ToolTipAlignType.eLeft);

    public void OnRightClick() => Choose(ToolTipAlignType.eRight);

    /// <summary>The stick points where the arrow does. On its way there it may point elsewhere, so it is looked at in each frame.</summary>
    public override bool DoCommonTooltipStickInput()
    {
        if (base.DoCommonTooltipStickInput()) return true;
        var (x, y) = (Input.PadAxis(JoyStickControl.LeftStickX), Input.PadAxis(JoyStickControl.LeftStickY));
        if (x != 0 || y != 0)
        {
            // The larger deflection decides: x 0.3 and y 0.8 give 0, up. A tie goes to the
            // horizontal, so x -0.5 and y 0.5 give 2, left.
            int arrow = MathF.Abs(y) > MathF.Abs(x) ? (y > 0 ? 0 : 1) : x < 0 ? 2 : 3;
            if (!collection.objects[arrow].IsActive) return true; // there is nothing to shoot at
            collection.Select(arrow);
        }
        // Without a pad the result is null, which also fails the comparison, so the input counts
        // as unused.
        if (GameControl.GetInstance()?.GetButtonDown(JoyStickControl.A) is not > 0) return false;
        collection.Current?.JoyStickClick();
        return true;
    }

    private void Choose(ToolTipAlignType direction)
    {
        // The ballista may be gone by now; then no direction is set, but the panel still closes.
        xBow.OrNone()?.SetDirection(direction);
        UnShow();
    }
}
