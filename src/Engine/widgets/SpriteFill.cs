namespace Gorvath.Engine;

/// <summary>From where a partly filled sprite is filled.</summary>
public enum SpriteFill { FromLeft, FromRight, FromBottom, FromTop, Clockwise }
