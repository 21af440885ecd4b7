namespace Gorvath;

/// <summary>A component that shows something else in another language.</summary>
public interface ILocalized
{
    /// <summary>The language has changed.</summary>
    void OnLocalize();
}
