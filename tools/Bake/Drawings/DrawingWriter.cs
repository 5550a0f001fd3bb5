using System.IO.Compression;
using System.Numerics;

namespace Engine.Baking;

/// <summary>Writes what <see cref="StoredDrawing"/> reads. All that decides how it comes out lies in this program, so a change of it stores everything anew.</summary>
internal static class DrawingWriter
{
    public static void Write(Stream stored, byte[] hash, Drawing drawing, IReadOnlyList<byte[]> pictures)
    {
        var structure = new MemoryStream();
        Write(new BinaryWriter(structure), drawing);
        using var file = new BinaryWriter(stored);
        file.Write(hash);
        file.Write((int)structure.Length);
        structure.WriteTo(stored);
        using var packed = new BinaryWriter(new ZLibStream(stored, CompressionLevel.SmallestSize));
        packed.Write(pictures.Count);
        foreach (var picture in pictures)
        {
            packed.Write(picture.Length);
            packed.Write(picture);
        }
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
        file.Write(part.Outline.Length);
        foreach (var point in part.Outline)
            Write(file, point);
    }

    private static void Write(BinaryWriter file, Sprite sprite)
    {
        file.Write(sprite.Name);
        Write(file, sprite.Size);
        Write(file, sprite.Pivot);
        Write(file, new Vector2(sprite.Slice.Left, sprite.Slice.Top));
        Write(file, new Vector2(sprite.Slice.Right, sprite.Slice.Bottom));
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

    private static void Write(BinaryWriter file, Vector2 point)
    {
        file.Write(point.X);
        file.Write(point.Y);
    }
}
