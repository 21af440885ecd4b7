using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

public sealed partial class MainSceneSelectHeroPanel
{
    private const float Width = 504, Height = 346, StripPlace = 82, StatRow = 16, StatColumn = 92, DetailWidth = 250, DetailHeight = 118;

    public static MainSceneSelectHeroPanel Build(SceneObject scene)
    {
        MainSceneSelectHeroPanel panel = null!;
        var (holder, window) = SceneWindow.Build(scene, "hero_panel", Width, Height, "cm_choose_hero", () => panel.OnCloseBtnClick(), hasCloseButton: true);
        var strip = window.AddNode("strip", 0, StripPlace).Add(new ScrollView
        {
            ViewSize = new Vector2(mItemWidth * (mMaxItemPerView - 1) + MainSceneHeroButton.CardSize.X, MainSceneHeroButton.CardSize.Y),
            IsHorizontal = true,
            IsVertical = false,
        });
        strip.Owner.AddNode("content");

        window.AddFrame("frame_sheet", -138, -49, 198, 6 * StatRow + 22);
        Label Stat(int place, LocalizationType name)
        {
            float x = -226 + place / 6 * (StatColumn + 6), y = -8 - place % 6 * StatRow;
            window.AddText(GameData.localizationMap?.GetValueOrDefault(name) ?? "", TextKind.Name, x, y, TextAlign.Left);
            return window.AddText("", TextKind.Value, x + StatColumn - 14, y, TextAlign.Right);
        }

        var detail = window.AddNode("detail", 103, -49).Add(new ScrollView { ViewSize = new Vector2(DetailWidth + 8, DetailHeight) });
        var text = detail.Owner.AddNode("content");
        var price = window.AddNode("price", 50, -142);
        var buy = price.AddButton("cm_buy_hero", 0, 0, () => panel.OnBuyHeroBtnClick(), 110, 24);
        buy.Owner.Child("label")!.Position = new Vector2(-20, 0);
        buy.Owner.AddSprite("coin", 15, 0, 12, 12);
        var locked = window.AddFrame("frame_button_off", 50, -142, 110, 24);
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
            strengthLabel = Stat(0, LocalizationType.eStrength),
            dexLabel = Stat(1, LocalizationType.eDex),
            intlligenceLabel = Stat(2, LocalizationType.eIntelligence),
            stamaLabel = Stat(3, LocalizationType.eStamina),
            damageLabel = Stat(4, LocalizationType.eATK),
            armorLabel = Stat(5, LocalizationType.eArmor),
            hitLabel = Stat(6, LocalizationType.eHit),
            criticalLabel = Stat(7, LocalizationType.eCritical),
            dodgeLabel = Stat(8, LocalizationType.eDodge),
            blockLabel = Stat(9, LocalizationType.eBlock),
            resLabel = Stat(10, LocalizationType.eResist),
            luckLabel = Stat(11, LocalizationType.eMF),
        };
        return holder.Add(panel);
    }
}
