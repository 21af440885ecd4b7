/*
 * Builds the window of the hero's sheet once, as a tree of labels, bars and icon buttons that the
 * other half of the class fills on each opening. Build lays out three columns of values by row
 * number, lays invisible hover lines over them, and then sets three lists of icons below. The
 * panel must exist before the lists are made, because each button keeps a reference to it; the
 * button arrays are therefore handed over empty and filled by AddList. Rows are tied together by
 * number only, so a value that moves to another row must take its hover line along.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// Three columns of values, below them what he carries on his skin and what befalls him.
public sealed partial class CommonTooltipHeroStatus
{
    /// <summary>
    /// Measured from the middle of the window: Top is 304 / 2 - 49 = 103, and row r stands at 103 -
    /// 15.5 * r. ColumnStep leaves 16 units between columns of 136.
    /// </summary>
    private const float Width = 470, Height = 304, ColumnWidth = 136, ColumnStep = 152, Top = Height / 2 - 49, Pitch = 15.5f, IconStep = 23;
    /// <summary>
    /// Two rows of six for each list. Fill shows no more things than there are buttons, so a
    /// thirteenth buff would be left out.
    /// </summary>
    private const int IconsInRow = 6, MostIcons = 12;

    public required Label hpLabel, mpLabel, expLabel, godNameLabel, criticalLabel, blockLabel, dodgeLabel, resistLabel, hitLabel, armorLabel;
    public required Label strengthLabel, dexLabel, intelligenceLabel, staminaLabel, mainHandNumberLabel, helpHandNumberLabel, detailLabel;

    /// <summary>In place of an empty list.</summary>
    public required Label[] nothingLabels;
    public required ProgressBar expBar;
    public required Sprite mainHandTypeSprite, helpHandTypeSprite;
    /// <summary>
    /// The three arrays keep their MostIcons buttons for as long as the window lives; an opening
    /// only refills, shows and hides them.
    /// </summary>
    public required CommonTooltipHeroStatusTattoo[] tattooButtons;
    public required CommonTooltipHeroStatusBuff[] buffIcons;
    public required CommonTooltipHeroStatusDebuff[] debuffIcons;

    public static SceneObject Build()
    {
        // Six rows of values and a gap of 8 bring listTop to 103 - 93 - 8 = 2, so a seventh row
        // would run into the line and the headings of the lists.
        const float listTop = Top - 6 * Pitch - 8, detailHeight = 48, detailY = UI.Padding + detailHeight / 2 - Height / 2;
        // The title is blank here, since ShowPools writes the hero's name into it at each opening.
        var window = UI.Window("hero_status", Width, Height, " ", static () => CommonTooltip.Instance?.ShowHeroStatus(false));
        Label Stat(int column, int row, LocalizationType name) => window.AddValue(name, LeftOf(column), LeftOf(column) + ColumnWidth, Top - row * Pitch);
        Label Value(int column, int row, string name) => window.AddValue(name, LeftOf(column), LeftOf(column) + ColumnWidth, Top - row * Pitch);
        Sprite Hand(int row) => window.AddSprite("attackTypePhysicClose", LeftOf(1) + 76, Top - row * Pitch, 14, 14);
        // At row 3.7 the bar lies just under the experience in row 3; row 4 of this column stays
        // free for it.
        var exp = window.AddFrame("frame_bar", LeftOf(0) + ColumnWidth / 2, Top - 3.7f * Pitch, ColumnWidth, 5);
        exp.Owner.AddSprite("bar_exp", 0, 0, ColumnWidth, 5).Owner.Name = "fill";
        window.AddLine(0, listTop + 8, Width - 2 * UI.Padding);
        window.AddFrame("frame_sheet", 0, detailY, Width - 2 * UI.Padding, detailHeight);
        // Made before the lists, as every button requires the panel as its heroStatus.
        var panel = window.Add(new CommonTooltipHeroStatus
        {
            hpLabel = Stat(0, 0, LocalizationType.eHP),
            mpLabel = Stat(0, 1, LocalizationType.eMP),
            armorLabel = Stat(0, 2, LocalizationType.eArmor),
            expLabel = Value(0, 3, "cm_experience"),
            expBar = exp.Owner.Add<ProgressBar>(),
            godNameLabel = Value(0, 5, "cm_worshipped"),
            strengthLabel = Stat(1, 0, LocalizationType.eStrength),
            staminaLabel = Stat(1, 1, LocalizationType.eStamina),
            intelligenceLabel = Stat(1, 2, LocalizationType.eIntelligence),
            dexLabel = Stat(1, 3, LocalizationType.eDex),
            mainHandNumberLabel = Value(1, 4, "cm_slot_main_hand"),
            mainHandTypeSprite = Hand(4),
            helpHandNumberLabel = Value(1, 5, "cm_slot_help_hand"),
            helpHandTypeSprite = Hand(5),
            hitLabel = Stat(2, 0, LocalizationType.eHit),
            criticalLabel = Stat(2, 1, LocalizationType.eCritical),
            blockLabel = Stat(2, 2, LocalizationType.eBlock),
            dodgeLabel = Stat(2, 3, LocalizationType.eDodge),
            resistLabel = Stat(2, 4, LocalizationType.eResist),
            detailLabel = window.AddText("", TextKind.Body, 0, detailY).Clamp(Width - 2 * UI.Padding - 16, detailHeight - 8, 0),
            nothingLabels = [.. Enumerable.Range(0, 3).Select(column =>
                window.AddText("cm_nothing_yet", TextKind.Small, LeftOf(column), listTop - 20, TextAlign.Left))],
            tattooButtons = new CommonTooltipHeroStatusTattoo[MostIcons],
            buffIcons = new CommonTooltipHeroStatusBuff[MostIcons],
            debuffIcons = new CommonTooltipHeroStatusDebuff[MostIcons],
        });
        // Keys of the hover texts, by column and then by row, in the same order as the values
        // above. Both hands share the attack text, hence the same key in rows 4 and 5. Experience
        // has no entry, and the god in row 5 gets a tip of his own below.
        string[][] explained =
        [
            ["cm_hud_life", "cm_hud_mana", "cm_bag_armor"],
            ["cm_bag_strength", "cm_bag_stamina", "cm_bag_intelligence", "cm_bag_dexterity", "cm_bag_attack", "cm_bag_attack"],
            ["cm_bag_hit", "cm_bag_critical", "cm_bag_block", "cm_bag_dodge", "cm_bag_resistance"],
        ];
        for (int column = 0; column < explained.Length; column++)
        {
            for (int row = 0; row < explained[column].Length; row++) Explain(explained[column][row], column, row, HoverTip.OfStat(explained[column][row]));
        }
        // The method is handed over, not its result: the god is looked up when the tip asks for
        // its text, and may have changed since the window was built.
        Explain("cm_worshipped", 0, 5, new HoverTip { Text = TellGod });
        AddList(0, "cm_tattoos", panel.tattooButtons,
            (bg, icon) => new CommonTooltipHeroStatusTattoo { heroStatus = panel, buttonColor = bg, iconSprite = icon });
        AddList(1, "cm_buffs", panel.buffIcons, (bg, icon) => new CommonTooltipHeroStatusBuff { heroStatus = panel, bgSprite = bg, iconSprite = icon });
        AddList(2, "cm_debuffs", panel.debuffIcons, (bg, icon) => new CommonTooltipHeroStatusDebuff { heroStatus = panel, bgSprite = bg, iconSprite = icon });
        return window;

        // Lays a node without picture over one value. Its box is as wide as the column and as high
        // as the pitch, so that neighbouring rows meet without a gap and without overlapping.
        void Explain(string name, int column, int row, HoverTip tip)
        {
            var line = window.AddNode(name, LeftOf(column) + ColumnWidth / 2, Top - row * Pitch);
            line.Add(new HitBox { Size = new Vector2(ColumnWidth, Pitch) });
            line.Add(tip);
        }

        // Fills the given array in place, which is the very one the panel holds. The factory gets
        // the frame and the icon, as each kind of button keeps them under names of its own.
        void AddList<T>(int column, string title, T[] buttons, Func<Sprite, Sprite, T> make) where T : HeroStatusPanelSelectButton
        {
            window.AddText(title, TextKind.Heading, LeftOf(column), listTop - 4, TextAlign.Left);
            for (int i = 0; i < buttons.Length; i++)
            {
                // Remainder and whole division give place and row: button 7 is the second of the
                // second row, at LeftOf(column) + 33.5 and 2 - 25 - 23 = -46. The sixth icon ends
                // at 125.5 + 10.5 = 136, exactly the column's width.
                float x = LeftOf(column) + 10.5f + i % IconsInRow * IconStep, y = listTop - 25 - i / IconsInRow * IconStep;
                var bg = window.AddFrame("button_page_01", x, y, 21, 21);
                // The button sits on the frame's own object with the icon as its child, so hiding
                // its Owner hides the whole.
                buttons[i] = bg.Owner.Add(make(bg, bg.Owner.AddSprite("", 0, 0, 17, 17)));
                bg.Owner.Add<HitBox>();
                bg.Owner.Add(new ClickArea { Clicked = buttons[i].OnClick });
            }
        }
    }

    /// <summary>What the god gives, and what he takes for it. His ring tells it, too, but not to who wears another one.</summary>
    private static string TellGod() => GodAttribute.curGod is { } god ? HoverTip.Compose(god.name, god.buffList.FirstOrDefault()?.detail) : "";

    /// <summary>
    /// Column 1 is centred: the left edges are -220, -68 and 84, and the last column ends at 220,
    /// 15 units short of the window's edge.
    /// </summary>
    private static float LeftOf(int column) => (column - 1) * ColumnStep - ColumnWidth / 2;
}
