/*
 * Turns the picture table into bytes and back, with Write and Read as mirror images: a form
 * number, the counted silhouettes, then the counted recipes. Nothing in the data says which field
 * comes next, so each read must have the order and width of its write. Read takes in names, sizes
 * and tones at once, but leaves outlines as slices of the input and layers to a Lazy that parses
 * them when asked. Both kinds of block have their length in bytes in front, which lets Read step
 * over them unparsed.
 */
using System.Numerics;
using System.Text;

namespace Gorvath.Engine;

/// <summary>The picture table as the game reads it: the used silhouettes, then every picture with its layers.</summary>
public sealed record PictureFile(
    IReadOnlyList<KeyValuePair<string, ReadOnlyMemory<byte>>> Silhouettes, IReadOnlyList<KeyValuePair<string, PictureRecipe>> Recipes)
{
    /// <summary>
    /// Must go up with each field that is added, moved or resized, since Read could not notice the
    /// shift by itself.
    /// </summary>
    private const int Form = 2; // counts changes of the form

    /// <summary>
    /// The result goes on using the array: outlines are slices of it and layers are parsed from it
    /// later, so the caller must not change it afterwards.
    /// </summary>
    public static PictureFile Read(byte[] data)
    {
        using var reader = new BinaryReader(new MemoryStream(data), Encoding.UTF8);
        if (reader.ReadInt32() != Form) throw new InvalidDataException("The picture file is of another version; build the content again.");
        var silhouettes = new KeyValuePair<string, ReadOnlyMemory<byte>>[reader.ReadInt32()];
        for (int i = 0; i < silhouettes.Length; i++)
        {
            string name = reader.ReadString();
            int length = reader.ReadInt32();
            // The stream covers the whole array from its first byte, so its position is also the
            // index into the array.
            silhouettes[i] = new(name, data.AsMemory((int)reader.BaseStream.Position, length)); // parsed on its first use
            // Taking the slice does not move the reader; without this step the outline would be
            // read as the next name.
            reader.BaseStream.Position += length;
        }
        var recipes = new KeyValuePair<string, PictureRecipe>[reader.ReadInt32()];
        for (int i = 0; i < recipes.Length; i++)
        {
            string name = reader.ReadString();
            var size = new Vector2(reader.ReadSingle(), reader.ReadSingle());
            var tone = (PictureTone)reader.ReadByte();
            // The start is worked out before the length is read, hence the four bytes added: at
            // position 100 the layers start at 104, and with a length of 50 the next recipe starts
            // at 154.
            int start = (int)reader.BaseStream.Position + sizeof(int), length = reader.ReadInt32();
            reader.BaseStream.Position += length;
            // Start and length are declared inside the loop, so each function keeps its own pair.
            // Lazy lets one thread parse while others wait, which matters as pictures are also
            // drawn in the background.
            var layers = new Lazy<IReadOnlyList<PictureLayer>>(() => ReadLayers(data, start, length)); // most are never drawn in one run
            recipes[i] = new(name, new PictureRecipe(size, layers, tone));
        }
        return new PictureFile(silhouettes, recipes);
    }

    /// <summary>
    /// Starts where the stream stands and leaves it open for the caller. Recipes that came from
    /// Read have their layers parsed here, as each one is written anew.
    /// </summary>
    public void Write(Stream stream)
    {
        using var writer = new BinaryWriter(stream, Encoding.UTF8, leaveOpen: true);
        writer.Write(Form);
        writer.Write(Silhouettes.Count);
        foreach (var (name, outline) in Silhouettes)
        {
            writer.Write(name);
            writer.Write(outline.Length);
            writer.Write(outline.Span);
        }
        writer.Write(Recipes.Count);
        foreach (var (name, recipe) in Recipes)
        {
            writer.Write(name);
            writer.Write(recipe.Size.X);
            writer.Write(recipe.Size.Y);
            writer.Write((byte)recipe.Tone);
            // The length goes before the layers but is known only after them, so they are written
            // to memory first; the target stream need not be able to seek.
            var layers = new MemoryStream();
            using (var inner = new BinaryWriter(layers, Encoding.UTF8))
            {
                // One byte holds the count, so a picture can have at most 255 layers.
                inner.Write((byte)recipe.Layers.Count);
                foreach (var layer in recipe.Layers) WriteLayer(inner, layer);
            }
            // Taken after the inner writer is disposed and so flushed; ToArray still works on a
            // closed MemoryStream.
            byte[] bytes = layers.ToArray();
            writer.Write(bytes.Length);
            writer.Write(bytes);
        }
    }

    /// <summary>
    /// The reader sees only this picture's slice, so a layer that reads too far fails at its end
    /// and does not run on into the next picture.
    /// </summary>
    private static PictureLayer[] ReadLayers(byte[] data, int start, int length)
    {
        using var reader = new BinaryReader(new MemoryStream(data, start, length), Encoding.UTF8);
        var layers = new PictureLayer[reader.ReadByte()];
        for (int i = 0; i < layers.Length; i++) layers[i] = ReadLayer(reader);
        return layers;
    }

    /// <summary>
    /// An initializer assigns in the order written, so the order of these lines is the file's form
    /// and must match WriteLayer, not the order of the fields in PictureLayer.
    /// </summary>
    private static PictureLayer ReadLayer(BinaryReader reader) => new()
    {
        Kind = (LayerKind)reader.ReadByte(),
        Name = reader.ReadString(),
        Light = ReadColor(reader),
        Dark = ReadColor(reader),
        Scale = reader.ReadSingle(),
        X = reader.ReadSingle(),
        Y = reader.ReadSingle(),
        Turn = reader.ReadSingle(),
        IsFlipped = reader.ReadBoolean(),
        Alpha = reader.ReadSingle(),
        Outline = reader.ReadSingle(),
        Glow = ReadColor(reader),
        Back = ReadColor(reader),
        Parts = ReadParts(reader),
        Side = new Vector2(reader.ReadSingle(), reader.ReadSingle()),
        Tone = (PictureTone)reader.ReadByte(),
        Width = reader.ReadSingle(),
        Height = reader.ReadSingle(),
        Inset = reader.ReadSingle(),
        Radius = reader.ReadSingle(),
        Edge = reader.ReadSingle(),
        EdgeLight = ReadColor(reader),
        EdgeDark = ReadColor(reader),
        Drop = reader.ReadSingle(),
        Blur = reader.ReadSingle(),
        Seed = reader.ReadInt32(),
        IsAcross = reader.ReadBoolean(),
    };

    private static void WriteLayer(BinaryWriter writer, PictureLayer layer)
    {
        writer.Write((byte)layer.Kind);
        writer.Write(layer.Name);
        WriteColor(writer, layer.Light);
        WriteColor(writer, layer.Dark);
        writer.Write(layer.Scale);
        writer.Write(layer.X);
        writer.Write(layer.Y);
        writer.Write(layer.Turn);
        writer.Write(layer.IsFlipped);
        writer.Write(layer.Alpha);
        writer.Write(layer.Outline);
        WriteColor(writer, layer.Glow);
        WriteColor(writer, layer.Back);
        // A part takes nine bytes, one for its index and four for each colour, and the count
        // before them allows 255 parts.
        writer.Write((byte)layer.Parts.Count);
        foreach (var (index, light, dark) in layer.Parts)
        {
            writer.Write(index);
            WriteColor(writer, light);
            WriteColor(writer, dark);
        }
        writer.Write(layer.Side.X);
        writer.Write(layer.Side.Y);
        writer.Write((byte)layer.Tone);
        writer.Write(layer.Width);
        writer.Write(layer.Height);
        writer.Write(layer.Inset);
        writer.Write(layer.Radius);
        writer.Write(layer.Edge);
        WriteColor(writer, layer.EdgeLight);
        WriteColor(writer, layer.EdgeDark);
        writer.Write(layer.Drop);
        writer.Write(layer.Blur);
        writer.Write(layer.Seed);
        writer.Write(layer.IsAcross);
    }

    private static PicturePart[] ReadParts(BinaryReader reader)
    {
        var parts = new PicturePart[reader.ReadByte()];
        for (int i = 0; i < parts.Length; i++) parts[i] = new PicturePart(reader.ReadByte(), ReadColor(reader), ReadColor(reader));
        return parts;
    }

    /// <summary>
    /// Arguments are evaluated from left to right, so the bytes come in the order red, green, blue,
    /// alpha in which WriteColor puts them.
    /// </summary>
    private static Color ReadColor(BinaryReader reader) => new(reader.ReadByte(), reader.ReadByte(), reader.ReadByte(), reader.ReadByte());

    private static void WriteColor(BinaryWriter writer, Color color)
    {
        writer.Write(color.R);
        writer.Write(color.G);
        writer.Write(color.B);
        writer.Write(color.A);
    }
}
