namespace Gorvath.Engine;

/// <summary>Something of the scene that can end while others still refer to it.</summary>
public interface IMortal
{
    /// <summary>True from the end of the frame in which it was destroyed.</summary>
    bool IsGone { get; }
}
