using Gorvath.Engine;

namespace Gorvath;

/// <summary>The hole in the floor that leads to the boss.</summary>
public sealed class BossEntry : Component, IPointerTarget
{
    public static BossEntry? currentBossEntry;

    public required SceneObject fxObj;

    public void OnPointerClick(int button) => GorvathScene.GotoLevel(GameData.GetCurrentLevel() + 1, () =>
    {
        Owner.Destroy();
        GameData.bossEntry = null;
    });

    protected override void OnCreated() => fxObj.SetActive(false);

    protected override void OnStarted()
    {
        currentBossEntry = this;
        AudioManager.GetInstance()?.PlayFloorBrokenSound();
        Run(ShowLight());
    }

    private IEnumerator<Wait> ShowLight()
    {
        yield return Wait.Seconds(1);
        fxObj.SetActive(true);
    }
}
