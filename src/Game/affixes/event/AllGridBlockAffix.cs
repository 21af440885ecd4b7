namespace Gorvath;

/// <summary>Holds every cover shut.</summary>
public sealed class AllGridBlockAffix : EventAffixBase
{
    public static bool isEnable;

    public void ForceUninit() { }
}
