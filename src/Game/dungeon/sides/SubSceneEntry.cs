using Gorvath.Engine;

namespace Gorvath;

/// <summary>A gate to a side level. It takes a key, and lets the hero in once.</summary>
public sealed class SubSceneEntry : GridBase, IHintTarget
{
    private const float OpeningSeconds = 1;

    /// <summary>The gate of this floor, or of the last one that had any.</summary>
    public static SubSceneEntry? curEntry;

    public SubSceneType type = SubSceneType.eCommon;
    public required Sprite sprite;

    /// <summary>Its first sequence opens the gate, the second one closes it.</summary>
    public required MutiSpriteAnimation spriteAni;

    /// <summary>Seen while the way is free.</summary>
    public required SceneObject bindObect;

    /// <summary>Seen while it needs a key.</summary>
    public required SceneObject padlock;

    /// <summary>It is still locked: a master key has something to open.</summary>
    public bool isCanOpened;

    private bool hasEnter;

    protected override string? About => type switch
    {
        SubSceneType.eCommon => "bt_gate_side",
        SubSceneType.eArena => "bt_gate_arena",
        SubSceneType.eCarnival => "bt_gate_carnival",
        _ => null,
    };

    protected override string Detail => string.Format(base.Detail, Deposit);

    /// <summary>What the warden of the arena asks for, once the gate is open.</summary>
    private static int Deposit => SubSceneManager.arenaAttr?.deposit ?? 0;

    /// <summary>The warden would send the hero away, and the gate opens only once.</summary>
    public bool IsTooDear => type == SubSceneType.eArena && GameData.userProperty?.goldCoins < Deposit;

    /// <summary>It has taken its key, or been forced, and he is about to go in.</summary>
    public bool IsOpening => !isCanOpened && !hasEnter;

    private string Rules => type switch
    {
        SubSceneType.eCommon => "at_side_rules",
        SubSceneType.eArena => "at_arena_rules",
        SubSceneType.eCarnival => "at_carnival_rules",
        _ => "",
    };

    /// <summary>What goes on behind a gate is told before the first visit, and whenever the key would be lost for nothing.</summary>
    public override void OnLeftClick()
    {
        if (!hasEnter && GameData.isSubSceneLocked && KeyFlyFx.IsAwaitedBy(this)) return;
        if (hasEnter || !GameData.isSubSceneLocked || Rules == "" || GameData.HasRead(Rules) && !IsTooDear || GameData.userKeys <= 0)
        {
            GoIn(false);
            return;
        }
        string question = string.Format(Localization.Get(Rules), Deposit);
        if (IsTooDear) question += "\n" + string.Format(Localization.Get("at_arena_too_poor"), GameData.userProperty?.goldCoins);
        CommonTooltip.Instance?.Ask(question, this, isLoss: IsTooDear);
    }

    /// <summary>The answer: 0 goes in.</summary>
    public void OnHintButtonClick(int index)
    {
        if (index != 0) return;
        GameData.SetRead(Rules);
        GoIn(false);
    }

    /// <param name="isForceOpen">Without a key.</param>
    public void GoIn(bool isForceOpen)
    {
        if (type == SubSceneType.eCommon) Run(OnSubSceneGateClick(isForceOpen));
        else if (type == SubSceneType.eArena) Run(OnArenaSceneGateClick(isForceOpen));
        else if (type == SubSceneType.eCarnival) Run(OnCarnivalSceneGateClick(isForceOpen));
    }

    private IEnumerator<Wait> OnSubSceneGateClick(bool isForceOpen)
    {
        if (!Unlock(isForceOpen)) yield break;
        yield return Wait.Seconds(OpeningSeconds);
        yield return Wait.Until(IsHeroReady);
        if (!SubScene.GenerateSubScene()) yield break;
        hasEnter = true;
        bindObect.SetActive(false);
    }

    private IEnumerator<Wait> OnArenaSceneGateClick(bool isForceOpen)
    {
        if (!Unlock(isForceOpen)) yield break;
        yield return Wait.Seconds(OpeningSeconds);
        yield return Wait.Until(IsHeroReady);
        hasEnter = true;
        var talk = GameData.GetEventByType(QuestEventType.eArenaOnce);
        if (talk is not { isAppearedOnce: 1 }) talk = new EventAttribute { npcName = "Npc", conversationName = "Arena" };
        EventDispatcher.AddPaidEvent(talk);
    }

    private IEnumerator<Wait> OnCarnivalSceneGateClick(bool isForceOpen)
    {
        if (!Unlock(isForceOpen)) yield break;
        yield return Wait.Seconds(OpeningSeconds);
        yield return Wait.Until(IsHeroReady);
        if (!SideView.Enter(SceneType.eSubCarnival, CarnivalScene.Template)) yield break;
        GameData.isCarnivalSceneShowed = hasEnter = true;
        bindObect.SetActive(false);
    }

    public void PlayOpen() => spriteAni.PlayAtSheetIndex(0, false);

    public void PlayClose() => spriteAni.PlayAtSheetIndex(1, false);

    protected override void OnStarted()
    {
        curEntry = this;
        isCanOpened = true;
    }

    /// <summary>
    /// Opening takes a second, in which the player may have begun something else: that ends first. A new level or somebody who is about to
    /// speak would keep him from playing there, and the carnival waits for nobody.
    /// </summary>
    private static bool IsHeroReady()
    {
        CommonTooltipPanelBase.BeginWaiting(); // what has waited for the end of a talk comes first
        if (!SideView.HasHeroTime || EventDispatcher.eventList.Count > 0 || Hero.GetCurHero() is not { attrPoints: 0 }) return false;
        GridBase.HoldClicks(); // each opened cell sends a soul: who went on opening them would never be let in
        return SideView.IsHeroFree;
    }

    private bool Unlock(bool isForceOpen)
    {
        if (!Round.IsOver) return false;
        if (!hasEnter) return CheckIsHasKey(isForceOpen);
        AudioManager.GetInstance()?.PlayWrong();
        CommonTooltip.Instance?.ShowToast(Localization.Get("at_gate_used"), 3, false);
        return false;
    }

    /// <summary>True when the lock opens now; one that is open already answers false, so that nobody enters twice.</summary>
    private bool CheckIsHasKey(bool isForceOpen)
    {
        if (!GameData.isSubSceneLocked) return false;
        if (!isForceOpen && GameData.userKeys <= 0)
        {
            AudioManager.GetInstance()?.PlayWrong();
            CommonTooltip.Instance?.ShowToast(Localization.Get("at_not_enough_key"), 3, false);
            return false;
        }
        AudioManager.GetInstance()?.PlayUnlockSubDungeonDoor();
        if (!isForceOpen) GameData.userKeys--;
        padlock.SetActive(false);
        bindObect.SetActive(true);
        if (type != SubSceneType.eArena) PlayOpen(); // the warden opens when he has his money
        GameData.isSubSceneLocked = isCanOpened = false;
        return true;
    }
}
