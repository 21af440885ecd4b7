namespace Gorvath;

/// <summary>Keys for the ring.</summary>
public sealed class KeyFlyFx : PositionFxBase
{
    public int keyNum;

    public override void EndWork()
    {
        base.EndWork();
        GameData.userKeys += keyNum;
    }
}
