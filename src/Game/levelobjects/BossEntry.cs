using Gorvath.Engine;

namespace Gorvath;

/// <summary>The hole in the floor that leads to the boss.</summary>
public sealed class BossEntry : GridBase
{
    public static BossEntry? currentBossEntry;

    public required SceneObject fxObj;

    protected override string About => "bt_boss_entry";

    public override void OnLeftClick() => GorvathScene.GotoLevel(GameData.GetCurrentLevel() + 1, () =>
    {
        Owner.Destroy();
        GameData.bossEntry = null;
    });

    /// <summary>The floor breaks on another cell, too, and what lay there is gone.</summary>
    public static void Disappear(int row, int col)
    {
        MaskControl.instance?.OpenGrid(row, col, []);
        DisappearinglScene.Sink(new System.Numerics.Vector2(row, col));
    }

    protected override void OnCreated() => fxObj.SetActive(false);

    protected override void OnStarted()
    {
        currentBossEntry = this;
        AudioManager.GetInstance()?.PlayFloorBrokenSound();
    }

    /// <summary>Also when the hero comes back from a side level.</summary>
    protected override void OnEnabled() => Run(ShowLight());

    private IEnumerator<Wait> ShowLight()
    {
        yield return Wait.Seconds(1);
        fxObj.SetActive(true);
    }
}
