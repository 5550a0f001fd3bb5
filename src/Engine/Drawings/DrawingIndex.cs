/*
 * Keeps the structure of all given drawings in one block of bytes, entry after entry: name,
 * length, hash, then the drawing itself. Write builds the block and hands it to the cache folder
 * with the source bytes; Find asks the folder for it and yields null if nothing comes back. The
 * constructor only notes where entries lie, and Read decodes one when it is asked for. Nothing in
 * the bytes names the fields, so each reader must take them in exactly the order in which its
 * Write puts them.
 */
using System.Numerics;
using System.Text;

namespace Engine;

/// <summary>
/// How each drawing is cut, as an earlier start has read it from the artists' files: reading all of those takes a second of the processor.
/// </summary>
internal sealed class DrawingIndex
{
    private const string FileName = "index";
    /// <summary>
    /// The hash is stored without its length, so Write must be given hashes of exactly this many
    /// bytes.
    /// </summary>
    private const int HashSize = 32;

    private readonly ArraySegment<byte> _content;
    /// <summary>
    /// Where the hash of each drawing begins, counted from the start of the segment and not of the
    /// array beneath it.
    /// </summary>
    private readonly Dictionary<string, int> _places = [];

    private DrawingIndex(ArraySegment<byte> content)
    {
        _content = content;
        using var file = Open(0);
        while (file.BaseStream.Position < content.Count)
        {
            var (name, size) = (file.ReadString(), file.ReadInt32());
            _places.Add(name, (int)file.BaseStream.Position);
            // Leaps over the entry undecoded. A first entry "hero" of 200 bytes takes 1 + 4 bytes
            // for its name and 4 for the size, so its place is 9 and the next entry starts at 209.
            file.BaseStream.Position += size;
        }
    }

    /// <param name="source">All that decides how drawings are cut.</param>
    public static DrawingIndex? Find(CacheFolder folder, byte[] source) =>
        folder.Read(FileName, source) is { } content ? new DrawingIndex(content) : null;

    /// <param name="drawings">Each with the hash of its file.</param>
    public static void Write(CacheFolder folder, byte[] source, IEnumerable<(Drawing Drawing, byte[] Hash)> drawings)
    {
        var content = new MemoryStream();
        using var file = new BinaryWriter(content);
        foreach (var (drawing, hash) in drawings)
        {
            // The length stands before the entry, so the entry is first written apart to learn it.
            var entry = new MemoryStream();
            // Without leaveOpen the stream would close with the writer, and its Length below would
            // throw.
            using (var writer = new BinaryWriter(entry, Encoding.UTF8, leaveOpen: true))
            {
                writer.Write(hash);
                Write(writer, drawing);
            }
            file.Write(drawing.Name);
            file.Write((int)entry.Length);
            entry.WriteTo(content);
        }
        folder.Write(FileName, source, content.ToArray());
    }

    public byte[] HashOf(string drawing) => _content.Slice(_places[drawing], HashSize).ToArray();

    /// <summary>
    /// Builds new objects at each call through a stream of its own, so calls share no position. A
    /// name that is not in the index throws.
    /// </summary>
    public Drawing Read(string name)
    {
        using var file = Open(_places[name] + HashSize);
        var (corner, size, notes) = (ReadPoint(file), ReadPoint(file), ReadNotes(file));
        var parts = new DrawingPart[file.ReadInt32()];
        for (var i = 0; i < parts.Length; i++)
            parts[i] = ReadPart(file);
        // Parents are linked once all parts exist, as a part may come before the one that carries
        // it. An id that no part here has leaves Parent null.
        foreach (var part in parts)
            part.Parent = Array.Find(parts, other => other.Id == part.ParentId);
        // The first flag tells whether there is a whole, the second, written only then, whether it
        // is a sprite of its own. If not, the very object of the first part that has sprites is
        // used, so that both share one picture.
        var whole = file.ReadBoolean() ? file.ReadBoolean() ? ReadSprite(file) : parts.First(static part => part.Sprites.Count > 0).Sprites[0].Sprite : null;
        return new Drawing(name, corner, size, notes, whole, parts);
    }

