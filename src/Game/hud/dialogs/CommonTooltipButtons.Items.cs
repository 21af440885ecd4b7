namespace Gorvath;

public sealed partial class CommonTooltipButtons
{
    public void OnTreasureBoxTakeAllClick() => AnswerTreasureBox(1);

    public void OnTreasureBoxCloseClick() => AnswerTreasureBox(0);

    // What can be done with the item that the bag's window has chosen.

    public void OnEquipButtonClick() => Chosen<BackpackItemSlot>()?.OnRightButtonClick();

    public void OnSellClick() => Chosen<BackpackItemSlot>()?.AskToSell();

    public void OnThrowEquipClick() => Chosen<BackpackItemSlot>()?.AskToThrow();

    public void OnDropEquipClick() => Chosen<BackpackEquipSlot>()?.OnRightButtonClick();

    public void OnBuyEquipClick() => QVXPanel.GetPanel<BackpackEquipShopPanel>(BackpackInit.equipShopPanel)?.Buy();

    private static T? Chosen<T>() where T : BackpackSlot
    {
        var slot = BackpackSlot.mClickSlot as T;
        if (slot != null) BackpackSlot.SetClickSlotNone();
        return slot;
    }

    private static void AnswerTreasureBox(int index)
    {
        QVXPanel.GetPanel<CommonTooltipTreasureBox>(CommonTooltip.treasureBox)?.mTreasureBoxScript?.onTreasureBoxBtnClick(index);
        CommonTooltip.Instance?.ShowTreasureBox(false);
    }
}
