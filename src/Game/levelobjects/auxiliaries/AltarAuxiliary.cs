namespace Gorvath;

/// <summary>An altar can bring the hero back: none stands yet.</summary>
public static class AltarAuxiliary
{
    public static void Relive() { }
}
