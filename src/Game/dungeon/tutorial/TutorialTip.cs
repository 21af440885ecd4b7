using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Leads through the tutorial: one explanation at a time, which waits for the next button or for what it asks the player to do.</summary>
public sealed partial class TutorialTip : JoyStickComponent, IJoyStickPanel
{
    private const float TextWidth = 214, Padding = 14, EdgeOfScreen = 7, SpotSize = 44;

    private static TutorialTip? mInstance;

    public required SceneObject detailObj, spot, panel;
    public required UIButton nextBtn, overBtn;
    public required Label detailLabel;
    public required Sprite detailLabelBg;
    public required Shade shade;

    /// <summary>The one that the player is told to strike.</summary>
    public TutorialMonster firstMonster = null!;

    private List<TutorialStep> mSteps = [];
    private int mTutorialIndex;
    private bool mNextBtnClose;

    /// <summary>The step that is shown. An index that there is not changes nothing.</summary>
    public static int TutorialStepIndex
    {
        get => GetInstance()?.mTutorialIndex ?? 0;
        set => GetInstance()?.GoTo(value);
    }

    private bool IsLast => mTutorialIndex == mSteps.Count - 1;

    public static TutorialTip? GetInstance() => mInstance.OrNone();

    public static SceneObject Build()
    {
        var root = new SceneObject("tutorial_tip") { Layer = UI.BackpackLayer + 1 };
        var panel = root.AddNode("panel");
        panel.Add<Panel>();
        panel.Add<Newcomer>();
        var shield = panel.AddMask(0.4f);
        var spot = panel.AddFrame("frame_spot", 0, 0, 44, 44);
        spot.Owner.Add<HitBox>();
        spot.Owner.Add(new AlphaTween { From = 0.35f, To = 0.9f, Duration = 0.5f, Easing = Easing.InOut, Style = TweenStyle.PingPong, PlaysAtOnce = true });
        var detail = panel.AddNode("detail");
        var background = detail.AddFrame("frame_panel", 0, 0, TextWidth + 2 * Padding, 90);
        background.Owner.Add<BeingRead>();
        var tip = root.Add(new TutorialTip
        {
            detailObj = detail,
            shade = shield,
            spot = spot.Owner,
            panel = panel,
            detailLabelBg = background,
            detailLabel = detail.AddParagraph("", TextKind.Body, 0, 0, TextWidth),
            nextBtn = detail.AddButton("tt_next", 0, 0, width: 80),
            overBtn = detail.AddPlate("cm_descend", 0, 0, width: 100),
        });
        tip.detailLabel.Style = tip.detailLabel.Style with { Size = 10.5f, LineGap = 2 };
        tip.nextBtn.Clicked = tip.OnNextBtnClick;
        tip.overBtn.Clicked = tip.OnTutorialOverBtnClick;
        spot.Owner.Add(new TutorialClickGrid { Clicked = tip.OnSpotClick });
        shield.Owner.Add(new ClickArea { Clicked = () => UI.Refuse(detail, isSilent: true) }); // first what it says
        return root;
    }

    public void Init(IEnumerable<TutorialStep> steps)
    {
        mSteps = [.. steps.OrderBy(static step => step.index)];
        (mTutorialIndex, mNextBtnClose) = (0, false);
        mSteps[0].Show(this);
    }

