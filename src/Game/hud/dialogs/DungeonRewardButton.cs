using Gorvath.Engine;

namespace Gorvath;

/// <summary>One kind of reward.</summary>
public sealed class DungeonRewardButton : UISelectButton, IJoyStickButton
{
    public required CommonTooltipDungeonReward rewardPanel;
    public BonusType type;
    public required Label label;

    /// <summary>What the hero has of it, or brings along to spend.</summary>
    public required Label stockLabel;

    /// <summary>Dim while it would give nothing.</summary>
    public required Sprite icon;
    public required UIButton button;

    /// <summary>Why nothing in that shop can be bought.</summary>
    private string? lack;

    private BonusAttribute? mAttr;
    private (int Has, int Most) shown;

    public BonusAttribute? Attr
    {
        get => mAttr;
        set
        {
            mAttr = value;
            if (value is null) return;
            ShowUse();
            label.Text = type switch
            {
                BonusType.eMorvane => Localization.Get("bp_shop_morvane"),
                BonusType.eEquipShop => Localization.Get("bp_shop_equip"),
                BonusType.ePropShop => Localization.Get("bp_shop_prop"),
                BonusType.eSkillShop => Localization.Get("bp_shop_skill"),
                BonusType.eHp => $"{Localization.Get("cm_hud_life")} +{value.val}",
                BonusType.eMp => $"{Localization.Get("cm_hud_mana")} +{value.val}",
                _ => $"{Localization.Get("cm_tally_coins")} +{Hero.GetCurHero()?.WithBonus(value.val) ?? value.val}",
            };
        }
    }

    private static readonly Color Useless = new(120, 116, 130);

    private static int Gold => GameData.userProperty?.goldCoins ?? 0;

    /// <summary>He is whole already, or can buy nothing there: with the gamepad he can only leave a shop.</summary>
    internal static bool IsUseless(BonusType type) =>
        IsFull(type) || LackOf(type) != null || IsShop(type) && GameData.GetUIControlType() == UIControlType.eJoyStick;

    private static bool IsShop(BonusType type) => type is BonusType.eEquipShop or BonusType.ePropShop or BonusType.eSkillShop or BonusType.eMorvane;

    /// <summary>Nobody has to choose without knowing what he lacks.</summary>
    private void ShowUse()
    {
        lack = LackOf(type);
        var (has, most) = shown = Points(type);
        bool isFull = IsFull(type), isUseless = isFull || lack != null;
        stockLabel.Text = isFull ? Localization.Get("at_reward_full") : most > 0 ? $"{has}/{most}" : string.Format(Localization.Get("at_reward_purse"), Gold);
        stockLabel.Color = isUseless ? UI.Worse : UI.Sand;
        icon.Color = isUseless ? Useless : Color.White;
    }

    private static (int Has, int Most) Points(BonusType type) => Hero.GetCurHero() is not { } hero ? default : type switch
    {
        BonusType.eHp => (hero.Hp, hero.MaxHp),
        BonusType.eMp => (hero.Mp, hero.MaxMp),
        _ => (Gold, 0),
    };

    private static bool IsFull(BonusType type) => Points(type) is { Most: > 0 } points && points.Has >= points.Most;

    /// <summary>Null when he can pay something there. What the shop will have is known by now.</summary>
    private static string? LackOf(BonusType type)
    {
        int? cheapest = type switch
        {
            BonusType.eSkillShop => BackpackSkillShopPanel.Cheapest(),
            BonusType.ePropShop => BackpackPropShopPanel.Cheapest(),
            BonusType.eEquipShop => BackpackEquipShopPanel.Cheapest(),
            BonusType.eMorvane => BackpackFuranceMorvanePanel.Cheapest(),
            _ => 0,
        };
        if (cheapest is not { } price) return Localization.Get("at_reward_no_goods");
        return price > Gold ? string.Format(Localization.Get("at_reward_too_dear"), price) : null;
    }

    /// <summary>What a click on "take" will do.</summary>
    internal string Tell() => lack is null ? About() : UI.ShowLack($"{UI.Lack}{lack}[-]");

    private string About() => Localization.Get(type switch
    {
        BonusType.eHp => "at_reward_life",
        BonusType.eMp => "at_reward_mana",
        BonusType.eCoin => "at_reward_coins",
        BonusType.eMorvane => "at_reward_furnace",
        _ => "at_reward_shop",
    });

    /// <summary>The last blow may still heal him, and gold lands.</summary>
    protected override void OnStep()
    {
        if (mAttr is null || shown == Points(type)) return;
        ShowUse();
        if (IsChosen) rewardPanel.Select = this; // which tells it anew
    }

    public override void Select() => button.NormalSprite = "reward_button_03";

    public override void UnSelect() => button.NormalSprite = "reward_button_01";

    public void OnClick() => rewardPanel.Select = this;

    public void JoyStickSelect() => rewardPanel.Select = this;

    public void JoyStickUnSelect() { }

    public bool JoyStickIsActive() => Owner.IsActive;

    public void JoyStickClick() { }

    public bool IsChosen => rewardPanel.Select == this;

    /// <summary>Who takes up the gamepad only now may still use a shop with the mouse.</summary>
    public bool IsDoubtful => IsFull(type) || lack != null;

    public void DoRewardByType()
    {
        if (Attr is not { } bonus || Hero.GetCurHero() is not { } hero) return;
        switch (type)
        {
            case BonusType.eHp: hero.RestoreHp(bonus.val); break;
            case BonusType.eMp: hero.RestoreMagic(bonus.val); break;
            case BonusType.eCoin: hero.PickUpCoin(bonus.val, true); break;
            case BonusType.eMorvane: BackpackInit.Show(BackpackType.eFurnaceMorvane); break;
            case BonusType.eEquipShop: BackpackInit.Show(BackpackType.eEquipShop); break;
            case BonusType.ePropShop: BackpackInit.Show(BackpackType.ePropShop); break;
            case BonusType.eSkillShop: BackpackInit.Show(BackpackType.eSkillShop); break;
        }
    }
}
