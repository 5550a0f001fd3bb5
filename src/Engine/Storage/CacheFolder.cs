using System.Security.Cryptography;

namespace Engine;

/// <summary>
/// Keeps what took long to make, one file for each name. A file that is damaged or was made from another source counts as
/// missing, and a full or locked disk only costs time at the next start.
/// </summary>
internal sealed class CacheFolder(string folder)
{
    public const string Drawings = "drawings";
    public const string Sounds = "sounds";

    public static readonly IReadOnlyList<string> Names = [Drawings, Sounds];

    /// <param name="source">All that decides how the thing comes out.</param>
    public ArraySegment<byte>? Read(string name, ReadOnlySpan<byte> source)
    {
        try
        {
            var file = File.ReadAllBytes(Path.Combine(folder, name));
            if (file.Length < SHA256.HashSizeInBytes)
                return null;
            var content = new ArraySegment<byte>(file)[SHA256.HashSizeInBytes..];
            return file.AsSpan().StartsWith(Checksum(source, content)) ? content : default(ArraySegment<byte>?);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    public void Write(string name, ReadOnlySpan<byte> source, ReadOnlySpan<byte> content)
    {
        try
        {
            Directory.CreateDirectory(folder);
            var draft = Path.Combine(folder, Path.GetRandomFileName());
            try
            {
                File.WriteAllBytes(draft, Checksum(source, content));
                File.AppendAllBytes(draft, content);
                File.Move(draft, Path.Combine(folder, name), overwrite: true);
            }
            finally
            {
                File.Delete(draft);
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
        }
    }

    private static byte[] Checksum(ReadOnlySpan<byte> source, ReadOnlySpan<byte> content) =>
        SHA256.HashData([.. SHA256.HashData(source), .. SHA256.HashData(content)]);
}
