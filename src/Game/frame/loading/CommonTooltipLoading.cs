using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// The curtain: two doors close over the screen, the next scene is loaded behind them, and they open again. Whatever fails
/// meanwhile, they open.
/// </summary>
public sealed class CommonTooltipLoading : QVXPanel
{
    /// <summary>From then on the gap between the doors is wide enough for clicks.</summary>
    private const float SecondsToSee = 0.45f;

    /// <summary>While it is true the doors wait, though the scene stands.</summary>
    public static bool delayDoorOpen;

    /// <summary>The doors are closed, and the old scene still stands behind them.</summary>
    public static Action? Closed;

    /// <summary>They are open again.</summary>
    public static Action? Opened;

    /// <summary>The game's data can't be read. Nothing works without it: every way leads back to the title.</summary>
    public static bool hasNoData;

    /// <summary>Keeps the pointer from the scene while the doors move.</summary>
    public required Widget bgSprite;
    public required Tween closeTween, openTween;

    private bool mCloseWallAnimate = true, mOpenWallAnimate = true;

    public bool isShowingLoading { get; private set; }

    public static SceneObject Build()
    {
        var root = new SceneObject("loading");
        root.Add(new Panel { Depth = 20 });
        var shadow = root.AddMask(0.75f);
        root.Add(new Doors { shadow = shadow, left = root.AddSprite("door_left").Owner, right = root.AddSprite("door_right").Owner });
        root.Add(new CommonTooltipLoading
        {
            bgSprite = shadow,
            closeTween = root.Add(new DoorTween { From = 1, To = 0, Duration = 0.6f, Easing = Easing.In }),
            openTween = root.Add(new DoorTween { From = 0, To = 1, Duration = 0.9f, Easing = Easing.InOut }),
        });
        return root;
    }

    /// <summary>Does nothing while a change is going on; its callback does not run then.</summary>
    public void Show(string levelName, bool closeWallAnimate, bool openWallAnimate, OnChangeSceneBefore? before)
    {
        if (isShowingLoading) return;
        isShowingLoading = true;
        (mCloseWallAnimate, mOpenWallAnimate) = (closeWallAnimate, openWallAnimate);
        bgSprite.Owner.SetActive(true);
        Run(ChangeScene(levelName, before));
    }

    public void Hidden()
    {
        Owner.SetActive(true);
        bgSprite.Owner.SetActive(false);
    }

    private IEnumerator<Wait> ChangeScene(string levelName, OnChangeSceneBefore? before)
    {
        AudioManager.GetInstance()?.PlayDoorClose();
        Play(closeTween);
        GameScenes.Prepare(levelName);
        yield return Wait.Seconds(1);

        Try(() => before?.Invoke());
        Closed?.Invoke();
        CommonTooltipPanelBase.ClearList(); // a dialog left at its head would hide all later ones
        ClearAll();
        SceneLoad? load = null;
        Try(() => load = GameScenes.Load(hasNoData ? GameData.GetGameLogoLevelName() : levelName));
        yield return Wait.Until(() => load is not { IsDone: false });
        yield return Wait.Until(static () => !delayDoorOpen);

        AudioManager.GetInstance()?.PlayDoorOpen();
        Play(openTween);
        yield return Wait.Seconds(SecondsToSee);
        bgSprite.Owner.Need<HitBox>().Enabled = false;
        yield return Wait.Seconds(1 - SecondsToSee);
        bgSprite.Owner.SetActive(false);
        bgSprite.Owner.Need<HitBox>().Enabled = true;
        isShowingLoading = false;
        Opened?.Invoke();
    }

    private static void Play(Tween tween)
    {
        tween.Reset();
        tween.PlayForward();
    }

    private static void Try(Action work)
    {
        try
        {
            work();
        }
        catch (Exception e)
        {
            ExceptionManager.ErrorTigger(e);
        }
    }
}
