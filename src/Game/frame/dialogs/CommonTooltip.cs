using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// Everything that lies above the scenes: dialogs, the shade behind them, the toast and the curtain. It is made on first use
/// and stays for good. Its partial files hold the show operations and the keys.
/// </summary>
public sealed partial class CommonTooltip : Component
{
    public static readonly string hint = "tooltips/normal/hint";

    /// <summary>The red edges at their faintest.</summary>
    public const float DangerAlpha = 0.45f;

    private static CommonTooltip? mInstance;

    /// <summary>Parts of the template.</summary>
    public required AlphaTween blackMaskTween;
    public required SceneObject cursorPanel, dangerousPanel, normalPanel, specialPanel;

    /// <summary>Takes the click that comes too late for a window.</summary>
    public required SceneObject latePlace;

    /// <summary>Above both: whatever opens while the player thinks about leaving.</summary>
    public required SceneObject leavingPanel;

    public required CommonToolTipToast toast;
    public required Tidings tidings;
    public required CommonTooltipLoading loading;

    private TimedTask? mDisappearMask, mFreePlace;

    /// <summary>What the player was last warned about.</summary>
    private object? warned;

    /// <summary>Null only when its template is missing.</summary>
    public static CommonTooltip? Instance
    {
        get
        {
            if (GetInstance() is { } known) return known;
            var made = Templates.TryInstantiate(GameData.GetRootPrefabPath("common_tooltip"))?.Need<CommonTooltip>();
            made?.loading.Hidden();
            made?.cursorPanel.SetActive(true);
            return made;
        }
    }

    public static SceneObject Build()
    {
        var root = new SceneObject("common_tooltip") { Layer = UI.DialogLayer };
        var danger = root.AddNode("danger", isActive: false);
        danger.Add(new Sprite("danger"));
        danger.Add(new AlphaTween { From = DangerAlpha, Duration = 0.7f, Easing = Easing.InOut, Style = TweenStyle.PingPong, PlaysAtOnce = true });
        var mask = root.AddMask();
        mask.Owner.Add(new Newcomer { Refused = ShakeDialog });
        var late = root.AddNode("late_click", isActive: false);
        late.Add(new HitBox { Size = new System.Numerics.Vector2(GameMacro.gridWidth) });
        var normal = root.AddNode("normal");
        normal.Add(new Panel { Depth = 1 });
        var special = root.AddNode("special");
        special.Add(new Panel { Depth = 2 });
        var leaving = root.AddNode("leaving");
        leaving.Add(new Panel { Depth = 3 });
        var toast = CommonToolTipToast.Build();
        toast.SetParent(root);
        var loading = CommonTooltipLoading.Build();
        loading.SetParent(root);
        var manager = root.Add(new CommonTooltip
        {
            blackMaskTween = mask.Owner.Add(new AlphaTween { Duration = 0.2f }),
            dangerousPanel = danger,
            latePlace = late,
            normalPanel = normal,
            specialPanel = special,
            leavingPanel = leaving,
            toast = toast.Need<CommonToolTipToast>(),
            tidings = root.Add(new Tidings { toast = toast.Need<CommonToolTipToast>() }),
            loading = loading.Need<CommonTooltipLoading>(),
            cursorPanel = root.AddNode("cursor", isActive: false),
        });
        mask.Owner.Add(new ClickArea { Clicked = manager.OnBlackMaskClick });
        return root;
    }

    /// <summary>The same, but never makes it.</summary>
    public static CommonTooltip? GetInstance() => mInstance.OrNone();

    public void ClearAll()
    {
        ClearToast();
        HiddenPanels();
    }

    public void ClearToast() => toast.Owner.SetActive(false);

    public void HiddenPanels()
    {
        blackMaskTween.Owner.SetActive(false);
        latePlace.SetActive(false);
        dangerousPanel.SetActive(false);
    }

    /// <summary>The red edge of the screen while the hero is close to death.</summary>
    public void ShowDangerous(bool show) => dangerousPanel.SetActive(show);

    /// <summary>Darkens what lies behind the dialogs. It stays dark as long as one of them waits.</summary>
    /// <param name="delay">Seconds before it begins.</param>
    public void ShowMask(bool show, float delay)
    {
        var mask = blackMaskTween.Owner;
        if (!show && (!mask.IsActive || CommonTooltipPanelBase.IsAnyQueued)) return;
        mDisappearMask?.Stop();
        mask.SetActive(true);
        mask.Need<HitBox>().Enabled = true;
        latePlace.SetActive(false);
        mask.Need<Newcomer>().Begin();
        blackMaskTween.Delay = delay;
        if (show)
        {
            blackMaskTween.Reset();
            blackMaskTween.PlayForward();
            return;
        }
        blackMaskTween.PlayReverse();
        mDisappearMask = Run(HideMask());
    }

    /// <summary>Where a window was clicked away one click too many is no turn. Whoever clicks elsewhere means it.</summary>
    public void TakeLateClick()
    {
        GameControl.GetInstance()?.TakeLateClick();
        if (Pointer.Answered is not { } place) return;
        mFreePlace?.Stop();
        latePlace.Position = place;
        latePlace.SetActive(true);
        mFreePlace = Run(FreePlace());
    }

    public void OnBlackMaskClick() => CommonTooltipPanelBase.currentPanel?.OnBgMaskClick();

