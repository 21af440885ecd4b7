using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Asks whether to leave the game. It stands outside the queue, above whatever is open.</summary>
public sealed class CommonTooltipExitGamePanel : QVXPanel, IJoyStickPanel
{
    private const float Height = 118, TextRoom = 30;

    /// <summary>Gets the answer.</summary>
    public QuitAppReceiver? target;

    /// <summary>The player knows that nothing can be saved: his next answer counts.</summary>
    private bool isWarned;

    private JoyStickButtonCollection buttons = null!;
    private Label wordsLabel = null!;
    private SceneObject head = null!, foot = null!;
    private Sprite ground = null!;

    private static string Question
    {
        get
        {
            bool isOnFloor = GameScenes.IsLoaded(GameData.GetGorvathLevelName()) && !GameOverUI.IsRunOver; // a run that is over does not wait
            bool isLearning = GameScenes.IsLoaded(GameData.GetGorvathTutorialLevelName());
            return isOnFloor ? AskToLeave("at_exit_run") : Localization.Get(isLearning ? "at_exit_tutorial" : "at_exit_game");
        }
    }

    public static SceneObject Build()
    {
        var root = new SceneObject("exit_game");
        root.Add(new Panel { Depth = 1 });
        var panel = root.Add<CommonTooltipExitGamePanel>();
        root.AddMask(0.6f);
        var window = UI.Window("window", 270, Height);
        window.SetParent(root);
        (panel.ground, panel.head, panel.foot) = (window.Need<Sprite>(), window.AddNode("head"), window.AddNode("foot"));
        panel.head.AddText("cm_exit_title", TextKind.Title, 0, 39);
        panel.head.AddFrame("frame_line", 0, 26, 210, 4);
        panel.wordsLabel = window.AddParagraph("", TextKind.Story, 0, 21, 230, TextAlign.Center);
        var stay = panel.foot.AddPlate("cm_stay", -60, -35, panel.OnCloseClick, 108);
        var leave = panel.foot.AddButton("cm_quit", 60, -35, panel.OnConfirmClick, 108);
        panel.buttons = window.Add(new JoyStickButtonCollection { IsFramed = true, objects = [stay.Owner, leave.Owner] });
        return root;
    }

    public void Show()
    {
        Owner.SetActive(true);
        isWarned = false;
        Tell(Question);
    }

    /// <summary>The floor waits for him. What lies beside it opens once, and the first steps don't wait.</summary>
    public static string AskToLeave(string question)
    {
        string asked = Localization.Get(question);
        return GameData.curSceneType switch
        {
            SceneType.eSubCommon or SceneType.eSubCarnival => $"{asked}\n{Localization.Get("at_leave_side")}",
            SceneType.eSubArena => $"{asked}\n{string.Format(Localization.Get("at_leave_arena"), SubSceneManager.arenaAttr?.deposit)}",
            SceneType.eTutorial => $"{asked}\n{Localization.Get("at_exit_tutorial")}",
            _ => asked,
        };
    }

    public void UnShow() => Owner.SetActive(false);

    /// <summary>Whoever would lose something hears it first, and stays with all that he has.</summary>
    public void OnConfirmClick()
    {
        if (isWarned || SteamWork.CanSave())
        {
            Answer(0);
            return;
        }
        isWarned = true;
        AudioManager.GetInstance()?.PlayWrong();
        Tell(Localization.Get("at_exit_unsaved"));
        Owner.Need<Newcomer>().Begin(); // the second click of a quick hand is no answer
    }

    public void OnCloseClick() => Answer(1);

    public void ProcessJoyStickInput()
    {
        if (GameControl.GetInstance() is not { } pad) return;
        if (pad.GetButtonDown(JoyStickControl.A) > 0) buttons.Current?.JoyStickClick();
        else if (pad.GetButtonDown(JoyStickControl.B) > 0) OnCloseClick();
        else if (pad.GetButtonDown(JoyStickControl.LeftStickX) is not 0 and var way) buttons.SelectNext(way > 0);
    }

    /// <summary>He may die, win or come out of a side level below the question.</summary>
    protected override void OnStep()
    {
        if (!isWarned && wordsLabel.Text != Question) Tell(Question);
    }

    protected override JoyStickPanelPriority Band => JoyStickPanelPriority.eEvent;

    private void Tell(string words)
    {
        wordsLabel.Text = words;
        wordsLabel.Owner.Position = new Vector2(0, 6 + wordsLabel.Height / 2);
        float more = Math.Max(wordsLabel.Height - TextRoom, 0) / 2; // the window grows with its words
        ground.Height = Height + 2 * more;
        (head.Position, foot.Position) = (new Vector2(0, more), new Vector2(0, -more));
        buttons.Reset();
    }

    private void Answer(int index)
    {
        target?.OnExitGame(index);
        UnShow();
        CommonTooltip.Instance?.TakeLateClick();
    }
}
