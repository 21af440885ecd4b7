namespace Gorvath;

/// <summary>Runs behind the closed doors, before the next scene is loaded.</summary>
public delegate void OnChangeSceneBefore();
