/*
 * Moves one thing from an open treasure box to the hero when its button is clicked. What is taken
 * is also removed from the box's content, and the button destroys itself; the last one takes the
 * box away and closes the window, while otherwise the grid closes the gap.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>One thing in an open box; a click takes it.</summary>
public sealed class TreasureBoxButtons : Component
{
    /// <summary>
    /// Equipment is what a button is by default: OnClick treats every type but the other two as
    /// equipment.
    /// </summary>
    public const int Equipment = 0, Coins = 1, TokenCoins = 2;

    public int type;
    public EquipAttribute? equipAttr;
    public required CommonTooltipTreasureBox alertView;

    public void OnClick()
    {
        if (Hero.GetCurHero() is not { } hero || alertView.mTreasureBoxScript is not { } box) return;
        var content = box.attr;
        var before = new Tally();
        switch (type)
        {
            case TokenCoins:
                Hero.PickUpTokenCoin(content.tokenCoins);
                content.tokenCoins = 0;
                break;
            case Coins:
                hero.PickUpCoin(content.coinNum, true);
                content.coinNum = 0;
                break;
            default:
                // A refusal returns early, so the item stays in the box and its button stays for
                // another try.
                if (equipAttr is null || !hero.TakeEquip(equipAttr))
                {
                    UI.Refuse(Owner);
                    CommonTooltip.Instance?.ShowToast(Localization.Get("at_not_enough_backpack_slot"), 3, false);
                    return;
                }
                content.equipList.Remove(equipAttr);
                break;
        }
        AudioManager.GetInstance()?.PlayWearing();
        before.Tell(isAnswer: true);
        Owner.Destroy();
        // With 30 coins and one ring, taking the coins leaves a list of one and the window stays
        // open; taking the ring then empties it.
        if (content is { equipList.Count: 0, coinNum: 0, tokenCoins: 0 })
        {
            box.TakeAway();
            CommonTooltip.Instance?.ShowTreasureBox(false);
        }
        else alertView.gridObj.Reposition();
    }
}
