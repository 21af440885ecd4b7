namespace Gorvath.Engine;

/// <summary>Brings pictures into the window, one way or another.</summary>
internal interface IPresenter : IDisposable
{
    /// <summary>Draws the scene as it stands now and shows it.</summary>
    void Present();
}
