namespace Gorvath;

/// <summary>Told when a flight that it waits for has landed.</summary>
public interface IPositionFxMoveEnd
{
    void OnPositionFxMoveEnd();
}
