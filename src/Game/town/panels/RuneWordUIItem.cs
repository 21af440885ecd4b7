/*
 * Shows one rune word with its effect, score and cost, and lets the player use it. Build makes an
 * empty row; its user then sets panel and Attr, and calls Display to bring the button up to date.
 * A click on the row selects it in the panel, while a click on the button asks for confirmation
 * through CommonTooltip. The answer comes back to OnHintButtonClick, which checks again, takes the
 * stones and starts the rune word.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A rune word: it changes the rules of one run, for one stone of each kind that it names.</summary>
public sealed class RuneWordUIItem : Component, IPointerTarget, IHintTarget
{
    public const float Width = 292, Height = 122;

    private const int MostStones = 4;
    /// <summary>
    /// The left edge of the content: 12 - 146 = -134.
    /// </summary>
    private const float Left = 12 - Width / 2;

    public CommonTooltipRuneWordsPanel panel = null!;
    public required Sprite bgSprite, sign;
    public required Label runeWordNameLabel, runeWordDetailLabel, buttonLabel, costLabel, scroeLabel;
    public required UIButton button;
    public required Sprite[] needMorvaneSprite;

    /// <summary>The place in the strip.</summary>
    public int index;

    private ConquerAttribute? mAttr;

    public ConquerAttribute? Attr
    {
        get => mAttr;
        set
        {
            // Null and the word already shown are ignored, so a row can't be emptied this way, and
            // changes inside the same ConquerAttribute aren't picked up.
            if (value is null || value == mAttr) return;
            mAttr = value;
            (runeWordNameLabel.Text, runeWordDetailLabel.Text, sign.SpriteName) = (value.name, value.detail, value.spriteName);
            scroeLabel.Text = string.Format(GameData.Numbers, Localization.Get("rw_score"), value.conquerFactor, ConquerFactory.GetPayFactor(value));
            costLabel.Localize(value.mvList is { Count: > 0 } ? "cm_rune_cost" : "cm_rune_free");
            // Goes through the sprites, not the stones, so that places left over from another word
            // are switched off. With two stones, places 0 and 1 show and 2 and 3 are hidden. From
            // a fifth stone on none is shown, though OnHintButtonClick still takes it.
            for (int i = 0; i < needMorvaneSprite.Length; i++)
            {
                var stone = value.mvList?.ElementAtOrDefault(i);
                needMorvaneSprite[i].Owner.SetActive(stone != null);
                if (stone != null) needMorvaneSprite[i].SpriteName = MorvaneMono.GetMorvaneSpriteName(stone.mainType, stone.subType, true);
            }
        }
    }

    internal static SceneObject Build()
    {
        var row = new SceneObject("rune_word");
        var ground = row.AddFrame("runewords_list_bg", 0, 0, Width, Height);
        row.Add(new HitBox { Size = new(Width, Height) });
        row.AddFrame("frame_sheet", Left + 26, 20, 52, 52);
        var name = row.AddText("", TextKind.Title, Left + 62, 44, TextAlign.Left).Sized(13).Clamp(206);
        var detail = row.AddParagraph("", TextKind.Body, Left + 62, 31, 206);
        detail.Style = detail.Style with { Size = 10, Fit = TextFit.Shrink, Height = 44 };
        row.AddLine(0, -21, Width - 24);
        var cost = row.AddText("cm_rune_cost", TextKind.Name, Left, -40, TextAlign.Left);
        var use = row.AddPlate("", Width / 2 - 52, -40, width: 80);
        var made = row.Add(new RuneWordUIItem
        {
            bgSprite = ground,
            sign = row.AddSprite("", Left + 26, 20, 44, 44),
            runeWordNameLabel = name,
            runeWordDetailLabel = detail,
            costLabel = cost,
            scroeLabel = row.AddText("", TextKind.Value, 8, -40),
            button = use,
            buttonLabel = UI.LabelOf(use),
            needMorvaneSprite = [.. Enumerable.Range(0, MostStones).Select(place => row.AddSprite("", Left + 40 + place * 19, -40, 17, 17))],
        });
        // Set only now because the handler belongs to the component, which itself needs the button
        // to be made.
        use.Clicked = made.OnBtnClick;
        return row;
    }

    /// <summary>
    /// Call it again after the stones or the word have changed, as the button doesn't follow them
    /// by itself. A locked word has no button at all; an unlocked one that can't be paid has a
    /// button that isn't usable.
    /// </summary>
    public void Display()
    {
        UnSelect();
        button.Owner.SetActive(mAttr is { isUnlock: true });
        button.IsUsable = CheckMorvaneEnough();
    }

    /// <summary>
    /// Each entry of mvList needs at least one such stone in starList. A word without a list, or
    /// with an empty one, costs nothing and passes.
    /// </summary>
    public bool CheckMorvaneEnough() =>
        mAttr?.mvList?.TrueForAll(static stone => UserStarsAttribute.GetStarNumsBySubType(GameData.starList, stone.mainType, stone.subType) > 0) ?? true;

    public void Select() => bgSprite.SpriteName = "runewords_list_bg_hl";

    public void UnSelect() => bgSprite.SpriteName = "runewords_list_bg";

    public void OnClick() => panel.Select = this;

    public void OnPointerClick(int button) => OnClick();

    public void OnBtnClick() => CommonTooltip.Instance?.Ask(string.Format(Localization.Get("at_confirm_use_rune_word"), mAttr?.name), this);

    /// <summary>The answer: 0 speaks the rune word.</summary>
    public void OnHintButtonClick(int index)
    {
        // Time passes between question and answer, so the stones are counted again. A rune word is
        // refused while another conquer is selected.
        if (index != 0 || mAttr is not { } word || GameData.selectedConquer != ConquerType.eUnknow || !CheckMorvaneEnough()) return;
        ConquerFactory.InitByType(word.type);
        foreach (var stone in word.mvList ?? []) MorvaneManager.DeleteMorvaneByNum(stone.mainType, stone.subType, 1);
        // Comes after the stones are taken, so that what is stashed already includes the payment.
        GameData.StashData(false);
        panel.UnShow();
        CommonTooltip.Instance?.ShowToast(string.Format(Localization.Get("at_already_use_rune_word"), word.name), 3, false);
        AudioManager.GetInstance()?.PlayUseRuneWords();
    }
}
