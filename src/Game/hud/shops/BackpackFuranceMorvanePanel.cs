/*
 * Melts three stones of one grade into one stone of the next and takes gold for it. The player
 * fills the three places from the nine stacks beside them, and each change of a place runs
 * CheckFuranceBtnEnable, which frees the button once none is empty. The button's handler checks
 * grade and gold, then Melt changes the stock of stones and swaps the fire for the result.
 * StartAnew, which Init also uses, brings the fire back with empty places.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Melts stones of one grade into one of the next.</summary>
public sealed class BackpackFuranceMorvanePanel : ShopPanel
{
    private const int Places = 3;
    /// <summary>
    /// The x of the middle place and of the first column of stacks. With a step of 43 the places
    /// lie at -115, -72 and -29, and the columns at 36, 79 and 122.
    /// </summary>
    private const float Middle = -72, Stacks = 36;

    /// <summary>
    /// Gives the order of the rows, at y 8, -35 and -78. What a grade melts into is decided by
    /// Offer and not by this order.
    /// </summary>
    private static readonly SceneStarType[] Grades = [SceneStarType.eCopper, SceneStarType.eSilver, SceneStarType.eGold];
    private static readonly SceneStarSubType[] Kinds = [SceneStarSubType.eTypeI, SceneStarSubType.eTypeII, SceneStarSubType.eTypeIII];

    public required List<BackpackFuranceMorvaneSlot> morvanes;
    public required UIButton furanceBtn;

    /// <summary>What came out, and the button for more.</summary>
    public required SceneObject resultBtn;
    public required Sprite resultMorvaneSprite;
    public required MorvaneInBackpack[] backpackStones;

    public static SceneObject Build()
    {
        BackpackFuranceMorvanePanel furnace = null!;
        var window = ShopParts.Window("morvane_meger_panel", "cm_shop_furnace");
        window.AddOwner("npc_004_mini", 80).Localize("at_furnace");
        window.AddText("cm_furnace_places", TextKind.Heading, -142, 36, TextAlign.Left);
        window.AddText("cm_bag_stones", TextKind.Heading, Stacks - 18, 36, TextAlign.Left);
        var melt = window.AddNode("furnace", Middle, -60);
        melt.AddSprite("furnace_fire", 0, 6, 58, 58);
        var result = window.AddNode("result", Middle, -60);
        var ground = result.AddSprite("fx_glow", 0, 6, 96, 96);
        ground.Color = Color.Hex(0xffc060);
        var stone = result.AddSprite("", 0, 6, 48, 48);
        result.AddNewcomer(Newcomer.AskedFor); // a double click would take the stone out of sight
        result.AddButton("cm_furnace_again", 0, -56, () => furnace.StartAnew(), 118);
        furnace = window.Add(new BackpackFuranceMorvanePanel
        {
            purse = window.AddPurse(),
            morvanes = [.. Enumerable.Range(0, Places).Select(place => BackpackFuranceMorvaneSlot.Build(window, Middle + (place - 1) * 43, 8))],
            furanceBtn = melt.AddPlate("cm_furnace_melt", 0, -56, () => furnace.OnFuranceNewRuneButtonClick(), 118),
            resultBtn = result,
            resultMorvaneSprite = stone,
            backpackStones = [.. Grades.SelectMany((grade, row) => Kinds.Select((kind, column) =>
                AddStack(window, grade, kind, Stacks + column * 43, 8 - row * 43)))],
        });
        // Must be done before a place is given a stone or emptied, for the setter of RuneSlot
        // calls the furnace.
        foreach (var place in furnace.morvanes) place.furnace = furnace;
        return window;
    }

    /// <summary>What the cheapest costs that the player has the stones for; null when he has none to melt.</summary>
    public static int? Cheapest() =>
        Grades.Where(static grade => Offer(grade).Next != SceneStarType.eUnknow && MorvaneManager.CheckMorvaneEnough(grade, Places))
            .Min(static grade => (int?)Offer(grade).Price);

    public override void Init()
    {
        Owner.SetActive(true);
        StartAnew();
    }

    /// <summary>The fire is free again; nothing lies in it.</summary>
    public void StartAnew()
    {
        ShowResult(false);
        // Emptied directly and not through TakeOut, so no stack is counted up here; FitByType sees
        // to the stacks afterwards.
        foreach (var place in morvanes) place.RuneSlot = null;
        foreach (var stack in backpackStones) stack.FitByType();
    }

    /// <summary>
    /// Only asks whether the places are full. Mixed grades free the button as well and are turned
    /// down at the click.
    /// </summary>
    public void CheckFuranceBtnEnable() => furanceBtn.IsUsable = morvanes.TrueForAll(static place => place.RuneSlot != null);

    public void RefreshDisplayByAttr()
    {
        foreach (var stack in backpackStones) stack.RefreshDisplayNumByAttr();
    }

    public void OnFuranceNewRuneButtonClick()
    {
        if (morvanes.Exists(static place => place.RuneSlot is null))
        {
            Refuse();
            return;
        }
        // No place is empty from here on, so RuneSlot can be read without a test. The first stone
        // sets the grade that the other two must match: two of copper and one of silver are turned
        // down, whatever their kinds.
        var grade = morvanes[0].RuneSlot!.type;
        if (morvanes.Exists(place => place.RuneSlot!.type != grade))
        {
            CommonTooltip.Instance?.ShowToast(Localization.Get("at_must_same_lvl_rune"), 3, false);
            AudioManager.GetInstance()?.PlayFuranceFailed(); // the fire takes them and gives them back
            return;
        }
        var (price, next) = Offer(grade);
        // Three gold stones are refused before any coin is asked for, since Offer knows no next
        // grade for them. Comparing with true also refuses when there is no hero. Melt runs only
        // after PickUpCoin has agreed to the price.
        if (next == SceneStarType.eUnknow) Refuse();
        else if (Hero.GetCurHero()?.PickUpCoin(-price, true) != true) Refuse("at_no_enough_money");
        else Melt(grade, next);
    }

    /// <summary>
    /// The price is for the whole melting and not for each stone: three of copper cost 100, three
    /// of silver 200. eUnknow marks a grade that can't be melted, and both Cheapest and the
    /// button's handler test for it.
    /// </summary>
    private static (int Price, SceneStarType Next) Offer(SceneStarType grade) => grade switch
    {
        SceneStarType.eCopper => (100, SceneStarType.eSilver),
        SceneStarType.eSilver => (200, SceneStarType.eGold),
        _ => (0, SceneStarType.eUnknow),
    };

    private void Melt(SceneStarType grade, SceneStarType next)
    {
        var kind = Chance.Rules.Pick(Kinds);
        DbManagerEx.InBatch(() =>
        {
            // Reads the places, so they have to stay filled until the batch is done. One stack may
            // lie in several places, and each of them takes one stone from it.
            foreach (var place in morvanes) MorvaneManager.DeleteMorvaneByNum(grade, place.RuneSlot!.subType, 1);
            MorvaneManager.PickUpMorvane(next, kind, 1);
        });
        // These stones are used up, so the places are not cleared with TakeOut, which would count
        // them back to their stacks.
        foreach (var place in morvanes) place.RuneSlot = null;
        AudioManager.GetInstance()?.PlayFuranceSucceed();
        resultMorvaneSprite.SpriteName = MorvaneMono.GetMorvaneSpriteName(next, kind, false);
        ShowResult(true);
        RefreshDisplayByAttr();
        SteamWork.UnlockAchievement(AchType.eACH71);
    }

    private void ShowResult(bool isDone)
    {
        // Switches the parent and not the button alone, so that what hangs beside it under that
        // node goes with it.
        furanceBtn.Owner.Parent!.SetActive(!isDone);
        resultBtn.SetActive(isDone);
    }

    private static MorvaneInBackpack AddStack(SceneObject window, SceneStarType grade, SceneStarSubType kind, float x, float y)
    {
        const float size = 36;
        var place = window.AddNode($"{grade}{kind}", x, y);
        place.Add(new HitBox { Size = new Vector2(size) });
        return place.Add(new MorvaneInBackpack
        {
            backpackSlotType = BackpackSlotType.BackpackSlotMorvane,
            type = grade,
            subType = kind,
            background = place.AddFrame("frame_empty", 0, 0, size, size),
            icon = place.AddSprite("", -1, 2, 25, 25),
            numberLabel = place.AddText("", TextKind.Number, size / 2 - 3, 7 - size / 2, TextAlign.Right),
        });
    }
}
