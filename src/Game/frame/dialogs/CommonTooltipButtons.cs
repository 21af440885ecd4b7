namespace Gorvath;

/// <summary>What the buttons of the common dialogs do.</summary>
public sealed partial class CommonTooltipButtons : CommonClickButton<CommonTooltipButtons>
{
    public void OnHintOkClick() => AnswerHint(0);

    public void OnHintCancelClick() => AnswerHint(1);

    /// <summary>The hint closes first: its answer may open the next one. Another question may follow at once, and has its own target.</summary>
    private static void AnswerHint(int index)
    {
        var target = QVXPanel.GetPanel<CommonTooltipHint>(CommonTooltip.hint)?.target;
        CommonTooltip.Instance?.ShowHintTip(false);
        target?.OnHintButtonClick(index);
    }
}
