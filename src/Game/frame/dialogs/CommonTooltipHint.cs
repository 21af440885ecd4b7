/*
 * Shows a question with two buttons or a message with one, and passes the choice to a target. The
 * show operation fills the plain fields when the dialog's turn in the queue comes; Begin then
 * copies them into the widgets, picks the buttons, sizes the window and calls the base to show it.
 * Clicks go through CommonTooltipButtons, which closes the hint and then answers the target with 0
 * for confirm or 1 for cancel.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Tells the player something, or asks; see <see cref="CommonTooltip.ShowHintTip"/>. It wants an answer: a click beside it does nothing.</summary>
public sealed class CommonTooltipHint : CommonTooltipPanelBase
{
    private const float Width = 270, TextWidth = Width - 4 * UI.Padding, HeadHeight = 40, FootHeight = 52;

    public string mName = "", mDetail = "", mConfirmText = "";

    /// <summary>Without it there is only one button.</summary>
    public string? mCancelText;

    /// <summary>Confirming costs something that never comes back.</summary>
    public bool isLoss;

    /// <summary>Who gets the answer.</summary>
    public IHintTarget? target;

    public required Label nameLabel, detailLabel, singleBtnLabel, twoBtnFirstLabel, twoBtnSecondLabel;
    public required CommonTooltipButtons confirmBtn, cancelBtn, singleOkBtn;

    /// <summary>The gamepad begins with the golden answer.</summary>
    public required JoyStickButtonCollection answers;

    public static SceneObject Build()
    {
        var window = UI.Window("hint", Width, 120);
        var ok = window.AddPlate("", 0, 0, width: 110);
        var confirm = window.AddPlate("", -60, 0, width: 108);
        var cancel = window.AddButton("", 60, 0, width: 108);
        // The single button and the confirming one share sound and click method, so the target
        // gets 0 from either.
        ok.Sound = confirm.Sound = static audio => audio.PlayConfirmSound();
        cancel.Sound = static audio => audio.PlayCancelSound();
        window.AddFrame("frame_line", 0, 0, Width - 4 * UI.Padding, 4).Owner.Name = "line";
        window.Add(new CommonTooltipHint
        {
            nameLabel = window.AddText("", TextKind.Title),
            detailLabel = window.AddParagraph("", TextKind.Story, 0, 0, TextWidth, TextAlign.Center),
            singleBtnLabel = UI.LabelOf(ok),
            twoBtnFirstLabel = UI.LabelOf(confirm),
            twoBtnSecondLabel = UI.LabelOf(cancel),
            singleOkBtn = ok.Owner.Add(new CommonTooltipButtons { clickMethod = static button => button.OnHintOkClick() }),
            confirmBtn = confirm.Owner.Add(new CommonTooltipButtons { clickMethod = static button => button.OnHintOkClick() }),
            cancelBtn = cancel.Owner.Add(new CommonTooltipButtons { clickMethod = static button => button.OnHintCancelClick() }),
            answers = window.Add(new JoyStickButtonCollection { IsFramed = true }),
        });
        return window;
    }

    public override void Begin()
    {
        // Null and empty both mean a message with one button. The same window can be shown again
        // with other content, so everything below is set each time, in both directions.
        bool canCancel = !string.IsNullOrEmpty(mCancelText);
        (nameLabel.Text, detailLabel.Text) = (mName, mDetail);
        (singleBtnLabel.Text, twoBtnFirstLabel.Text, twoBtnSecondLabel.Text) = (mConfirmText, mConfirmText, mCancelText ?? "");
        singleOkBtn.Owner.SetActive(!canCancel);
        confirmBtn.Owner.SetActive(canCancel);
        cancelBtn.Owner.SetActive(canCancel);
        Place(confirmBtn, isPlate: !isLoss);
        Place(cancelBtn, isPlate: isLoss);
        // Must follow the texts, because the height is measured from the detail label.
        Fit();
        base.Begin();
        // The golden button lies to the left and comes first, so the gamepad's order matches the
        // screen; with isLoss that is cancel.
        var (first, second) = isLoss ? (cancelBtn, confirmBtn) : (confirmBtn, cancelBtn);
        answers.objects = canCancel ? [first.Owner, second.Owner] : [singleOkBtn.Owner];
        answers.Reset();
    }

    /// <summary>
    /// The base would close the window here without the target ever getting an answer.
    /// </summary>
    public override void OnBgMaskClick() { }

    public override bool DoCommonTooltipStickInput()
    {
        // Without a pad, or while B is not pressed, the row of answers handles the input. B counts
        // as cancel, or as OK where that is the only button.
        if (GameControl.GetInstance()?.GetButtonDown(JoyStickControl.B) is not > 0) return answers.ProcessRow();
        (string.IsNullOrEmpty(mCancelText) ? singleOkBtn : cancelBtn).OnClick();
        return true;
    }

    /// <summary>Gold never loses anything, whatever the hand, and lies to the left.</summary>
    private static void Place(CommonTooltipButtons button, bool isPlate)
    {
        button.Owner.Need<UIButton>().ShowAsPlate(isPlate);
        button.Owner.Position = button.Owner.Position with { X = isPlate ? -60 : 60 };
    }

    /// <summary>The window is as high as its text needs.</summary>
    private void Fit()
    {
        // With a text 60 high the window is 40 + 60 + 52 = 152 and top is 76: the title lies at
        // 56, the line at 43, the text at 33 and the buttons at -54, which is 22 above the lower
        // edge.
        float height = HeadHeight + detailLabel.Height + FootHeight, top = height / 2;
        Owner.Need<Sprite>().Height = height;
        nameLabel.Owner.Position = new Vector2(0, top - 20);
        Owner.Child("line")!.Position = new Vector2(0, top - 33);
        detailLabel.Owner.Position = new Vector2(0, top - HeadHeight - 3);
        foreach (var button in (CommonTooltipButtons[])[singleOkBtn, confirmBtn, cancelBtn])
            button.Owner.Position = button.Owner.Position with { Y = 22 - top };
    }
}
