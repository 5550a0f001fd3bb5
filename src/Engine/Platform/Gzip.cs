using System.IO.Compression;

namespace Engine;

/// <summary>The packing of web requests and answers.</summary>
public static class Gzip
{
    public const string Name = "gzip";

    public static byte[] Pack(ReadOnlySpan<byte> content)
    {
        var packed = new MemoryStream();
        using (var packer = new GZipStream(packed, CompressionLevel.Fastest))
            packer.Write(content);
        return packed.ToArray();
    }

    public static byte[] Unpack(byte[] packed)
    {
        var content = new MemoryStream();
        using var unpacker = new GZipStream(new MemoryStream(packed), CompressionMode.Decompress);
        unpacker.CopyTo(content);
        return content.ToArray();
    }
}
