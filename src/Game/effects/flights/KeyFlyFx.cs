namespace Gorvath;

/// <summary>Keys on their way to the hero's counter.</summary>
public sealed class KeyFlyFx : PositionFxBase
{
    public int keyNum;

    public override void EndWork()
    {
        base.EndWork();
        GameData.userKeys += keyNum;
    }
}
