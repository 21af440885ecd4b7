namespace Gorvath;

/// <summary>Told when a move of its object has arrived.</summary>
public interface IMoveEnd
{
    void OnMoveToEnd();
}
