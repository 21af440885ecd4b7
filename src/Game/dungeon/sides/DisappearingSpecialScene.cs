namespace Gorvath;

/// <summary>A themed floor that sinks: fast, however high up it lies.</summary>
public sealed class DisappearingSpecialScene : DisappearinglScene
{
    public override bool Init()
    {
        bool hasBegun = base.Init();
        stepInterval = 1;
        return hasBegun;
    }
}
