namespace Gorvath.Engine;

/// <summary>Something that the wheel moves, when the pointer is on it or on what lies inside it.</summary>
public interface IWheelTarget
{
    /// <summary>Notches away from the hand are positive.</summary>
    void OnWheel(float notches);
}
