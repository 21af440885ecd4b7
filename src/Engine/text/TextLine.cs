namespace Gorvath.Engine;

/// <summary>A line of a laid-out text: its characters without the spaces at its end, and its place, y downward.</summary>
public readonly record struct TextLine(int Start, int End, float X, float Baseline, float Width);
