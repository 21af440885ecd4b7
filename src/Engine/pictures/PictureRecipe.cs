/*
 * Draws a picture by passing each layer through Draw, DrawLit and DrawPlaced, which add its tone,
 * then a fade or a glow, then its place and size. Each of these effects is a scope that lasts
 * until it is disposed, so the drawing must happen inside it. Places are measured from the middle
 * of the area. A layer can be another picture, whose look is then drawn in turn, so a picture must
 * not contain itself, directly or through others.
 */
using System.Numerics;

namespace Gorvath.Engine;

/// <summary>A picture made of layers, the lowest first, as the picture table describes it.</summary>
public sealed class PictureRecipe : Look
{
    /// <summary>Leaves room for the outline around a silhouette that fills its picture.</summary>
    private const float SilhouetteShare = 0.94f;
    private const float GlowReach = 5;

    /// <summary>
    /// The size for which the layers are laid out; the area given to Draw may be larger or smaller.
    /// </summary>
    private readonly Vector2 size;
    private readonly Lazy<IReadOnlyList<PictureLayer>> layers;

    public PictureRecipe(Vector2 size, IReadOnlyList<PictureLayer> layers, PictureTone tone = PictureTone.None)
        : this(size, new Lazy<IReadOnlyList<PictureLayer>>(layers), tone)
    {
    }

    internal PictureRecipe(Vector2 size, Lazy<IReadOnlyList<PictureLayer>> layers, PictureTone tone)
    {
        this.size = size;
        this.layers = layers;
        Tone = tone;
    }

    public IReadOnlyList<PictureLayer> Layers => layers.Value;
    public PictureTone Tone { get; }

    public override Vector2 Size => size;

    public override float Overhang
    {
        get
        {
            float most = 0;
            foreach (var layer in Layers)
            {
                // A drop of 3, a blur of 1 and a glow reach 6 + 7.5 = 13.5 units; an edge of 2 on
                // a shape adds 1, and 14.5 is rounded up to 15. An inset takes away from this, as
                // the layer then starts further in.
                float reach = MathF.Max(layer.Drop * 2, layer.Blur * 2) + (layer.Glow.A > 0 ? GlowReach * 1.5f : 0) - layer.Inset;
                if (layer.Kind == LayerKind.Picture) reach += Pictures.Get(layer.Name).Look.Overhang;
                else if (layer.Kind != LayerKind.Silhouette) reach += MathF.Max(layer.Edge, layer.Outline * 2) / 2;
                most = MathF.Max(most, reach);
            }
            return MathF.Ceiling(most);
        }
    }

    public override bool IsSoft => Layers.All(static layer => layer.Kind == LayerKind.Glow);

    public override void Draw(Painter painter, Vector2 area)
    {
        if (Tone == PictureTone.None)
        {
            foreach (var layer in Layers) Draw(painter, layer, area);
            return;
        }
        using var toned = painter.Toned(Tone);
        foreach (var layer in Layers) Draw(painter, layer, area);
    }

    private void Draw(Painter painter, PictureLayer layer, Vector2 area)
    {
        if (layer.Tone != PictureTone.None)
        {
            using var toned = painter.Toned(layer.Tone);
            DrawLit(painter, layer, area);
        }
        else DrawLit(painter, layer, area);
    }

    private void DrawLit(Painter painter, PictureLayer layer, Vector2 area)
    {
        if (layer.Alpha < 1)
        {
            using var faded = painter.Faded(layer.Alpha);
            DrawPlaced(painter, layer, area);
        }
        else if (layer.Glow.A > 0)
        {
            using var lit = painter.Lit(layer.Glow, GlowReach);
            DrawPlaced(painter, layer, area);
        }
        else DrawPlaced(painter, layer, area);
    }

    private void DrawPlaced(Painter painter, PictureLayer layer, Vector2 area)
    {
        float least = MathF.Min(area.X, area.Y) * layer.Scale;
        // A silhouette gets a square so that it is not distorted, other layers stretch with the
        // area: in 200 by 100 at scale 0.5 they get 50 by 50 and 100 by 50.
        var full = layer.Kind == LayerKind.Silhouette ? new Vector2(least) : area * layer.Scale;
        var size = new Vector2(layer.Width > 0 ? layer.Width : full.X, layer.Height > 0 ? layer.Height : full.Y) - new Vector2(2 * layer.Inset);
        // Offsets of silhouettes grow with the picture: one laid out at 64 by 64 and drawn at 128
        // by 128 turns an offset of 5 into 10. Other layers keep theirs in plain units.
        float growth = layer.Kind == LayerKind.Silhouette ? MathF.Min(area.X / this.size.X, area.Y / this.size.Y) : 1; // a hat stays on its head
        // Half the free space leads to the edge: a layer 20 wide in an area of 100 with side 1 has
        // its middle at 40 and ends at 50, the right edge.
        var place = (area - size) / 2 * layer.Side + new Vector2(layer.X, layer.Y) * growth;
        // An inset can use up a small area entirely; then there is nothing to draw.
        if (size.X <= 0 || size.Y <= 0) return;
        if (layer.Kind == LayerKind.Silhouette)
        {
            DrawSilhouette(painter, layer, place, MathF.Min(size.X, size.Y) * SilhouetteShare);
            return;
        }
        using var scope = painter.At(place.X, place.Y, 1, layer.Turn, layer.IsFlipped);
        if (layer.Kind == LayerKind.Picture) Pictures.Get(layer.Name).Look.Draw(painter, size);
        else LayerShapes.Draw(painter, layer, size);
    }

    private static void DrawSilhouette(Painter painter, PictureLayer layer, Vector2 place, float size)
    {
        // The back goes first, so that the silhouette covers it everywhere but in its holes.
        if (layer.Back.A > 0)
        {
            using var scope = painter.InSilhouette(place.X, place.Y, size, layer.Turn, layer.IsFlipped);
            foreach (var part in Painter.Parts(layer.Name)) painter.Fill(part, layer.Back);
        }
        painter.Silhouette(layer.Name, place.X, place.Y, size, layer.Light, layer.Dark, layer.Outline, layer.Turn, layer.IsFlipped);
        if (layer.Parts.Count == 0) return;
        using var inside = painter.InSilhouette(place.X, place.Y, size, layer.Turn, layer.IsFlipped);
        foreach (var (index, light, dark) in layer.Parts)
        {
            // An index beyond the silhouette's last part gives null and is passed over.
            if (Silhouettes.Part(layer.Name, index) is not { } part) continue;
            var bounds = part.Bounds;
            painter.Fill(part, Brush.Down(bounds.Bottom, bounds.Top, light, dark)); // y downward in here
        }
    }
}
