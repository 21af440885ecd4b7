namespace Gorvath;

/// <summary>A registered panel; <paramref name="insertTime"/> is the game time of its last registration.</summary>
public sealed record JoyStickPanelInfo(IJoyStickPanel panel, double insertTime, JoyStickPanelPriority priority);