    public bool IsAlertViewOpen() => CommonTooltipPanelBase.currentPanel != null;

    /// <summary>The answer to what the player does: it is shown at once, whatever else is told.</summary>
    /// <param name="delay">Seconds until it goes.</param>
    public void ShowToast(string str, float delay, bool forceCenter)
    {
        if (tidings.IsTelling) ClearToast(); // they have their own time, and come back
        toast.Show(str, delay, forceCenter);
    }

    /// <summary>Something that is told only once, when it can be read.</summary>
    /// <param name="delay">Seconds until it goes.</param>
    /// <param name="isLasting">It matters also when the run is over.</param>
    public void ShowNews(string news, float delay, bool isLasting = false) => tidings.Add(() => news, delay, isLasting);

    /// <param name="news">What there is to tell by then; null when it no longer matters.</param>
    public void ShowNews(Func<string?> news, float delay) => tidings.Add(news, delay, isLasting: false);

    /// <summary>Warns before something is wasted. True when he does it again while the words stand: then he means it.</summary>
    /// <param name="one">What he does, to what.</param>
    public bool IsMeant(object one, string warning)
    {
        bool isMeant = one.Equals(warned) && toast.Owner.IsShown && toast.label.Text == warning;
        if (isMeant && Newcomer.Holds(toast.Owner)) return false; // nobody has read them yet
        warned = isMeant ? null : one;
        if (isMeant)
        {
            toast.Owner.SetActive(false);
            return true;
        }
        ClearToast(); // an older one's timer would cut it short
        ShowToast(warning, 4, false);
        toast.Owner.Need<Newcomer>().Begin();
        return false;
    }

    /// <summary>Warns at what would change nothing. True when the player does it all the same.</summary>
    /// <param name="use">The skill, the prop or the device.</param>
    /// <param name="one">What he has clicked: its place, or the target.</param>
    public static bool IsMeant(bool isWasted, object use, SceneObject one)
    {
        if (!isWasted || Instance?.IsMeant((use, one), Localization.Get("at_no_use_now")) == true) return true;
        UI.Refuse(one);
        return false;
    }

    /// <summary>Changes the scene behind closed doors; does nothing while they are already moving.</summary>
    public void ShowLoading(string levelName, bool closeWallAnimate = true, bool openWallAnimate = true, OnChangeSceneBefore? before = null) =>
        loading.Show(levelName, closeWallAnimate, openWallAnimate, before);

    /// <summary>
    /// Asks the player something, or tells it when there is no text for cancelling. The target gets the answer.
    /// </summary>
    public void ShowHintTip(
        bool show, string name = "", string detail = "", string confirmBtn = "", string? cancelBtn = null, IHintTarget? target = null, bool isLoss = false) =>
        Show<CommonTooltipHint>(show, hint, tip =>
            (tip.mName, tip.mDetail, tip.mConfirmText, tip.mCancelText, tip.target, tip.isLoss) = (name, detail, confirmBtn, cancelBtn, target, isLoss));

    /// <summary>The usual question.</summary>
    /// <param name="isLoss">Whoever confirms gives something up for good: the golden answer is the other one.</param>
    /// <param name="answer">Stands on the button that confirms.</param>
    public void Ask(string question, IHintTarget target, bool isLoss = false, string answer = "cm_confirm") =>
        ShowHintTip(true, Localization.Get("cm_tip"), question, Localization.Get(answer), Localization.Get("cm_cancel"), target, isLoss);

    protected override void OnStep() => CommonTooltipPanelBase.BeginWaiting();

    protected override void OnCreated()
    {
        if (GetInstance() != null)
        {
            Owner.Destroy();
            return;
        }
        mInstance = this;
        Owner.KeepAcrossScenes();
        ClearAll();
    }

    /// <summary>A click beside it that came too soon.</summary>
    private static void ShakeDialog()
    {
        if (CommonTooltipPanelBase.currentPanel is { } open) UI.Refuse(open.Owner, isSilent: true);
    }

    private IEnumerator<Wait> HideMask()
    {
        blackMaskTween.Owner.Need<HitBox>().Enabled = false;
        TakeLateClick();
        yield return Wait.Seconds(blackMaskTween.Delay + Newcomer.AskedFor);
        blackMaskTween.Owner.SetActive(false);
    }

    private IEnumerator<Wait> FreePlace()
    {
        yield return Wait.Seconds(Newcomer.AskedFor);
        latePlace.SetActive(false);
    }

    /// <param name="isUnasked">The player has not opened it: it waits for a quiet moment.</param>
    private void Show<T>(bool show, string path, Action<T>? fill = null, bool isSpecial = false, bool isUnasked = false) where T : CommonTooltipPanelBase
    {
        if (QVXPanel.AddPanelTo<T>(path, isSpecial ? specialPanel : normalPanel) is not { } panel) return;
        if (!show)
        {
            panel.UnShow();
            return;
        }
        panel.Show(() =>
        {
            fill?.Invoke(panel);
            Raise(isSpecial ? specialPanel : normalPanel);
        }, isUnasked);
    }

    /// <summary>What was opened last lies above the rest: a question above the page that asks it.</summary>
    private void Raise(SceneObject group) =>
        (normalPanel.Need<Panel>().Depth, specialPanel.Need<Panel>().Depth) = group == normalPanel ? (2, 1) : (1, 2);
}
