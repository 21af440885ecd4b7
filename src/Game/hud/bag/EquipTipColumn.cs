/*
 * Draws one item as a card with picture, name, main number, text and price. Build creates the
 * card, and Show fills it or hides it, keeping item and cost for the dialog that the detail button
 * opens. Show ends in ShowNumber, which compares the item with its rival through Number. Armour
 * from affixes comes from ArmorOfAffixes, which also takes in what else the current hero wears.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>One item of the comparison. What does not fit is told by the dialog behind the detail button.</summary>
public sealed class EquipTipColumn : Component
{
    public const float Width = 110, Height = 242;

    /// <summary>
    /// Leaves 9 on either side: 110 - 18 = 92, so the left-aligned paragraph begins at -46.
    /// </summary>
    private const float TextWidth = Width - 18;

    /// <summary>
    /// Frame and name colour by quality. The entry for eNormal must stay: Show looks it up on each
    /// fill, as the fallback for a quality that is not listed.
    /// </summary>
    private static readonly Dictionary<EquipQuality, (string Frame, Color Name)> looks = new()
    {
        [EquipQuality.eNormal] = ("frame_tip", Color.Hex(0xe8d8b4)),
        [EquipQuality.eMagic] = ("frame_tip_magic", Color.Hex(0x7ab4ff)),
        [EquipQuality.eRare] = ("frame_tip_rare", Color.Hex(0xc490ff)),
        [EquipQuality.eUnique] = ("frame_tip_unique", Color.Hex(0xffa44a)),
    };

    public required Sprite frame, icon, ground, attackType;
    public required Label title, nameLabel, handType, attack, detail, price;
    public required UIButton detailButton;

    /// <summary>Null hides the column.</summary>
    public EquipAttribute? item { get; private set; }

    /// <summary>What the price says.</summary>
    public int cost { get; private set; }

    public static EquipTipColumn Build(SceneObject parent, string title)
    {
        var column = parent.AddFrame("frame_tip", 0, 0, Width, Height);
        var root = column.Owner;
        root.Add<HitBox>();
        var heading = root.AddText(title, TextKind.Heading, 0, 109);
        var ground = root.AddFrame("equipment_grid_bg", 0, 83, 38, 38);
        var name = root.AddText("", TextKind.Value, 0, 48);
        name.Style = name.Style with { Size = 11, Fit = TextFit.Shrink, Width = TextWidth, Height = 25, MaxLines = 2 };
        var hand = root.AddText("", TextKind.Small, 0, 30);
        var attack = root.AddText("", TextKind.Value, 2, 17, TextAlign.Left);
        attack.Style = attack.Style with { Size = 12 };
        root.AddLine(0, 7, TextWidth);
        var detail = root.AddParagraph("", TextKind.Small, -TextWidth / 2, 3, TextWidth);
        detail.Style = detail.Style with { Size = 8.5f, Fit = TextFit.Clamp, Height = 72 };
        detail.Look = detail.Look with { Color = Color.Hex(0xe8dcc8) };
        root.AddLine(0, -73, TextWidth);
        root.AddSprite("mark_coin", -12, -83, 11, 11);
        var price = root.AddText("", TextKind.Value, -3, -83, TextAlign.Left);
        price.Look = price.Look with { Color = UI.Money };
        var made = root.Add(new EquipTipColumn
        {
            frame = column,
            ground = ground,
            icon = root.AddSprite("", 0, 83, 29, 29),
            title = heading,
            nameLabel = name,
            handType = hand,
            attackType = root.AddSprite("none", -8, 17, 14, 14),
            attack = attack,
            detail = detail,
            price = price,
            detailButton = root.AddButton("…", 40, -83, width: 18, height: 12),
        });
        // Reads item and cost at the click, so the button needs no new handler when Show brings
        // another item.
        made.detailButton.Clicked = () => CommonTooltip.Instance?.ShowEquipDetail(true, made.item, made.cost);
        return made;
    }

    /// <param name="rival">The item beside it: the better number is marked.</param>
    public void Show(EquipAttribute? shown, int cost, EquipAttribute? rival)
    {
        (item, this.cost) = (shown, cost);
        Owner.SetActive(shown != null);
        // A hidden column keeps its old texts and sprites; the next item overwrites them.
        if (shown is null) return;
        var (look, color) = looks.GetValueOrDefault(shown.quality, looks[EquipQuality.eNormal]);
        frame.SpriteName = look;
        icon.SpriteName = shown.spriteName;
        ground.SpriteName = BackpackEquipSlot.GetBgSpriteName(shown.quality);
        nameLabel.Text = shown.GetMutiLanguageEquipName();
        nameLabel.Look = nameLabel.Look with { Color = color };
        handType.Text = shown.GetEquipSlotStr();
        attackType.SpriteName = shown.GetAttackTypeSprite();
        detail.Text = UI.ShowLack(shown.GetContentString());
        price.Text = $"{cost}";
        // Must come after the texts are set, since it asks whether the name or the detail just
        // written was cut.
        detailButton.Owner.SetActive(detail.Letters.IsCut || nameLabel.Letters.IsCut);
        ShowNumber(shown, rival);
    }

    private void ShowNumber(EquipAttribute shown, EquipAttribute? rival)
    {
        // Only items of the same type are compared; otherwise the difference stays 0, with no mark
        // and the neutral colour. Armour of 40 against 33 gives 7 and an upward mark.
        int more = ArmorOfAffixes(shown), difference = rival is null || rival.type != shown.type ? 0 : Number(shown) - Number(rival);
        attack.Text = shown.GetAttackArmorStr() + (more > 0 ? $"+{more}" : "") + (difference > 0 ? " ▲" : difference < 0 ? " ▼" : "");
        attack.Look = attack.Look with { Color = difference > 0 ? UI.Better : difference < 0 ? UI.Worse : UI.Cream };
    }

    /// <summary>
    /// Weapons compare by maxATK alone, other items by maxDEF plus what their affixes add, so a
    /// piece with less armour of its own can still win.
    /// </summary>
    private static int Number(EquipAttribute one) => one.type == EquipType.eOffensive ? one.maxATK : one.maxDEF + ArmorOfAffixes(one);

    /// <summary>A share is one of all that he wears, and not only of this item.</summary>
    private static int ArmorOfAffixes(EquipAttribute one)
    {
        if (one.type == EquipType.eOffensive) return 0;
        // The flat part, with any fraction of the sum cut off.
        int more = (int)Sum(EquipSuffixType.eArmor);
        // Only worn items in effect count, and those of the same slot are left out because this
        // one would take their place. Two rivals for one slot are thus measured against the same
        // rest.
        var others = Hero.GetCurHero()?.equipList.Where(worn => worn is { isPutOn: true } && worn.slot != one.slot).Select(static worn => worn!.AllAttr!);
        int rest = others?.Sum(static attr => attr.maxDEF + attr.extAttr.armor) ?? 0;
        // The share is taken of everything together: with 75 on the other items, 20 on this one
        // and 5 flat, it is a share of 100, and the result is 5 plus that share.
        return more + Rates.ShareUp(rest + one.maxDEF + more, Sum(EquipSuffixType.eArmorRate));

        // Several affixes of one type add up at their maxVal; without any the sum is 0.
        float Sum(EquipSuffixType type) => one.suffixList.Where(row => row.type == type).Sum(static row => row.maxVal);
    }
}
