using System.IO.Compression;
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Reads a drawing as the build has stored it: the hash of what it was made from, how it is cut, and Skia's own picture of each
/// sprite. <c>tools/Bake</c> writes these files.
/// </summary>
internal static class StoredDrawing
{
    public const string Extension = ".drawing";
    public const int HashSize = 32;

    public static byte[] HashOf(Stream file)
    {
        var hash = new byte[HashSize];
        file.ReadExactly(hash);
        return hash;
    }

    public static Drawing Read(string name, Stream stored)
    {
        using var file = new BinaryReader(stored);
        stored.Position = HashSize + sizeof(int);
        var (corner, size, notes) = (ReadPoint(file), ReadPoint(file), ReadNotes(file));
        var parts = new DrawingPart[file.ReadInt32()];
        for (var i = 0; i < parts.Length; i++)
            parts[i] = ReadPart(file);
        foreach (var part in parts)
            part.Parent = Array.Find(parts, other => other.Id == part.ParentId);
        var whole = file.ReadBoolean() ? file.ReadBoolean() ? ReadSprite(file) : parts.First(static part => part.Sprites.Count > 0).Sprites[0].Sprite : null;
        return new Drawing(name, corner, size, notes, whole, parts);
    }

    /// <summary>Those of all its sprites, in their order.</summary>
    public static IEnumerable<SKPicture> ReadPictures(Stream stored)
    {
        using var file = new BinaryReader(stored);
        stored.Position = HashSize;
        stored.Position += sizeof(int) + file.ReadInt32();
        using var pictures = new BinaryReader(new ZLibStream(stored, CompressionMode.Decompress));
        for (var count = pictures.ReadInt32(); count > 0; count--)
        {
            using var picture = SKPicture.Deserialize(pictures.ReadBytes(pictures.ReadInt32()).AsSpan());
            yield return picture;
        }
    }

    private static DrawingPart ReadPart(BinaryReader file)
    {
        var (id, name, pivot, hasParent, parent, isHidden) =
            (file.ReadString(), file.ReadString(), ReadPoint(file), file.ReadBoolean(), file.ReadString(), file.ReadBoolean());
        var part = new DrawingPart(id, name, pivot, hasParent ? parent : null, isHidden, ReadNotes(file));
        for (var count = file.ReadInt32(); count > 0; count--)
            part.Add(new DrawingLayer(ReadSprite(file), file.ReadInt32()));
        part.Outline = new Vector2[file.ReadInt32()];
        for (var i = 0; i < part.Outline.Length; i++)
            part.Outline[i] = ReadPoint(file);
        return part;
    }

    private static Sprite ReadSprite(BinaryReader file)
    {
        var (name, size, pivot, start, end) = (file.ReadString(), ReadPoint(file), ReadPoint(file), ReadPoint(file), ReadPoint(file));
        return new Sprite(name, size, pivot, new Edges(start.X, start.Y, end.X, end.Y));
    }

    private static Dictionary<string, string> ReadNotes(BinaryReader file)
    {
        var notes = new Dictionary<string, string>();
        for (var count = file.ReadInt32(); count > 0; count--)
            notes.Add(file.ReadString(), file.ReadString());
        return notes;
    }

    private static Vector2 ReadPoint(BinaryReader file) => new(file.ReadSingle(), file.ReadSingle());
}
