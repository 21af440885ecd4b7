namespace Gorvath;

public enum MainScenePropSelectButtonType
{
    /// <summary>A prop on offer.</summary>
    MainScenePropSelectSale,

    /// <summary>A place for the start of a run.</summary>
    MainScenePropSelected,
}
