/*
 * Builds the bag's window once, as a tree of nodes under one root, and hands its parts to the
 * BackpackInit component. Build makes the mask, the window, the worn places and the tip first,
 * then fills the component's fields through the Add helpers, and adds the dragging cursor last.
 * The parts start empty or with a first sprite; RefreshAll gives them the hero's values, and
 * AdjustBagPosition spreads the bag's slots. The lists made here are those that the refresh code
 * walks through, so their order and indexes matter.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// The window and its parts. Places count from the middle of the window.
public sealed partial class BackpackInit
{
    /// <summary>
    /// WornSlot and BagSlot are side lengths, used alike for hit box, frame and refusal sign, so
    /// that these cover each other.
    /// </summary>
    private const float Width = 395, Height = 326, StoneStep = 30, WornSlot = 36, BagSlot = 34;

    /// <summary>What a chosen slot shows all around it.</summary>
    private const float Rim = 3.5f;

    /// <summary>The window leaves room for the tips beside it.</summary>
    private const float LeftOfMiddle = 117.5f;

    /// <summary>
    /// Rows appear from top to bottom in this order. AddAttributes draws a line after eIntelligence
    /// and adds the two-hand value to the row of eAttackOneHand, so eAttackTwoHand has no entry of
    /// its own.
    /// </summary>
    private static readonly (BackpackAttrType Type, string Name)[] attributes =
    [
        (BackpackAttrType.eStrength, "cm_bag_strength"), (BackpackAttrType.eStamia, "cm_bag_stamina"), (BackpackAttrType.eDex, "cm_bag_dexterity"),
        (BackpackAttrType.eIntelligence, "cm_bag_intelligence"), (BackpackAttrType.eAttackOneHand, "cm_bag_attack"), (BackpackAttrType.eArmor, "cm_bag_armor"),
        (BackpackAttrType.eCritical, "cm_bag_critical"), (BackpackAttrType.eDodge, "cm_bag_dodge"), (BackpackAttrType.eBlock, "cm_bag_block"),
        (BackpackAttrType.eResist, "cm_bag_resistance"), (BackpackAttrType.eLuck, "cm_bag_luck"), (BackpackAttrType.eHit, "cm_bag_hit"),
    ];

    /// <summary>
    /// Where each worn place stands and on which side its name goes. The right column's names stand
    /// left of it, because the window ends at 197.5, only 33 beyond the middle of those places. A
    /// slot without an entry here stays null in equipSlotList.
    /// </summary>
    private static readonly (EquipSlot Slot, string Name, float X, float Y, bool IsNameLeft)[] places =
    [
        (EquipSlot.eHand, "cm_slot_hand", -64.5f, 100, false), (EquipSlot.eWaist, "cm_slot_waist", -64.5f, 59, false),
        (EquipSlot.eRing, "cm_slot_ring", -64.5f, 18, false), (EquipSlot.eMainHand, "cm_slot_main_hand", -64.5f, -23, false),
        (EquipSlot.eHead, "cm_slot_head", 50, 100, false), (EquipSlot.eChest, "cm_slot_chest", 164.5f, 100, true),
        (EquipSlot.eFeet, "cm_slot_shoes", 164.5f, 59, true), (EquipSlot.eRune, "cm_slot_rune", 164.5f, 18, true),
        (EquipSlot.eHelpHand, "cm_slot_help_hand", 164.5f, -23, true),
    ];

    /// <summary>Side panels stand below it.</summary>
    public required SceneObject root;

    /// <summary>Keeps the pointer from what lies behind the window.</summary>
    public required SceneObject backColliderPanel;

    /// <summary>The window with what the hero wears, and the place of the bag in it.</summary>
    public required SceneObject personalPanel, backpackPanel;

    /// <summary>The bag; it moves into the shop that is open.</summary>
    public required SceneObject bagScrollView;
    /// <summary>
    /// ShowPurse fills both, each frame while the window is open.
    /// </summary>
    public required Label coinLabel, keyLabel;
    public required CommonTooltipEquipTip equipTip;
    public required BackpackSwitchButtons switchBtn1, switchBtn2;

    /// <summary>See <see cref="fxPanel"/>.</summary>
    public required SceneObject flights;
    /// <summary>
    /// How many places of the bag are taken, such as 3/12; RefreshItemList writes it.
    /// </summary>
    public required Label countLabel;
    public required Sprite avatar, level;

    /// <summary>
    /// Returns the root with the finished component on it. Each call makes a new window, and
    /// OnCreated destroys a second one while the first lives.
    /// </summary>
    public static SceneObject Build()
    {
        var root = new SceneObject("back_pack_new") { Layer = UI.BackpackLayer };
        var mask = root.AddMask().Owner;
        // Looks the window up at the click, because the component doesn't exist yet when the mask
        // is made.
        mask.Add(new ClickArea { Clicked = static () => Instance.OnClickBeside() });
        root.Add<Newcomer>();
        var window = UI.Window("personalPanel", Width, Height, "cm_bag_title", CloseByClick);
        window.SetParent(root);
        window.Add<BackpackPersonalPanel>();
        // This node stays in the window as the bag's home. Its child bagScrollView holds the slots
        // and is the one that AdjustBagPosition moves into a shop and back.
        var bag = window.AddNode("backpackPanel");
        var content = bag.AddNode("bagScrollView");
        var worn = AddWorn(window);
        var tip = CommonTooltipEquipTip.Build();
        tip.SetParent(root);
        // All parts must be set by the time OnCreated runs: it calls Reset, which hides the
        // panels, the tip and the mask, and lays out the bag.
        root.Add(new BackpackInit
        {
            root = root.AddNode("sidePanels"),
            backColliderPanel = mask,
            personalPanel = window,
            backpackPanel = bag,
            bagScrollView = content,
            equipTip = tip.Need<CommonTooltipEquipTip>(),
            flights = AddAbove(root, "fxPanel", 1),
            coinLabel = AddCounter(window, "mark_coin", 74, UI.Money),
            keyLabel = AddCounter(window, "mark_key", 127, UI.Cream),
            countLabel = window.AddText("", TextKind.Small, 182.5f, -52.5f, TextAlign.Right),
            avatar = window.AddFrame("frame_card", 50, 36.5f, 80, 80).Owner.AddSprite("", 0, 0, 68, 68),
            level = AddLevel(window),
            switchBtn1 = AddSet(window, 24.25f, isBackup: false),
            switchBtn2 = AddSet(window, 75.75f, isBackup: true),
            attrList = AddAttributes(window),
            equipSlotList = worn,
            itemSlotList = [.. Enumerable.Range(0, GameMacro.backpackSlotNum).Select(position => AddPlace(content, position))],
            morvaneList = AddStones(window),
        });
        window.AddText("cm_bag", TextKind.Heading, -82.5f, -52.5f, TextAlign.Left);
        // Depth 2 against the 1 of fxPanel, so the two layers keep a fixed order.
        var cursor = AddAbove(root, "cursor", 2);
        cursor.Add(new BackpackCursor { mSprite = cursor.AddSprite("") });
        return root;
    }

    /// <summary>
    /// A layer with a Panel of its own, whose depth orders it apart from its place in the tree.
    /// </summary>
    private static SceneObject AddAbove(SceneObject root, string name, int depth)
    {
        var layer = root.AddNode(name);
        layer.Add(new Panel { Depth = depth });
        return layer;
    }

    private static Label AddCounter(SceneObject window, string icon, float x, Color color)
    {
        // Half the window's height is 163, so the counters stand 20 below its upper edge.
        const float y = 143;
        window.AddSprite(icon, x, y, 16, 16);
        var label = window.AddText("", TextKind.Value, x + 11, y, TextAlign.Left);
        (label.Style, label.Look) = (label.Style with { Size = 11.5f }, label.Look with { Color = color });
        return label;
    }

    /// <summary>At the portrait's corner. It tells how far the next one is.</summary>
    private static Sprite AddLevel(SceneObject window)
    {
        // Only the first picture; RefreshAttrbuite puts the hero's level into the name.
        var medal = window.AddSprite("lv_bg_back_1", 14, 1, 20, 20);
        medal.Owner.Add<HitBox>();
        // A function instead of a fixed text, so that it reads the experience of the present hero
        // and not that of the moment of building.
        medal.Owner.Add(new HoverTip { Text = static () => HoverTip.Compose(Localization.Get("cm_hud_exp"), Hero.GetCurHero()?.TellExp() ?? "") });
        return medal;
    }

    /// <summary>
    /// Lays the rows out from y = 100 downward, 11.7 apart. Intelligence, the fourth, lies at 64.9.
    /// The next would be at 53.2; the line goes to 56.05 and the further 6 put attack at 47.2. The
    /// list gets one label more than there are rows, for the second attack value.
    /// </summary>
    private static List<BackpackAttrbuite> AddAttributes(SceneObject window)
    {
        const float left = -182.5f, right = -97.5f, step = 11.7f;
        window.AddText("cm_bag_attributes", TextKind.Heading, left, 114, TextAlign.Left);
        var list = new List<BackpackAttrbuite>();
        float y = 100;
        foreach (var (type, name) in attributes)
        {
            window.AddText(name, TextKind.Name, left, y, TextAlign.Left);
            var row = window.AddNode(name, (left + right) / 2, y);
            // The box spans name and value, from -182.5 to -97.5, and is as high as a step, so the
            // tip answers along the whole row and neighbours don't overlap.
            row.Add(new HitBox { Size = new Vector2(right - left, step) });
            row.Add(HoverTip.OfStat(name));
            list.Add(AddValue(window, type, right, y));
            // In the very place of the one-hand value; FitByType shows one of them.
            if (type == BackpackAttrType.eAttackOneHand) list.Add(AddValue(window, BackpackAttrType.eAttackTwoHand, right, y));
            y -= step;
            if (type != BackpackAttrType.eIntelligence) continue;
            window.AddLine((left + right) / 2, y + step / 2 - 3, right - left);
            y -= 6;
        }
        return list;
    }

    /// <summary>A second line, the other weapon's, grows downward.</summary>
    private static BackpackAttrbuite AddValue(SceneObject window, BackpackAttrType type, float x, float y)
    {
        var label = window.AddText("", TextKind.Value, x, y + 5.5f, TextAlign.Right);
        // The upper right corner is the fixed point. That is why the label is set 5.5 higher: its
        // first line then lies about level with the name.
        label.Pivot = Vector2.One;
        return label.Owner.Add(new BackpackAttrbuite { type = type, label = label });
    }

    private static List<BackpackEquipSlot?> AddWorn(SceneObject window)
    {
        // Filled with nulls to its full length first, because the places are stored by the number
        // of their slot and not in the order of the table. Who walks through the list must skip
        // the nulls.
        var list = new List<BackpackEquipSlot?>(new BackpackEquipSlot?[GameMacro.equipSlotNum]);
        var panel = window.AddNode("equipPanel");
        foreach (var (slot, name, x, y, isNameLeft) in places)
        {
            var place = AddSlot(panel, $"{slot}", x, y, WornSlot);
            // Both hands also take eDualWield, which is no place of its own here. The mark is 39.5
            // wide around a frame of 36, so 1.75 of it shows on each side.
            list[(int)slot] = place.Add(new BackpackEquipSlot
            {
                slotType = slot,
                externalSlot = slot is EquipSlot.eMainHand or EquipSlot.eHelpHand ? [EquipSlot.eDualWield] : [],
                selectSprite = AddMark(place, "frame_chosen", WornSlot + Rim),
                background = place.AddFrame("frame_empty", 0, 0, WornSlot, WornSlot),
                ghost = place.AddSprite($"ghost_{slot}", 0, 0, 22, 22),
                icon = place.AddSprite("", 0, 0, 26, 26),
                disableSprite = AddMark(place, "slot_refused", WornSlot),
            });
            // The name begins 26 from the middle of the place, 8 beyond its edge. On the left that
            // is -38.5, and with a width of 37 it ends at -1.5, just before the first weapon
            // button at 0. On the right it reaches from 138.5 down to 101.5, and the second button
            // ends at 100.
            float side = isNameLeft ? -1 : 1;
            var label = panel.AddText(name, TextKind.Small, x + side * 26, y, isNameLeft ? TextAlign.Right : TextAlign.Left);
            label.Style = label.Style with { Fit = TextFit.Shrink, Width = 37, Height = 20, MaxLines = 2 }; // up to the weapons' buttons
        }
        return list;
    }

    /// <summary>
    /// All places are made at zero; ItemSlotAdjust arranges them by their index in the list, for
    /// window or shop. The position is also the index into the hero's itemList.
    /// </summary>
    private static BackpackItemSlot AddPlace(SceneObject bag, int position)
    {
        var place = AddSlot(bag, $"itemSlot{position}", 0, 0, BagSlot);
        return place.Add(new BackpackItemSlot
        {
            itemPosition = position,
            selectedBg = AddMark(place, "frame_chosen", BagSlot + Rim),
            background = place.AddFrame("frame_empty", 0, 0, BagSlot, BagSlot),
            icon = place.AddSprite("", 0, 0, 25, 25),
            disableSprite = AddMark(place, "slot_refused", BagSlot),
        });
    }

    /// <summary>
    /// Three rows by grade, gold on top, with the three kinds side by side.
    /// </summary>
    private static List<MorvaneInBackpack> AddStones(SceneObject window)
    {
        window.AddText("cm_bag_stones", TextKind.Heading, -182.5f, -52.5f, TextAlign.Left);
        var list = new List<MorvaneInBackpack>();
        foreach (var grade in (SceneStarType[])[SceneStarType.eGold, SceneStarType.eSilver, SceneStarType.eCopper])
        {
            foreach (var kind in (SceneStarSubType[])[SceneStarSubType.eTypeI, SceneStarSubType.eTypeII, SceneStarSubType.eTypeIII])
            {
                const float size = 25;
                // The stones made so far give the place: the remainder by 3 is the column, the
                // quotient the row. With 4 in the list both are 1, so the fifth lies at -140,
                // -106.5. The stone must therefore be added only after its place is computed.
                var place = AddSlot(window, $"{grade}{kind}", -170 + list.Count % 3 * StoneStep, -76.5f - list.Count / 3 * StoneStep, size);
                // Each pass of the loops has its own grade and kind, so each tip names its own
                // stone.
                place.Add(new HoverTip { Text = () => HoverTip.Compose(MorvaneMono.NameOf(grade, kind), Localization.Get("bt_morvane_detail")) });
                list.Add(place.Add(new MorvaneInBackpack
                {
                    backpackSlotType = BackpackSlotType.BackpackSlotMorvane,
                    type = grade,
                    subType = kind,
                    background = place.AddFrame("frame_empty", 0, 0, size, size),
                    icon = place.AddSprite("", -1, 1, 17, 17),
                    numberLabel = place.AddText("", TextKind.Number, size / 2 - 2, 6 - size / 2, TextAlign.Right),
                }));
            }
        }
        return list;
    }

    /// <summary>
    /// A button for one of the two weapon sets. At 24.25 and 75.75, with a width of 48.5, they
    /// cover 0 to 48.5 and 51.5 to 100, with a gap of 3.
    /// </summary>
    private static BackpackSwitchButtons AddSet(SceneObject window, float x, bool isBackup)
    {
        var plate = window.AddFrame("frame_tab", x, -27.5f, 48.5f, 27);
        var button = plate.MakeButton();
        var set = plate.Owner.Add(new BackpackSwitchButtons
        {
            isBackup = isBackup,
            plate = plate,
            number = plate.Owner.AddSprite("1_on", -16.5f, 0, 11, 11),
            mainHand = plate.Owner.AddSprite("", -2.5f, 0, 16, 16),
            helpHand = plate.Owner.AddSprite("", 14.5f, 0, 16, 16),
        });
        // Set last, since the button is made before the component that handles its click.
        button.Clicked = set.OnClick;
        return set;
    }

    /// <summary>
    /// An empty square that takes the pointer; the caller adds the pictures and the component.
    /// </summary>
    private static SceneObject AddSlot(SceneObject parent, string name, float x, float y, float size)
    {
        var place = parent.AddNode(name, x, y);
        place.Add(new HitBox { Size = new Vector2(size) });
        return place;
    }

    /// <summary>
    /// Starts hidden; the slots switch it on when they are chosen or refused.
    /// </summary>
    private static Sprite AddMark(SceneObject place, string sprite, float size)
    {
        var mark = place.AddFrame(sprite, 0, 0, size, size);
        mark.Owner.SetActive(false);
        return mark;
    }
}
