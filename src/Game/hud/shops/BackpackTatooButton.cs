/*
 * Makes one slot in the row of learned tattoos: a click hands the slot to its panel, whose Select
 * setter moves the mark and fills in the texts.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A tattoo that the hero has.</summary>
public sealed class BackpackTatooButton : Component, IPointerTarget
{
    /// <summary>
    /// Filled in by the panel's Build after the slots are made; a click relies on it.
    /// </summary>
    public BackpackTatooPanel tattooist = null!;
    public required Sprite iconSprite, selected;

    public GodBuffAttribute? Attr { get; set; }

    internal static BackpackTatooButton Build(SceneObject parent, float x, float y)
    {
        const float size = 27;
        var place = parent.AddNode("learned", x, y);
        place.Add(new HitBox { Size = new(size) });
        return place.Add(new BackpackTatooButton
        {
            selected = ShopParts.AddMark(place, size: size + 3),
            iconSprite = place.AddSprite("", 0, 0, size - 3, size - 3),
        });
    }

    public void OnClick() => tattooist.Select = this;

    public void OnPointerClick(int button) => OnClick();
}
