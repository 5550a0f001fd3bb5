/*
 * Gets an Inter font out of a .NET library that is embedded in this assembly, without loading that
 * library as code. Load reads its metadata to find where the resource of packed files starts, and
 * Find walks the index there for the wanted weight. Each call parses everything anew, so
 * FontLibrary.Text keeps the fonts it has made.
 */
using System.Reflection.Metadata;
using System.Reflection.PortableExecutable;
using SkiaSharp;

namespace Engine;

/// <summary>The files of the Inter typeface, inside the resource of the library that brings them.</summary>
internal static class InterFiles
{
    public static SKTypeface Load(FontWeight weight)
    {
        using var library = typeof(InterFiles).Assembly.GetManifestResourceStream("Inter")!;
        using var image = new PEReader(library);
        var metadata = image.GetMetadataReader();
        var entry = metadata.ManifestResources.Select(metadata.GetManifestResource)
            .First(resource => metadata.StringComparer.Equals(resource.Name, "!AvaloniaResources"));
        var resources = image.GetSectionData(image.PEHeaders.CorHeader!.ResourcesDirectory.RelativeVirtualAddress);
        return SKTypeface.FromData(SKData.CreateCopy(Find(resources.GetReader((int)entry.Offset, resources.Length - (int)entry.Offset), $"Inter-{weight}.ttf")));
    }

    /// <summary>Length, then an index of names, offsets and sizes, then the files.</summary>
    private static byte[] Find(BlobReader reader, string name)
    {
        reader.ReadInt32();
        var indexLength = reader.ReadInt32();
        // Offsets count from the end of the index, whose length is measured from here. Taken after
        // the next two numbers, this would put the files 8 bytes too far.
        var files = reader.Offset + indexLength;
        reader.ReadInt32();
        for (var count = reader.ReadInt32(); count > 0; count--)
        {
            var path = reader.ReadUTF8(reader.ReadByte());
            var (offset, size) = (reader.ReadInt32(), reader.ReadInt32());
            if (!path.EndsWith(name, StringComparison.Ordinal))
                continue;
            reader.Offset = files + offset;
            return reader.ReadBytes(size);
        }
        throw new FileNotFoundException($"{name} is missing among the fonts.");
    }
}
