/*
 * Holds one button's pictures and its buff, which CommonTooltipTatoo.RefreshView sets, or null for
 * none.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A tattoo in <see cref="CommonTooltipTatoo"/>.</summary>
public sealed class CommonTooltipTattooButton : Component
{
    public required Sprite iconSprite, selectedSprite;

    public GodBuffAttribute? Attr { get; set; }
}
