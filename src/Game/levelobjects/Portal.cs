using Gorvath.Engine;

namespace Gorvath;

/// <summary>The way down.</summary>
public sealed class Portal : GridBase
{
    private const float UnlockSeconds = 0.4f;

    /// <summary>Guards can close it for everybody.</summary>
    public static bool isEnable = true;
    public static Portal? curPortal;

    public DoorType portalType;

    /// <summary>It takes a key.</summary>
    public bool isLocked;
    public SceneObject? fxObj;
    public required Sprite sprite, doorway;
    public required SceneObject normalDoorAni, unlockdoorLight, lockdoorLight;

    /// <summary>It opens already, and takes no other key.</summary>
    private bool mUnLockAnimate;

    /// <summary>It has said that it wants a key.</summary>
    private bool hasRefused;

    protected override string About => "bt_exit";

    static Portal() => GameData.onClearByLevel += static () => isEnable = true;

    public static string GetPortalObjName(int row, int col) => CellNames.Of("portal_", row, col);

    /// <summary>What lies behind the stairs: teal light from the deep, or nothing yet.</summary>
    public static string GetDoorwayName(bool isShut) => isShut ? "exit_way_dark" : "exit_way";

    public void SetType(DoorType type)
    {
        portalType = type;
        sprite.SpriteName = "exit";
    }

    public override void OnLeftClick()
    {
        if (!Round.IsOver) return;
        if (!isEnable)
        {
            Refuse(GameData.TellKeeper(ExitGuardAffix.Keeper, MonsterAffixType.eExitGuard));
            return;
        }
        int level = GameData.GetCurrentLevel();
        if (level > 0)
        {
            if (portalType != DoorType.eExit) return;
            if (isLocked && !GameData.isBossBattle)
            {
                if (!mUnLockAnimate) TryUnlock();
                return;
            }
            if (Hero.GetCurHero() is { } hero) DataStatistics.data.levelInfo.Add(new LevelInfo { levelIndex = level, heroLevel = hero.level });
            AudioManager.GetInstance()?.PlayDownStare();
        }
        GorvathScene.GotoLevel(level + 1);
    }

    public IEnumerator<Wait> DelayOpen(bool isForceOpen)
    {
        AudioManager.GetInstance()?.PlayUnlockDungeonDoor();
        mUnLockAnimate = true;
        Owner.Need<Newcomer>().Begin(isUnasked: true); // a double click leads nowhere
        if (hasRefused) CommonTooltip.Instance?.ClearToast(); // he has a key now
        yield return Wait.Seconds(UnlockSeconds);
        if (!isForceOpen) GameData.userKeys = Math.Max(GameData.userKeys - 1, 0);
        isLocked = false;
        lockdoorLight.SetActive(true);
    }

    protected override void OnCreated() => occupancyType = GridOccupancyType.eOccupancyCoexist;

    /// <summary>A change of view ends the unlocking: then a click has to do it.</summary>
    protected override void OnEnabled() => mUnLockAnimate = false;

    protected override void OnStarted()
    {
        curPortal = this;
        fxObj?.Destroy();
        if (GameData.GetCurrentLevel() > 0) OpenAround();
    }

    protected override void OnStep()
    {
        bool isShut = isLocked || !isEnable;
        normalDoorAni.SetActive(isLocked);
        unlockdoorLight.SetActive(!isShut);
        doorway.SpriteName = GetDoorwayName(isShut);
    }

    private void TryUnlock()
    {
        if (GameData.userKeys > 0)
        {
            Run(DelayOpen(false));
            return;
        }
        if (KeyFlyFx.IsAwaitedBy(this)) return;
        hasRefused = true;
        AudioManager.GetInstance()?.PlayWrong();
        CommonTooltip.Instance?.ShowToast(Localization.Get("at_not_enough_key"), 3, false);
    }
}
