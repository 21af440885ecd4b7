/*
 * Offers the hero the next tattoo of his current god for stones and lists those he has learned.
 * Build lays out the window and wires the buttons; Init settles the greeting and calls
 * RefreshView, which fills in the offer, its stones and the learned row. A click on the plate runs
 * OnUpgradeBtnClick, which turns to the god first, takes the stones only when his unlock level has
 * changed, and then refreshes the view.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Writes the next blessing of the hero's god on his skin, for stones.</summary>
public sealed class BackpackTatooPanel : BackpackSidePanel
{
    private const int Places = 10, MostTattoos = 8, Requirements = 3, Greetings = 3;

    /// <summary>The greeting of this floor is chosen.</summary>
    public static bool isInited;

    private static string greeting = "";

    /// <summary>Instead of the next tattoo, and instead of the learned ones.</summary>
    public required Label noneLabel, nothingLabel;
    public required Label sayLabel, nameLabel, detailLabel, learnedNameLabel, learnedDetailLabel;
    public required Sprite availableLearnTattooSprite;
    public required UIButton upgradeBtn;
    public required MorvaneInGeniusPanel[] morvaneList;
    public required BackpackTatooButton[] buttonList;
    public required Grid needStarGrid;

    private BackpackTatooButton? mSelectButton;

    /// <summary>
    /// Clearing the flag makes the next Init pick a greeting anew; until then Init repeats the same
    /// one, which is static and so outlives the window.
    /// </summary>
    static BackpackTatooPanel() => GameData.onClearByLevel += static () => isInited = false;

    /// <summary>
    /// The old mark goes out before the new one comes on, so choosing the same button again leaves
    /// it lit. Null, or a button without Attr, empties both texts.
    /// </summary>
    public BackpackTatooButton? Select
    {
        get => mSelectButton;
        set
        {
            mSelectButton?.selected.Owner.SetActive(false);
            mSelectButton = value;
            mSelectButton?.selected.Owner.SetActive(true);
            (learnedNameLabel.Text, learnedDetailLabel.Text) = (value?.Attr?.name ?? "", value?.Attr?.detail ?? "");
        }
    }

    /// <summary>Null without a god, and when he has nothing left to give.</summary>
    private static GodBuffAttribute? Next => GodAttribute.curGod is { } god ? god.buffList.ElementAtOrDefault(god.GetUnLockLevel()) : null;

    public static SceneObject Build()
    {
        // Declared ahead of the window because the plate's click handler captures the variable; it
        // is read at the click, after the assignment below.
        BackpackTatooPanel tattooist = null!;
        var window = ShopParts.Window("tatoo_panel", "cm_shop_tattoo");
        window.AddFrame("frame_sheet", 0, 4, 288, 80);
        var card = window.AddFrame("frame_card", -118, 12, 42, 42);
        var name = window.AddText("", TextKind.Value, -88, 32, TextAlign.Left).Sized(11).Clamp(130);
        var detail = window.AddParagraph("", TextKind.Body, -88, 22, 130);
        detail.Style = detail.Style with { Size = 9, Fit = TextFit.Shrink, Height = 46 };
        var stones = window.AddNode("stones", 92, 22);
        var needed = Enumerable.Range(0, Requirements).Select(_ => AddRequirement(stones)).ToArray();
        window.AddText("cm_tattoo_learned", TextKind.Heading, -142, -52, TextAlign.Left);
        var learnedDetail = window.AddParagraph("", TextKind.Body, -142, -108, 284);
        learnedDetail.Style = learnedDetail.Style with { Size = 9, Fit = TextFit.Shrink, Height = 32 };
        tattooist = window.Add(new BackpackTatooPanel
        {
            sayLabel = window.AddOwner("npc_tattooist", 80),
            availableLearnTattooSprite = card.Owner.AddSprite("", 0, 0, 34, 34),
            noneLabel = window.AddParagraph("at_tattoo_none", TextKind.Body, -132, 32, 264),
            nothingLabel = window.AddText("cm_nothing_yet", TextKind.Small, -142, -68, TextAlign.Left),
            nameLabel = name,
            detailLabel = detail,
            morvaneList = needed,
            needStarGrid = stones.Add(new Grid { CellSize = new Vector2(46, 0), IsCentered = true }),
            upgradeBtn = window.AddPlate("cm_tattoo_get", 92, -18, () => tattooist.OnUpgradeBtnClick(), 84),
            buttonList = [.. Enumerable.Range(0, Places).Select(place => BackpackTatooButton.Build(window, -128 + place * 28.5f, -75))],
            learnedNameLabel = window.AddText("", TextKind.Value, -142, -98, TextAlign.Left),
            learnedDetailLabel = learnedDetail,
        });
        // The slots were built while tattooist was still unassigned, so they get their panel only
        // here.
        foreach (var button in tattooist.buttonList) button.tattooist = tattooist;
        tattooist.upgradeBtn.Owner.AddNewcomer(Newcomer.AskedFor);
        tattooist.upgradeBtn.Refused = tattooist.OnUpgradeBtnClick; // which says why
        return window;
    }

    public override void Init()
    {
        Owner.SetActive(true);
        if (!isInited || greeting == "") greeting = $"bp_tattoo_shop_say_{Chance.Looks.Range(1, Greetings + 1)}";
        isInited = true;
        sayLabel.Localize(greeting);
        RefreshView();
    }

    public void RefreshView()
    {
        // The unlock level serves as index into the god's buffList: at level 2 the third entry is
        // offered, and a level equal to the length of the list gives null.
        var next = Next;
        var learned = Hero.GetCurHero()?.godLearnedSkillList.ConvertAll(static tattoo => tattoo.godBuff) ?? [];
        availableLearnTattooSprite.SpriteName = next?.iconName ?? "";
        availableLearnTattooSprite.Owner.Parent!.SetActive(next != null); // no card without a tattoo
        nameLabel.Text = next?.name ?? "";
        detailLabel.Text = next?.detail ?? "";
        noneLabel.Owner.SetActive(next is null);
        nothingLabel.Owner.SetActive(learned.Count == 0);
        // A tattoo that asks for two kinds of stone fills places 0 and 1; place 2 gets null and is
        // hidden. Without a next tattoo all places are hidden.
        for (int i = 0; i < morvaneList.Length; i++) ShowRequirement(morvaneList[i], next?.mvList?.ElementAtOrDefault(i));
        needStarGrid.Reposition();
        upgradeBtn.Owner.SetActive(next != null && learned.Count <= MostTattoos);
        upgradeBtn.IsUsable = next?.CheckIsCanUpgrade() ?? true;
        for (int i = 0; i < buttonList.Length; i++)
        {
            var tattoo = learned.ElementAtOrDefault(i);
            buttonList[i].Attr = tattoo;
            buttonList[i].Owner.SetActive(tattoo != null);
            if (tattoo != null) buttonList[i].iconSprite.SpriteName = tattoo.iconName;
        }
        // The slots may hold other tattoos now, so the old choice is dropped: the setter puts out
        // its mark and empties the learned texts.
        Select = null;
    }

    /// <summary>
    /// Reached from a usable plate and, through Refused, from an unusable one, so the stones are
    /// checked here again and a lack of them is told.
    /// </summary>
    public void OnUpgradeBtnClick()
    {
        if (Next is not { } next || GodAttribute.curGod is not { } god || Hero.GetCurHero() is not { } hero) return;
        if (!next.CheckIsCanUpgrade())
        {
            Refuse("at_not_enough_morvane");
            return;
        }
        // Read before Sati2God, since only a changed level shows that the god gave something.
        int before = god.GetUnLockLevel();
        hero.Sati2God(god, isInGame: true);
        if (god.GetUnLockLevel() == before) return; // a god who does not listen is not paid
        // Pays for the tattoo read at the top of the method. Once the level has risen, the
        // property Next gives the following one, whose stones may differ.
        foreach (var stone in next.mvList ?? []) MorvaneManager.DeleteMorvaneByNum(stone.mainType, stone.subType, stone.requireNum);
        AudioManager.GetInstance()?.PlaySucceedGeniusAdd();
        RefreshView();
        upgradeBtn.Owner.Need<Newcomer>().Begin(); // the next one is another tattoo
    }

    private static void ShowRequirement(MorvaneInGeniusPanel shown, GodBuffMVAttribute? stone)
    {
        shown.Owner.SetActive(stone != null);
        if (stone is null) return;
        (shown.type, shown.subType) = (stone.mainType, stone.subType);
        int owned = UserStarsAttribute.GetStarNumsBySubType(GameData.starList, stone.mainType, stone.subType);
        // Type and subtype must be set by now, because RefreshNumber picks the picture of the rune
        // from them. Owning 2 of 3 reads "2/3" in the colour UI.Worse, 3 of 3 in white.
        shown.RefreshNumber($"{owned}/{stone.requireNum}");
        shown.numberLabel.Color = owned >= stone.requireNum ? Color.White : UI.Worse;
    }

    private static MorvaneInGeniusPanel AddRequirement(SceneObject parent)
    {
        var place = parent.AddNode("stone");
        return place.Add(new MorvaneInGeniusPanel
        {
            runeSprite = place.AddSprite("", -9, 0, 24, 24),
            numberLabel = place.AddText("", TextKind.Value, 4, 0, TextAlign.Left),
        });
    }
}
