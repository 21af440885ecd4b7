/*
 * Builds the parts of the page for souls, mana, skills and props, and gives each slot the
 * component that drives it. Build calls the larger methods here, which register a place with
 * PageLayout and hang sprites, labels and hover tips below it. AddMana hands its bar and number
 * back so that Hero can hold them, while the other parts keep theirs in components added on the
 * spot. The small helpers make pieces that several slots share.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// What the hero spends: souls, mana, skills and props.
public static partial class BattlePage
{
    /// <summary>
    /// The slots are 41 wide and stand 45 apart, which leaves a gap of 4. AfterSlots is the
    /// wide-page column of the passive skill and the news button.
    /// </summary>
    private const float Bottle = 52, Slot = 41, FirstSlot = 164, SlotStep = 45, AfterSlots = 302;
    /// <summary>
    /// AddSkill reads this by slot index, so GameMacro.skillSlotNum must not exceed the number of
    /// keys, or building the page fails with an index out of range.
    /// </summary>
    private static readonly string[] SkillKeys = ["Q", "W", "E"];

    private static void AddSouls(PageLayout layout)
    {
        var part = layout.Add("souls", static () => GameMacro.PageSouls);
        AddHeading(layout, "cm_hud_souls", GameMacro.PageSouls.X, 15, TextAlign.Center);
        var glow = part.AddSprite("orb_full").Owner;
        var (bar, text) = AddBottle(part, "orb_soul");
        var chains = bar.Owner.AddSprite("mark_chain", 0, 0, 40, 40).Owner;
        text.Depth = 1; // above the chains
        var souls = bar.Owner.Add(new MagicBltUI { mbLable = text, mgBar = bar, mgHilightObj = glow, chains = chains });
        // The owner of the bar is the bottle to which AddBottle gave a HitBox, so the click and
        // the tip share its hit area.
        bar.Owner.Add(new BattlePageCommonButton { magicUI = souls, clickMethod = static button => button.OnMagicBtnClick() });
        bar.Owner.Add(new HoverTip { Text = MagicBltUI.Tell, Delay = 0 });
    }

    private static (ProgressBar Bar, Label Text, SceneObject Full) AddMana(PageLayout layout)
    {
        AddHeading(layout, "cm_hud_mana", GameMacro.PageMana.X, 15, TextAlign.Center);
        var part = layout.Add("mana", static () => GameMacro.PageMana);
        var full = part.AddSprite("orb_mana_full").Owner;
        var (bar, text) = AddBottle(part, "orb_mana");
        bar.Owner.Add(HoverTip.Of("cm_hud_mana", "cm_hud_mana_detail"));
        return (bar, text, full);
    }

    /// <summary>
    /// Puts ground, content, glass and number into one object and returns its bar and number. The
    /// content parameter is the sprite of the fluid, which is cut off from the top as the bottle
    /// empties.
    /// </summary>
    private static (ProgressBar Bar, Label Text) AddBottle(SceneObject part, string content)
    {
        var bottle = part.AddSprite("orb_back", 0, 0, Bottle, Bottle).Owner;
        bottle.Add<HitBox>();
        var fill = bottle.AddSprite(content, 0, 0, Bottle, Bottle);
        fill.Fill = SpriteFill.FromBottom;
        // AddLife uses the same name. The ProgressBar is not handed its sprite in either place, so
        // the name is the only mark this code gives the fill.
        fill.Owner.Name = "fill";
        bottle.AddSprite("orb_glass", 0, 0, Bottle, Bottle);
        var text = bottle.AddText("", TextKind.Number);
        text.Style = text.Style with { Size = 13 };
        return (bottle.Add<ProgressBar>(), text);
    }

    /// <summary>A narrow screen has no room for it.</summary>
    private static void AddHeading(PageLayout layout, string key, float x, float y, TextAlign align) =>
        layout.Add(key, isWide => isWide ? new(x, y, 1) : default).AddText(key, TextKind.Heading, 0, 0, align);

    private static void AddSkills(PageLayout layout)
    {
        const float y = -95;
        // The heading starts at the left edge of the first slot, 164 - 20.5 = 143.5, and stands
        // 8.5 above its upper edge.
        AddHeading(layout, "cm_hud_skills", FirstSlot - Slot / 2, y + 29, TextAlign.Left);
        var bar = layout.Add("skills", static isWide => isWide ? new(FirstSlot, y, 1) : new(155, -84, 0.87f));
        // Slots are placed relative to the bar, so one place and scale move the whole row. The
        // third is at 2 * 45 = 90, which is 254 on a wide page. On a narrow one it is 155 + 90 *
        // 0.87 = 233.3, the column where the passive skill stands.
        bar.Add(new SkillPanel { skillList = [.. Enumerable.Range(0, GameMacro.skillSlotNum).Select(i => AddSkill(bar, i, i * SlotStep, 0))] });
        AddPassive(layout.Add("passive", static isWide => isWide ? new(AfterSlots, y, 1) : new(233.5f, -167, 0.8f)), 0, 0);
    }

    private static SkillUI AddSkill(SceneObject bar, int index, float x, float y)
    {
        bar.AddFrame("frame_slot", x, y, Slot, Slot);
        var slot = bar.AddSprite("skill_default", x, y, Slot - 9, Slot - 9).Owner;
        slot.Name = $"skill_{index + 1}";
        // The picture is only 32 wide, but the hit area takes the full 41 of the frame, so its
        // border reacts too.
        slot.Add(new HitBox { Size = new Vector2(Slot) });
        var button = slot.Add(new UIButton { Refused = static () => { } }); // the slot itself tells why
        var closed = slot.AddFrame("frame_locked", 0, 0, Slot, Slot);
        closed.Owner.AddSprite("skill_locked", 0, 0, 26, 26);
        AddKey(bar, SkillKeys[index], x, y);
        // Members are assigned from top to bottom. AddRounds has to come before countLabel,
        // because it sets the rounds variable that countLabel takes.
        var ui = slot.Add(new SkillUI
        {
            skillIndex = index,
            imageButton = button,
            lockSprite = closed,
            aimedFrame = AddAimed(slot),
            disableSprite = AddSilence(slot),
            costLabel = AddCorner(slot, 1, -1),
            countSprite = AddRounds(slot, out var rounds),
            countLabel = rounds,
        });
        slot.Add(new HoverTip { Text = ui.Tell });
        return ui;
    }

    /// <summary>Round and let into the page: it works by itself, and is no button.</summary>
    private static void AddPassive(SceneObject bar, float x, float y)
    {
        // Only the frame, picture and hit area follow this size. AddSilence and AddRounds measure
        // by Slot, so the cover reaches 4 past this frame on each side.
        const float size = 33;
        bar.AddFrame("frame_inlay", x, y, size, size);
        var slot = bar.AddSprite("skill_default", x, y, size - 12, size - 12).Owner;
        slot.Name = "passive_skill";
        slot.Add(new HitBox { Size = new Vector2(size) });
        var ui = slot.Add(new PassiveSkillUI
        {
            imageButton = slot.Add(new UIButton { Refused = static () => { } }),
            disableSprite = AddSilence(slot),
            countSprite = AddRounds(slot, out var rounds),
            countLabel = rounds,
        });
        slot.Add(new HoverTip { Text = ui.Tell });
    }

    private static void AddProps(PageLayout layout)
    {
        const float y = -153;
        AddHeading(layout, "cm_hud_props", FirstSlot - Slot / 2, y + 29, TextAlign.Left);
        var bar = layout.Add("props", static isWide => isWide ? new(FirstSlot, y, 1) : new(155, -123, 0.87f));
        for (int i = 0; i < GameMacro.propSlotNum; i++)
        {
            float x = i * SlotStep;
            bar.AddFrame("frame_empty", x, 0, Slot, Slot);
            // This second frame is the slot itself and carries the component, while frame_empty
            // belongs to the bar and stays even if the slot is hidden.
            var slot = bar.AddFrame("frame_slot", x, 0, Slot, Slot).Owner;
            slot.Name = $"prop_{i + 1}";
            slot.Add<HitBox>();
            var ui = slot.Add(new PropUI
            {
                propIndex = i,
                sprite = slot.AddSprite("slot_bg_none", 0, 0, Slot - 11, Slot - 11),
                aimedFrame = AddAimed(slot),
                costLabel = AddCorner(slot, 1, -1),
                countLabel = AddCorner(slot, 1, 1),
            });
            slot.Add(new HoverTip { Text = ui.Tell });
            AddKey(bar, $"{i + 1}", x, 0);
        }
        // On a wide page this ends the row of props; on a narrow one it moves to the left of the
        // board.
        var news = layout.Add("news", static isWide => isWide ? new(AfterSlots, y, 1) : new(-234, -130, 0.8f));
        news.AddIconButton("new_info_btn", 0, 0, NewInfoManager.OnClick, 32).Owner.Add<NewInfoManager>();
    }

    private static Sprite AddAimed(SceneObject slot)
    {
        // It is 4 larger than the slot, so it shows 2 beyond each edge. It starts hidden and goes
        // to the slot's component as aimedFrame.
        var frame = slot.AddFrame("frame_spot", 0, 0, Slot + 4, Slot + 4);
        frame.Owner.SetActive(false);
        return frame;
    }

    /// <summary>On a dark ground, for the picture below may have any colour.</summary>
    private static void AddKey(SceneObject bar, string key, float x, float y)
    {
        // The centre lies 14 left of and 14 above that of the slot, so the small frame stays 1
        // inside the slot's upper left corner.
        bar.AddFrame("frame_key", x - Slot / 2 + 6.5f, y + Slot / 2 - 6.5f, 11, 11);
        var text = bar.AddText(key, TextKind.Number, x - Slot / 2 + 6.5f, y + Slot / 2 - 7);
        text.Look = text.Look with { Color = UI.Sand };
    }

    /// <summary>
    /// The arguments right and up are signs, 1 or -1, that choose the corner: (1, -1) gives (17,
    /// -13), the lower right. The text is aligned right, so longer numbers grow inwards.
    /// </summary>
    private static Label AddCorner(SceneObject slot, int right, int up)
    {
        var text = slot.AddText("", TextKind.Number, right * (Slot / 2 - 3.5f), up * (Slot / 2 - 7.5f), TextAlign.Right);
        text.Style = text.Style with { Size = 11 };
        return text;
    }

    /// <summary>Lies over a skill while none can be cast.</summary>
    private static Sprite AddSilence(SceneObject slot)
    {
        var cover = slot.AddFrame("slot_silence", 0, 0, Slot, Slot);
        cover.Owner.SetActive(false);
        return cover;
    }

    private static Sprite AddRounds(SceneObject slot, out Label text)
    {
        // The medal is centred 15.5 from the middle and 17 wide, so it juts 3.5 out of the slot.
        // It and the number are siblings and both start hidden, so showing one does not show the
        // other.
        var ground = slot.AddSprite("frame_medal", Slot / 2 - 5, Slot / 2 - 5, 17, 17);
        ground.Owner.SetActive(false);
        text = slot.AddText("", TextKind.Number, Slot / 2 - 5, Slot / 2 - 5);
        text.Owner.SetActive(false);
        return ground;
    }
}
