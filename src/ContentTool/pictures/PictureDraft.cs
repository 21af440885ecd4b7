/*
 * Gathers the options and layers of one picture and makes its recipe from them. The parser offers
 * options to TrySet and adds to Layers while it reads, then runs through Finish once. Finish
 * changes the layers and adds the frame and the mark to References, so those may be read only
 * after it has run to its end, and a second run would shrink and frame the picture again.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.ContentTool;

/// <summary>A picture while its lines are read.</summary>
internal sealed class PictureDraft(string name)
{
    public static readonly string[] Options = ["size", "frame", "mark", "ground", "also"];
    /// <summary>
    /// Each word needs its case in Variant, where the last one is the default: a new word without a
    /// case would come out as "broken".
    /// </summary>
    private static readonly string[] Variants = ["hover", "pressed", "off", "hl", "shade", "broken"];

    /// <summary>How much of a frame is left for what stands in it.</summary>
    private const float FrameInside = 0.74f;
    private const float MarkShare = 0.4f;

    private Vector2 size = new(32);
    /// <summary>
    /// Empty means that there is none.
    /// </summary>
    private string frame = "", mark = "";
    private string[] also = [];
    private PictureTone tone;
    private bool isOnGround;

    public string Name => name;
    public List<PictureLayer> Layers { get; } = [];
    public List<string> References { get; } = [];

    /// <summary>Options for the picture as a whole.</summary>
    public bool TrySet(string key, string value)
    {
        switch (key)
        {
            case "size": size = PictureParser.Size(value); return true;
            // "none" lets a single picture undo what an "all" line has set for the file.
            case "frame": frame = value == "none" ? "" : value; return true;
            case "mark": mark = value == "none" ? "" : value; return true;
            case "also":
                also = value == "none" ? [] : value.Split(',');
                // Throws so that the parser blames the value and not the key.
                return also.All(Variants.Contains) ? true : throw new FormatException();
            case "ground" when value == "":
                isOnGround = true;
                return true;
            // Stands for the whole picture here; on an indented line the same word reaches only
            // LayerOptions and tones that layer.
            case "dim" or "bright" or "deep" or "grey" or "spent" when value == "":
                tone = Enum.Parse<PictureTone>(key, ignoreCase: true);
                return true;
            default: return false;
        }
    }

    /// <summary>The picture and its variants.</summary>
    public IEnumerable<(string Name, PictureRecipe Recipe)> Finish()
    {
        if (frame != "")
        {
            // Runs before the frame is inserted, or the frame would shrink too. A layer with scale
            // 1 and x 10 gets 0.74 and 7.4; drawn shapes keep their size.
            foreach (var layer in Layers.Where(static layer => layer.Kind is LayerKind.Silhouette or LayerKind.Picture))
            {
                layer.Scale *= FrameInside;
                layer.X *= FrameInside;
                layer.Y *= FrameInside;
            }
            Layers.Insert(0, Other("frame_" + frame));
        }
        // Comes after the frame, so that the list begins with the ground, then the frame, the
        // picture's own layers and the mark.
        if (isOnGround) Layers.Insert(0, Ground());
        if (mark != "")
        {
            var corner = Other("mark_" + mark);
            // A picture of 120x30 gets a mark of 30 * 0.4 = 12 in its top right corner.
            corner.Width = corner.Height = MathF.Min(size.X, size.Y) * MarkShare;
            corner.Side = Vector2.One;
            Layers.Add(corner);
        }
        yield return (name, new PictureRecipe(size, Layers, tone));
        foreach (string variant in also) yield return ($"{name}_{variant}", Variant(variant));
    }

    /// <summary>
    /// A variant holds the finished picture as one layer, by name, so it follows every change to
    /// that picture.
    /// </summary>
    private PictureRecipe Variant(string variant)
    {
        var whole = new PictureLayer { Kind = LayerKind.Picture, Name = name };
        var shine = Color.Hex(0xffc880);
        switch (variant)
        {
            case "hover":
                (whole.Tone, whole.Glow) = (PictureTone.Bright, shine.WithAlpha(0.6f));
                return new PictureRecipe(size, [whole]);
            case "pressed":
                (whole.Tone, whole.Scale) = (PictureTone.Deep, 0.96f);
                return new PictureRecipe(size, [whole]);
            case "off":
                return new PictureRecipe(size, [whole], PictureTone.Dim);
            case "hl":
                whole.Glow = shine;
                return new PictureRecipe(size, [whole]);
            case "shade":
                (whole.Scale, whole.Y) = (0.9f, size.Y * 0.03f);
                return new PictureRecipe(size, [Ground(), whole]);
            default: // broken
                // The seed comes from the name, so the cracks are the same in each build: "bone"
                // gives 4 * 7 + 101 = 129.
                var cracks = new PictureLayer { Kind = LayerKind.Cracks, Light = Color.Hex(0x8a8090), Dark = Painter.Ink, Seed = name.Length * 7 + name[^1] };
                return new PictureRecipe(size, [whole, cracks], PictureTone.Grey);
        }
    }

    /// <summary>The shadow at the foot of a thing that stands there.</summary>
    private PictureLayer Ground() =>
        new() { Kind = LayerKind.Shadow, Width = size.X * 0.96f, Height = size.Y * 0.28f, Side = new Vector2(0, -1), Y = -size.Y * 0.04f };

    /// <summary>
    /// Notes the name as well, so that CheckReferences finds a frame or mark that does not exist.
    /// </summary>
    private PictureLayer Other(string picture)
    {
        References.Add(picture);
        return new PictureLayer { Kind = LayerKind.Picture, Name = picture };
    }
}
