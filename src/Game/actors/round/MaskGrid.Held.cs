namespace Gorvath;

public sealed partial class MaskGrid
{
    /// <summary>Holds it in a state until <see cref="PopState"/>.</summary>
    public void PushState(GridState state)
    {
        if (preState == GridState.eUnknow) preState = gridState;
        Show(state);
    }

    /// <summary>A monster beside it goes on holding it.</summary>
    public void PopState()
    {
        if (preState == GridState.eUnknow || GridWork.CheckMonstersAround(Row, Col)) return;
        var before = preState;
        preState = GridState.eUnknow;
        Show(before);
    }
}
