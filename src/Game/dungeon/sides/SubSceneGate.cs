using Gorvath.Engine;

namespace Gorvath;

/// <summary>The way back to the floor. It opens when nobody is left to fight.</summary>
public sealed class SubSceneGate : GridBase
{
    public required Sprite sprite;
    public required MutiSpriteAnimation spriteAni;

    private bool isOpened;

    /// <summary>He has been told that these stay here.</summary>
    private List<GridBase> known = [];

    private static bool IsFree => GameData.curSceneType switch
    {
        SceneType.eSubCommon => SubScene.IsCompleted(),
        SceneType.eSubArena => ArenaScene.IsCompleted(),
        _ => true,
    };

    /// <summary>What he could still take along.</summary>
    private static IEnumerable<GridBase> Left => new[] { BoardLayer.Things, BoardLayer.Covers }
        .SelectMany(static layer => GameData.GetLayerByName(layer)?.All<GridBase>() ?? [])
        .Where(static one => one.IsOn && one is TreasureBoxMainGame or MorvaneMono or PropItem or Key or BloodItem);

    protected override string About => "bt_gate_back";

    /// <summary>Nobody comes back here. Who was told once can think about it as long as he likes.</summary>
    public override void OnLeftClick()
    {
        if (Hero.GetCurHero() is { IsBusy: true })
        {
            AudioManager.GetInstance()?.PlayButtonChoose(); // the click counts
            StopTask(nameof(TryLater)); // once, however often he clicks
            Run(TryLater());
            return;
        }
        var left = IsFree ? Left.ToList() : [];
        if (left.TrueForAll(known.Contains))
        {
            OnMainSceneGateClick();
            return;
        }
        known = left;
        UI.Refuse(Owner);
        CommonTooltip.Instance?.ClearToast(); // the timer of "not everybody is dead" would cut it short
        CommonTooltip.Instance?.ShowToast(Localization.Get("at_gate_leaves"), 5, false);
        Owner.Need<Newcomer>().Begin(isUnasked: true); // a quick hand has read nothing
    }

    public static void OnMainSceneGateClick()
    {
        if (!IsFree)
        {
            AudioManager.GetInstance()?.PlayWrong();
            CommonTooltip.Instance?.ShowToast(Localization.Get("at_must_kill_all_monster"), 3, false);
            return;
        }
        SideView.Leave();
        AudioManager.GetInstance()?.PlayUnlockSubDungeonDoor();
    }

    protected override void OnStep()
    {
        if (isOpened || !IsFree) return;
        isOpened = true;
        spriteAni.PlayAtSheetIndex(0, false);
        AudioManager.GetInstance()?.PlayUnlockSubDungeonDoor();
    }

    /// <summary>What he has just used may leave something here.</summary>
    private IEnumerator<Wait> TryLater()
    {
        yield return Wait.Until(static () => SideView.IsHeroFree);
        OnLeftClick();
    }
}
