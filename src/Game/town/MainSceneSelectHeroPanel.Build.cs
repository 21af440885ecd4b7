/*
 * Lays out the hero window: the strip of cards above, the values and first skill at the left
 * below, the description and the choose or buy button at the right. Build makes only the empty
 * frame and hands its pieces to the panel. The cards are added when the panel is enabled, and the
 * texts are written when a hero is selected.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

public sealed partial class MainSceneSelectHeroPanel
{
    private const float Width = 504, Height = 346, StripPlace = 82, StatRow = 16, StatColumn = 92, DetailWidth = 250, DetailHeight = 118;
    /// <summary>
    /// Rows in one column of values; fourteen values fill two columns.
    /// </summary>
    private const int StatRows = 7;

    public static MainSceneSelectHeroPanel Build(SceneObject scene)
    {
        // The window, tooltip and buttons capture this variable before the panel exists, so none
        // of their callbacks may run until it is assigned below.
        MainSceneSelectHeroPanel panel = null!;
        var (holder, window) = SceneWindow.Build(scene, "hero_panel", Width, Height, "cm_choose_hero", () => panel.OnCloseBtnClick(), hasCloseButton: true);
        // Five cards fit exactly: four steps of 90 and one card of 84 make 444 units.
        var strip = window.AddNode("strip", 0, StripPlace).Add(new ScrollView
        {
            ViewSize = new Vector2(mItemWidth * (mMaxItemPerView - 1) + MainSceneHeroButton.CardSize.X, MainSceneHeroButton.CardSize.Y),
            IsHorizontal = true,
            IsVertical = false,
        });
        // The panel looks this node up by name below to get the parent of the cards, so both names
        // must change together.
        strip.Owner.AddNode("content");

        // The frame is placed by its middle: at a height of 7 * 16 + 22 = 134 the middle lies at
        // 10 - 67 = -57, which keeps the top edge at 10 if the number of rows changes.
        window.AddFrame("frame_sheet", -138, 10 - (StatRows * StatRow + 22) / 2, 198, StatRows * StatRow + 22);
        Label Stat(int place, LocalizationType name)
        {
            // Integer division picks the column and the remainder the row. Place 8 gives column 1
            // and row 1, so x = -226 + 98 = -128 and y = -8 - 16 = -24.
            float x = -226 + place / StatRows * (StatColumn + 6), y = -8 - place % StatRows * StatRow;
            window.AddText(GameData.localizationMap?.GetValueOrDefault(name) ?? "", TextKind.Name, x, y, TextAlign.Left);
            return window.AddText("", TextKind.Value, x + StatColumn - 14, y, TextAlign.Right);
        }

        var skill = window.AddSprite("skill_default", -221, -146, 26, 26);
        // Wider than the picture and pivoted near its left end, so the tooltip also answers over
        // the skill's name.
        skill.Owner.Add(new HitBox { Size = new Vector2(190, 28), Pivot = new Vector2(0.07f, 0.5f) });
        skill.Owner.Add(new HoverTip { Text = () => panel.TellSkill() });
        var skillName = skill.Owner.AddText("", TextKind.Value, 20, 0, TextAlign.Left);
        skillName.Style = skillName.Style with { Fit = TextFit.Shrink, Width = 150, MaxLines = 1 };
        var detail = window.AddNode("detail", 103, -49).Add(new ScrollView { ViewSize = new Vector2(DetailWidth + 8, DetailHeight) });
        var text = detail.Owner.AddNode("content");
        // The buy button, the locked frame and the choose button share this spot; Show has to
        // leave just one of them active.
        var price = window.AddNode("price", 173, -142);
        var buy = price.AddButton("cm_buy_hero", 0, 0, () => panel.OnBuyHeroBtnClick(), 110, 24);
        UI.LabelOf(buy).Owner.Position = new Vector2(-20, 0);
        buy.Owner.AddSprite("coin", 15, 0, 12, 12);
        var locked = window.AddFrame("frame_button_off", 173, -142, 110, 24);
        locked.Owner.AddText("cm_hero_locked", TextKind.Small);
        panel = new MainSceneSelectHeroPanel
        {
            heroParent = strip.Owner.Child("content")!,
            carousel = strip.Owner.Add(new Carousel
            {
                scroll = strip,
                btnLeft = window.AddIconButton("button_left", -237, StripPlace),
                btnRight = window.AddIconButton("button_right", 237, StripPlace),
                itemWidth = mItemWidth,
                itemsPerView = mMaxItemPerView,
            }),
            detailScrollView = detail,
            buyBtnObj = buy,
            buyBtnBg = locked.Owner,
            startButton = window.AddPlate("cm_choose", 173, -142, () => panel.OnSelectClick(), 110, 24),
            priceLabel = buy.Owner.AddText("", TextKind.Value, 24, 0, TextAlign.Left),
            unlockLabel = text.AddParagraph("", TextKind.Body, -DetailWidth / 2, DetailHeight / 2, DetailWidth),
            descriptionLabel = text.AddParagraph("", TextKind.Body, -DetailWidth / 2, DetailHeight / 2, DetailWidth),
            lifeLabel = Stat(0, LocalizationType.eHP),
            strengthLabel = Stat(1, LocalizationType.eStrength),
            dexLabel = Stat(2, LocalizationType.eDex),
            intlligenceLabel = Stat(3, LocalizationType.eIntelligence),
            stamaLabel = Stat(4, LocalizationType.eStamina),
            damageLabel = Stat(5, LocalizationType.eATK),
            armorLabel = Stat(6, LocalizationType.eArmor),
            manaLabel = Stat(7, LocalizationType.eMP),
            hitLabel = Stat(8, LocalizationType.eHit),
            criticalLabel = Stat(9, LocalizationType.eCritical),
            dodgeLabel = Stat(10, LocalizationType.eDodge),
            blockLabel = Stat(11, LocalizationType.eBlock),
            resLabel = Stat(12, LocalizationType.eResist),
            luckLabel = Stat(13, LocalizationType.eMF),
            skillSprite = skill,
            skillLabel = skillName,
        };
        return holder.Add(panel);
    }
}
