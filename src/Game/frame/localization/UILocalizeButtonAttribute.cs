namespace Gorvath;

/// <summary>The four pictures of a button.</summary>
public sealed record UILocalizeButtonAttribute(string normalSprite, string hoverSprite, string pressSprite, string disableSprite);
