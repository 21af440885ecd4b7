namespace Gorvath.Engine;

/// <summary>Another colour for one closed part of a silhouette: a lit eye, a steel blade, a red cap.</summary>
public readonly record struct PicturePart(byte Index, Color Light, Color Dark);
