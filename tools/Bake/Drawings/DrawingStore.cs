using System.Security.Cryptography;
using System.Text;
using SkiaSharp;
using Svg.Skia;

namespace Engine.Baking;

/// <summary>Stores the artists' drawings as the engine paints them, each in a file of its own. Those that come from the same source as before are left alone.</summary>
internal sealed class DrawingStore(string source, string target)
{
    /// <summary>Changes with how drawings are read and with Skia.</summary>
    private static readonly byte[] Version =
    [
        .. SourceCode.HashOf("Drawings"), .. typeof(SKSvg).Module.ModuleVersionId.ToByteArray(), .. typeof(SKPicture).Module.ModuleVersionId.ToByteArray(),
    ];

    public void Store(string file)
    {
        var name = Path.ChangeExtension(Path.GetRelativePath(source, file), null).Replace('\\', '/');
        Store(name, ReadSvg(file, name));
    }

    private void Store(string name, string svg)
    {
        var stored = Path.Combine(target, name + StoredDrawing.Extension);
        var hash = SHA256.HashData([.. Version, .. Encoding.UTF8.GetBytes(svg)]);
        if (IsStored(stored, hash))
            return;
        var (drawing, art) = DrawingReader.Read(name, svg);
        var pictures = art.Select(static sprite => sprite.ToPicture()).ToList();
        Directory.CreateDirectory(Path.GetDirectoryName(stored)!);
        // A build may be stopped at any time, or run beside another one.
        var draft = $"{stored}.{Path.GetRandomFileName()}";
        using (var writer = File.Create(draft))
            DrawingWriter.Write(writer, hash, drawing, pictures);
        File.Move(draft, stored, overwrite: true);
    }

    private static bool IsStored(string stored, byte[] hash)
    {
        if (!File.Exists(stored))
            return false;
        using var file = File.OpenRead(stored);
        return file.Length >= StoredDrawing.HashSize && StoredDrawing.HashOf(file).AsSpan().SequenceEqual(hash);
    }

    /// <summary>The drawing's own text, or that of another one in the colours of its dye.</summary>
    private string ReadSvg(string file, string name)
    {
        var text = File.ReadAllText(file);
        if (!file.EndsWith(Dye.Extension, StringComparison.Ordinal))
            return text;
        var dye = new Dye(Path.GetFileName(file), text);
        return dye.Apply(File.ReadAllText(Path.Combine(source, dye.Of + ".svg")), name);
    }
}