    private static void Write(BinaryWriter file, Drawing drawing)
    {
        Write(file, drawing.Corner);
        Write(file, drawing.Size);
        Write(file, drawing.Notes);
        file.Write(drawing.Parts.Count);
        foreach (var part in drawing.Parts)
            Write(file, part);
        file.Write(drawing.HasWhole);
        if (!drawing.HasWhole)
            return;
        // Sprites are compared by reference: an equal but separate one counts as its own and is
        // written out.
        var isOwn = !drawing.Parts.Any(part => part.Sprites.Any(layer => layer.Sprite == drawing.Whole));
        file.Write(isOwn);
        if (isOwn)
            Write(file, drawing.Whole);
    }

    private static void Write(BinaryWriter file, DrawingPart part)
    {
        file.Write(part.Id);
        file.Write(part.Name);
        Write(file, part.Pivot);
        // BinaryWriter takes no null string, so a flag marks a missing parent and a string follows
        // in either case.
        file.Write(part.ParentId != null);
        file.Write(part.ParentId ?? "");
        file.Write(part.IsHidden);
        Write(file, part.Notes);
        file.Write(part.Sprites.Count);
        foreach (var (sprite, order) in part.Sprites)
        {
            Write(file, sprite);
            file.Write(order);
        }
    }

    private static DrawingPart ReadPart(BinaryReader file)
    {
        // Tuple elements are evaluated from left to right, which keeps the order of the file. The
        // parent must be read even when the flag is false, or all later fields would shift.
        var (id, name, pivot, hasParent, parent, isHidden) =
            (file.ReadString(), file.ReadString(), ReadPoint(file), file.ReadBoolean(), file.ReadString(), file.ReadBoolean());
        var part = new DrawingPart(id, name, pivot, hasParent ? parent : null, isHidden, ReadNotes(file));
        for (var count = file.ReadInt32(); count > 0; count--)
            part.Add(new DrawingLayer(ReadSprite(file), file.ReadInt32()));
        return part;
    }

    private static void Write(BinaryWriter file, Sprite sprite)
    {
        file.Write(sprite.Name);
        Write(file, sprite.Size);
        Write(file, sprite.Pivot);
        // The four borders travel as two points, left with top and right with bottom; ReadSprite
        // puts them together again.
        Write(file, new Vector2(sprite.Slice.Left, sprite.Slice.Top));
        Write(file, new Vector2(sprite.Slice.Right, sprite.Slice.Bottom));
    }

    /// <summary>
    /// Texture and region are not stored: the sprite has its measures but no picture until it is
    /// shown.
    /// </summary>
    private static Sprite ReadSprite(BinaryReader file)
    {
        var (name, size, pivot, start, end) = (file.ReadString(), ReadPoint(file), ReadPoint(file), ReadPoint(file), ReadPoint(file));
        return new Sprite(name, size, pivot, new Edges(start.X, start.Y, end.X, end.Y));
    }

    private static void Write(BinaryWriter file, IReadOnlyDictionary<string, string> notes)
    {
        file.Write(notes.Count);
        foreach (var (key, value) in notes)
        {
            file.Write(key);
            file.Write(value);
        }
    }

    private static Dictionary<string, string> ReadNotes(BinaryReader file)
    {
        var notes = new Dictionary<string, string>();
        for (var count = file.ReadInt32(); count > 0; count--)
            notes.Add(file.ReadString(), file.ReadString());
        return notes;
    }

    private static void Write(BinaryWriter file, Vector2 point)
    {
        file.Write(point.X);
        file.Write(point.Y);
    }

    private static Vector2 ReadPoint(BinaryReader file) => new(file.ReadSingle(), file.ReadSingle());

    /// <summary>
    /// Positions in this stream count from the segment's offset, as the noted places do.
    /// </summary>
    private BinaryReader Open(int place) =>
        new(new MemoryStream(_content.Array!, _content.Offset, _content.Count, writable: false) { Position = place });
}
