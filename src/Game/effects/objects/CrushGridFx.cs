namespace Gorvath;

/// <summary>A cover that is broken open.</summary>
public sealed class CrushGridFx : FxWorkBase;
