namespace Gorvath.Engine;

/// <summary>What makes the tone of a layer; each member is a word of the recipes.</summary>
internal enum ToneKind
{
    // waves, whose pitch may move
    Sine, Triangle, Saw, Pulse,
    // without a pitch
    Noise,

    /// <summary>Single clicks at random moments, so many a second: fire, gravel, rain.</summary>
    Dust,
    Pluck,
    // bodies that are struck: each rings with its own overtones
    Bell, Glass, Wood, Metal, Skin,
}
