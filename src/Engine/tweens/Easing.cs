namespace Gorvath.Engine;

/// <summary>How a tween runs from its start to its end.</summary>
public enum Easing { Linear, In, Out, InOut, Back, Bounce }
