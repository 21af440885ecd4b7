/*
 * Turns clicks on the buttons of tips into calls on other objects. The closing handlers ask
 * CommonTooltip to hide a tip, while most of those that act on an item get their slot from Chosen
 * and leave the work to it. Where no fitting slot, panel or tooltip exists, the click does
 * nothing.
 */
namespace Gorvath;

public sealed partial class CommonTooltipButtons
{
    public void OnTreasureBoxTakeAllClick() => AnswerTreasureBox(1);

    public void OnTreasureBoxCloseClick() => AnswerTreasureBox(0);

    // The tips close by these, too.

    public void OnBattleItemCloseClick() => CommonTooltip.Instance?.ShowBattleItem(false);

    public void OnPropCloseBtnClick() => CommonTooltip.Instance?.ShowPropTip(false);

    public void OnSkillTipCloseBtnClick() => CommonTooltip.Instance?.ShowSkillTip(false);

    public void OnMonsterTipCloseClick() => CommonTooltip.Instance?.ShowMonsterTip(false);

    // What can be done with the item that the bag's window has chosen.

    public void OnEquipButtonClick() => Chosen<BackpackItemSlot>()?.OnRightButtonClick();

    /// <summary>No window offers a furnace for items yet.</summary>
    public void OnPutintoFuranceClick() => Chosen<BackpackItemSlot>()?.OnRightButtonClick();

    public void OnSellClick() => Chosen<BackpackItemSlot>()?.AskToSell();

    public void OnThrowEquipClick() => Chosen<BackpackItemSlot>()?.AskToThrow();

    public void OnDropEquipClick() => Chosen<BackpackEquipSlot>()?.OnRightButtonClick();

    public void OnBuyEquipClick() => QVXPanel.GetPanel<BackpackEquipShopPanel>(BackpackInit.equipShopPanel)?.Buy();

    /// <summary>
    /// Gives null for a slot of another kind and leaves that choice standing. A fitting slot is
    /// kept in a local first, because the shared choice is reset before the caller acts on it.
    /// </summary>
    private static T? Chosen<T>() where T : BackpackSlot
    {
        var slot = BackpackSlot.mClickSlot as T;
        if (slot != null) BackpackSlot.SetClickSlotNone();
        return slot;
    }

    /// <summary>
    /// Take-all sends 1 and closing sends 0. The script hears the answer before the box is hidden.
    /// </summary>
    private static void AnswerTreasureBox(int index)
    {
        QVXPanel.GetPanel<CommonTooltipTreasureBox>(CommonTooltip.treasureBox)?.mTreasureBoxScript?.onTreasureBoxBtnClick(index);
        CommonTooltip.Instance?.ShowTreasureBox(false);
    }
}
