using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// What the hero spends: souls, mana, skills and props.
public static partial class BattlePage
{
    private const float Bottle = 52;
    private static readonly string[] SkillKeys = ["Q", "W", "E"];

    private static float Slot => Places.Slot;

    private static void AddSouls(SceneObject page)
    {
        var at = GameMacro.HeroSPBarPosition;
        AddHeading(page, "cm_hud_souls", at.X, at.Y + 35, TextAlign.Center);
        var glow = page.AddSprite("orb_full", at.X, at.Y).Owner;
        var (bar, text) = AddBottle(page, at, "orb_soul");
        var souls = bar.Owner.Add(new MagicBltUI { mbLable = text, mgBar = bar, mgHilightObj = glow });
        bar.Owner.Add(new BattlePageCommonButton { magicUI = souls, clickMethodName = nameof(BattlePageCommonButton.OnMagicBtnClick) });
        bar.Owner.Add(HoverTip.Of("cm_hud_souls", "cm_hud_souls_detail"));
    }

    private static (ProgressBar Bar, Label Text) AddMana(SceneObject page)
    {
        var at = GameMacro.HeroMPBarPosition;
        AddHeading(page, "cm_hud_mana", at.X, at.Y + 35, TextAlign.Center);
        var mana = AddBottle(page, at, "orb_mana");
        mana.Bar.Owner.Add(HoverTip.Of("cm_hud_mana", "cm_hud_mana_detail"));
        return mana;
    }

    private static (ProgressBar Bar, Label Text) AddBottle(SceneObject page, Vector2 at, string content)
    {
        var bottle = page.AddSprite("orb_back", at.X, at.Y, Bottle, Bottle).Owner;
        bottle.Add<HitBox>();
        var fill = bottle.AddSprite(content, 0, 0, Bottle, Bottle);
        fill.Fill = SpriteFill.FromBottom;
        fill.Owner.Name = "fill";
        bottle.AddSprite("orb_glass", 0, 0, Bottle, Bottle);
        var text = bottle.AddText("", TextKind.Number);
        text.Style = text.Style with { Size = 13 };
        return (bottle.Add<ProgressBar>(), text);
    }

    private static void AddSkills(SceneObject page)
    {
        AddHeading(page, "cm_hud_skills", Places.Skills.X - Slot / 2, Places.Skills.Y + 29, TextAlign.Left);
        var bar = page.AddNode("skills");
        var slots = Enumerable.Range(0, GameMacro.skillSlotNum).Select(i => AddSkill(bar, i, Places.Skills.X + i * Places.SlotStep, Places.Skills.Y)).ToArray();
        bar.Add(new SkillPanel { skillList = slots });
        AddPassive(bar, Places.Passive.X, Places.Passive.Y);
    }

    private static SkillUI AddSkill(SceneObject bar, int index, float x, float y)
    {
        bar.AddFrame("frame_slot", x, y, Slot, Slot);
        var slot = bar.AddSprite("skill_default", x, y, Slot - 9, Slot - 9).Owner;
        slot.Name = $"skill_{index + 1}";
        slot.Add(new HitBox { Size = new Vector2(Slot) });
        var button = slot.Add(new UIButton { Refused = static () => { } }); // the slot itself tells why
        var closed = slot.AddFrame("frame_locked", 0, 0, Slot, Slot);
        closed.Owner.AddSprite("skill_locked", 0, 0, 26, 26);
        AddKey(bar, SkillKeys[index], x, y);
        var ui = slot.Add(new SkillUI
        {
            skillIndex = index,
            imageButton = button,
            lockSprite = closed,
            costLabel = AddCorner(slot, 1, -1),
            disableSprite = AddSilence(slot),
            countSprite = AddRounds(slot, out var rounds),
            countLabel = rounds,
        });
        slot.Add(new HoverTip { Text = ui.Tell });
        return ui;
    }

    private static void AddPassive(SceneObject bar, float x, float y)
    {
        float size = Places.HasHeadings ? 33 : 24;
        bar.AddFrame("frame_card_dark", x, y, size, size);
        var slot = bar.AddSprite("skill_default", x, y, size - 8, size - 8).Owner;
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

    private static void AddProps(SceneObject page)
    {
        AddHeading(page, "cm_hud_props", Places.Props.X - Slot / 2, Places.Props.Y + 29, TextAlign.Left);
        for (int i = 0; i < GameMacro.propSlotNum; i++)
        {
            var (x, y) = (Places.Props.X + i * Places.SlotStep, Places.Props.Y);
            page.AddFrame("frame_empty", x, y, Slot, Slot);
            var slot = page.AddFrame("frame_slot", x, y, Slot, Slot).Owner;
            slot.Name = $"prop_{i + 1}";
            slot.Add<HitBox>();
            var ui = slot.Add(new PropUI
            {
                propIndex = i,
                sprite = slot.AddSprite("slot_bg_none", 0, 0, Slot - 11, Slot - 11),
                costLabel = AddCorner(slot, 1, -1),
                countLabel = AddCorner(slot, 1, 1),
            });
            slot.Add(new HoverTip { Text = ui.Tell });
            AddKey(page, $"{i + 1}", x, y);
        }
        var tell = page.AddIconButton("new_info_btn", Places.News.X, Places.News.Y, NewInfoManager.OnClick, 32);
        tell.Owner.Add<NewInfoManager>();
    }

    private static void AddKey(SceneObject bar, string key, float x, float y) => bar.AddText(key, TextKind.Small, x - Slot / 2 + 6, y + Slot / 2 - 6);

    private static Label AddCorner(SceneObject slot, int right, int up)
    {
        var text = slot.AddText("", TextKind.Number, right * (Slot / 2 - 3), up * (Slot / 2 - 7), TextAlign.Right);
        text.Style = text.Style with { Size = 10 };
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
        var ground = slot.AddSprite("frame_medal", Slot / 2 - 5, Slot / 2 - 5, 17, 17);
        ground.Owner.SetActive(false);
        text = slot.AddText("", TextKind.Number, Slot / 2 - 5, Slot / 2 - 5);
        text.Owner.SetActive(false);
        return ground;
    }
}