    /// <summary>The one text on the screen, and what the player must click for it, if anything.</summary>
    public void ShowDetail(string text, Vector2 place, Vector2? target, bool isNext, bool isNextClose)
    {
        mNextBtnClose = isNextClose;
        detailLabel.Text = text;
        nextBtn.Owner.SetActive(isNext);
        UI.LabelOf(nextBtn).Localize(IsLast ? "cm_stay" : "tt_next");
        overBtn.Owner.SetActive(IsLast);
        UI.LabelOf(overBtn).Localize(GameData.hasTutorialForceShowed ? "cm_main_menu" : "cm_descend");
        float buttons = isNext || IsLast ? 30 : 0, height = detailLabel.Size.Y + 2 * Padding + buttons;
        detailLabelBg.Height = height;
        float highest = (Screen.CanvasHeight - height) / 2 - EdgeOfScreen;
        detailObj.Position = place with { Y = Math.Clamp(place.Y, -highest, highest) };
        detailLabel.Owner.Position = new Vector2(-TextWidth / 2, height / 2 - Padding);
        nextBtn.Owner.Position = new Vector2(IsLast ? -52 : 0, Padding + 9 - height / 2);
        overBtn.Owner.Position = new Vector2(48, Padding + 9 - height / 2);
        spot.SetActive(target != null);
        spot.Need<Sprite>().Size = new Vector2(SpotSize * GameMacro.boardScale);
        shade.CoverAll();
        if (target is { } at)
        {
            spot.WorldPosition = at;
            Light(spot.Need<Sprite>().CanvasBounds);
        }
        panel.SetActive(true);
        spot.Need<TutorialClickGrid>().UpdateCursor();
    }

    /// <summary>Frames what the text is about.</summary>
    public void PointAt(Box place)
    {
        spot.SetActive(true);
        spot.WorldPosition = place.Center;
        spot.Need<Sprite>().Size = new Vector2(place.Right - place.Left, place.Top - place.Bottom) + new Vector2(6);
        shade.CoverAll();
        Light(place.Grow(3));
    }

    /// <summary>All else is darker.</summary>
    public void Light(Box place, bool isRound = false) => shade.Spare(place, isRound);

    public void ShowPanel(bool show) => panel.SetActive(show);

    public void OnNextBtnClick()
    {
        if (!mNextBtnClose) GoTo(mTutorialIndex + 1);
        else ShowPanel(mNextBtnClose = false);
    }

    /// <summary>The door: who has seen the last step sees it again, for only there is the way out.</summary>
    public void OnDoorClick()
    {
        if (IsLast) mSteps[mTutorialIndex].Show(this);
        else GoTo(mTutorialIndex + 1);
    }

    /// <summary>The first time it leads into the dungeon, later back to the town.</summary>
    public void OnTutorialOverBtnClick()
    {
        if (GameData.hasTutorialForceShowed)
        {
            Loading.GotoMainScene(static () =>
            {
                BackpackInit.CloseIfOpen();
                Loading.QuitAll();
            });
            return;
        }
        GorvathScene.GotoLevel(1, static () =>
        {
            Loading.QuitAll(); // what the hero has learned and lost here does not count
            Hero.InitHero();
            GameData.hasTutorialForceShowed = true;
        });
    }

    public void ProcessJoyStickInput()
    {
        if (!panel.IsActive) TutorialScene.GetInstance()?.ProcessJoyStickInput();
        if (!panel.IsActive || GameControl.GetInstance() is not { } pad) return;
        bool isRight = mSteps[mTutorialIndex].button == Input.RightButton && pad.GetButtonDown(JoyStickControl.Y) > 0;
        if (!isRight && pad.GetButtonDown(JoyStickControl.A) <= 0) return;
        if (IsLast) OnTutorialOverBtnClick();
        else if (mSteps[mTutorialIndex].Clicked is { } act) act();
        else OnNextBtnClick();
    }

    /// <summary>The words also know which hand plays.</summary>
    public void OnHandChange()
    {
        if (panel.IsActive) mSteps[mTutorialIndex].Show(this);
    }

    protected override void OnCreated()
    {
        mInstance = this;
        goOn = static () => TutorialStepIndex++;
    }

    /// <summary>What the text is about. The wrong button is answered by the words, which also know by now whether a finger plays.</summary>
    private void OnSpotClick(int button)
    {
        var step = mSteps[mTutorialIndex];
        if (step.Clicked is null) return;
        if (button == step.button)
        {
            step.Clicked();
            return;
        }
        step.Show(this);
        UI.Refuse(detailObj, isSilent: true);
    }

    private void GoTo(int index)
    {
        if (index < 0 || index >= mSteps.Count || index == mTutorialIndex) return;
        mTutorialIndex = index;
        AudioManager.GetInstance()?.PlayPopAlertView();
        mSteps[index].Show(this);
    }
}
