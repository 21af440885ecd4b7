/*
 * Lets the player move props between a list of offers and a row of places. OnStarted sorts the
 * props: those in the saved configuration go to the places, the others become offers. Clicks on
 * the buttons set SelectedSaleButton and SelectedBuyedButton, and OnSwitchClick then exchanges
 * what the two hold. Nothing is stored until SaveProp, which MainScenePreparePanel calls on the
 * way back.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Puts props into the places for the start of a run, and keeps the choice.</summary>
public sealed class MainScenePropPanel : Component
{
    public required UIButton switchButton;
    public required Grid table;

    /// <summary>The places, in their order.</summary>
    public required List<MainScenePropSelectButton> selectPropList;
    public readonly List<MainScenePropSelectButton> salePropList = [];

    private MainScenePropSelectButton? mSelectedSaleButton, mSelectedBuyedButton;

    public MainScenePropSelectButton? SelectedSaleButton { get => mSelectedSaleButton; set => Choose(ref mSelectedSaleButton, value); }

    public MainScenePropSelectButton? SelectedBuyedButton { get => mSelectedBuyedButton; set => Choose(ref mSelectedBuyedButton, value); }

    /// <summary>What can be found in the dungeon first, then by the souls of a use.</summary>
    public static int CompareByOrder(PropAttribute? a, PropAttribute? b)
    {
        if (a is null || b is null || a == b) return 0;
        // A prop in the drop pool comes first whatever it costs: one at 90 in the pool stands
        // before one at 10 outside it. Cost decides only between props that agree on the pool.
        return a.isInDropPool != b.isInDropPool ? (a.isInDropPool ? -1 : 1) : a.GetFullCost().CompareTo(b.GetFullCost());
    }

    /// <summary>The chosen offer and the chosen place change what they hold.</summary>
    public void OnSwitchClick()
    {
        // Needs a chosen offer with a known prop and a chosen place; the place may be empty.
        if (SelectedSaleButton is not { Attr: { type: not PropType.eUnknow } offer } sale || SelectedBuyedButton is not { } place)
        {
            AudioManager.GetInstance()?.PlayWrong();
            return;
        }
        if (!offer.isInDropPool) return;
        // Has to be read before the place is overwritten, or the prop that was there would be
        // lost.
        var before = place.Attr;
        place.Attr = offer;
        if (before is { type: not PropType.eUnknow })
        {
            // The place was taken, so its prop moves into the offer's row. Both stay selected, and
            // a second click changes them back.
            sale.Attr = before;
            return;
        }
        // The place was empty, so the row has nothing left to offer. It is hidden and deselected,
        // and the table is laid out anew to close the gap.
        sale.Owner.SetActive(false);
        SelectedSaleButton = null;
        table.Reposition();
    }

    /// <summary>
    /// An empty place is stored as eUnknow instead of being left out, so the later ones keep their
    /// index. The places must have been filled by OnStarted before this, or what was saved is
    /// overwritten with eUnknow.
    /// </summary>
    public void SaveProp() => GameData.SetInitialPropConfig(selectPropList.Select(static place => place.Attr?.type ?? PropType.eUnknow));

    protected override void OnStarted()
    {
        var config = GameData.GetInitialPropConfig();
        var props = GameData.propMap ?? [];
        foreach (var prop in props.Values.Where(prop => !config.Contains(prop.type)).Order(Comparer<PropAttribute>.Create(CompareByOrder)))
        {
            var offer = MainScenePropSelectButton.BuildOffer();
            offer.Owner.Name = $"prop_{salePropList.Count}";
            offer.Owner.SetParent(table.Owner);
            (offer.propPanel, offer.Attr) = (this, prop);
            salePropList.Add(offer);
        }
        // Place i takes entry i. A configuration shorter than the row, or a type that propMap
        // lacks, leaves the place empty.
        for (int i = 0; i < selectPropList.Count; i++) selectPropList[i].Attr = i < config.Count ? props.GetValueOrDefault(config[i]) : null;
        table.Reposition();
        table.Owner.GetAbove<ScrollView>()?.ResetOffset();
    }

    /// <summary>
    /// Takes the field by reference, so one method serves both selections. Switching off first
    /// keeps the mark lit when the same button is chosen again.
    /// </summary>
    private static void Choose(ref MainScenePropSelectButton? chosen, MainScenePropSelectButton? value)
    {
        chosen?.selectedSpite.Owner.SetActive(false);
        chosen = value;
        chosen?.selectedSpite.Owner.SetActive(true);
    }
}
