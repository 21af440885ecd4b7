/*
 * Puts the choice of following a god to the player and passes a yes on to mTarget. The opener sets
 * the icon, text, cost and target before Begin, which copies them into the window and arranges the
 * two answers. Accepting calls the target, may open the first worship tip and closes the box;
 * refusing only closes it. A click on the mask does nothing.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Asks whether to follow a god. Who opened it performs the worship.</summary>
public sealed class CommonTooltipGodBox : CommonTooltipPanelBase
{
    private const float Width = 340, Height = 214, TextWidth = 196, TextHeight = 116;

    public string mIconName = "", mDetail = "";

    /// <summary>
    /// Supplies the name for the title and receives the yes. Without it the title is empty.
    /// </summary>
    public IGodBoxTarget? mTarget;

    /// <summary>In gold; an altar wants nothing.</summary>
    public int costCoin;

    public required Sprite iconSprite;
    public required Label detailLabel;
    public required UIButton believeBtn, refuseBtn;
    public required ScrollView scroll;
    public required JoyStickButtonCollection answers;

    public static SceneObject Build()
    {
        const float middle = 9, textX = Width / 2 - UI.Padding - TextWidth / 2;
        var window = UI.Window("god_belive", Width, Height, "cm_god_box");
        window.AddFrame("frame_card", UI.Padding + 50 - Width / 2, middle + 8, 100, 100);
        var view = window.AddNode("view", textX, middle);
        var panel = window.Add(new CommonTooltipGodBox
        {
            iconSprite = window.AddSprite("", UI.Padding + 50 - Width / 2, middle + 8, 84, 84),
            detailLabel = view.AddNode("content").AddParagraph("", TextKind.Body, -TextWidth / 2, TextHeight / 2, TextWidth),
            scroll = view.Add(new ScrollView { ViewSize = new Vector2(TextWidth, TextHeight) }),
            believeBtn = window.AddPlate("cm_believe", -79, 25 - Height / 2, width: 152),
            refuseBtn = window.AddButton("cm_believe_not", 79, 25 - Height / 2, width: 152),
            answers = window.Add(new JoyStickButtonCollection { IsFramed = true }),
        });
        panel.believeBtn.Clicked = panel.OnBelieveBtnClick;
        panel.refuseBtn.Clicked = panel.OnCancelClick;
        return window;
    }

    public override void Begin()
    {
        base.Begin();
        (iconSprite.SpriteName, detailLabel.Text) = (mIconName, mDetail);
        Owner.Child("title")!.Need<Label>().Text = mTarget?.Offered?.name ?? "";
        // A cost of 0 can be met with 0 coins. While there is no userProperty the comparison with
        // null is false, so the button stays unusable.
        believeBtn.IsUsable = GameData.userProperty?.goldCoins >= costCoin;
        bool isBetrayal = GodAttribute.curGod != null; // it is punished, so gold is the other answer
        // Just one of the two answers is drawn as the plate: belief for a hero without a god,
        // refusal for one who has a god already.
        believeBtn.ShowAsPlate(!isBetrayal);
        refuseBtn.ShowAsPlate(isBetrayal);
        // The answer drawn as the plate comes first in the list for the stick. The buttons
        // themselves keep their places on the screen.
        answers.objects = isBetrayal ? [refuseBtn.Owner, believeBtn.Owner] : [believeBtn.Owner, refuseBtn.Owner];
        answers.Reset();
        scroll.ResetOffset();
    }

    public override void OnBgMaskClick() { }

    /// <summary>
    /// The answers get the input only if the base has not used it, so one press is not handled
    /// twice.
    /// </summary>
    public override bool DoCommonTooltipStickInput() => base.DoCommonTooltipStickInput() || answers.ProcessRow();

    public void OnBelieveBtnClick()
    {
        // Must come before the check below, which reads curGod to learn whether the worship took
        // place.
        mTarget?.OnGodBoxSelect();
        if (GameData.IsFirstWorship && GodAttribute.curGod != null) // who could not pay has not worshipped
        {
            // Set before the tip opens. A worship that failed leaves the flag alone, so it doesn't
            // count as shown.
            GameData.FirstWorshipGodTipShowed = true;
            CommonTooltip.Instance?.ShowFirstWorshipTipPanel(true);
        }
        UnShow();
    }

    public void OnCancelClick() => UnShow();
}
