using System.Buffers;
using System.Security.Cryptography;
using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>
/// Keeps what took long to make, one file for each name. A file that is damaged or was made from another source counts as
/// missing, and a full or locked disk only costs time at the next start.
/// </summary>
/// <param name="reserve">So much of the disk stays free for what matters more.</param>
internal sealed class CacheFolder(string folder, long reserve = CacheFolder.Reserve)
{
    public const long Reserve = 64 << 20;

    public const string Drawings = "drawings";
    public const string Sounds = "sounds";

    public const int ContentStart = SHA256.HashSizeInBytes;

    public static readonly IReadOnlyList<string> Names = [Drawings, Sounds];

    /// <param name="source">All that decides how the thing comes out.</param>
    public ArraySegment<byte>? Read(string name, ReadOnlySpan<byte> source)
    {
        try
        {
            var file = File.ReadAllBytes(Path.Combine(folder, name));
            if (file.Length < ContentStart)
                return null;
            var content = new ArraySegment<byte>(file)[ContentStart..];
            return file.AsSpan().StartsWith(Checksum(source, SHA256.HashData(content))) ? content : default(ArraySegment<byte>?);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// <summary>The same for something large, which stays on the disk: its open file, in which it lies behind <see cref="ContentStart"/>.</summary>
    public SafeFileHandle? Open(string name, ReadOnlySpan<byte> source)
    {
        SafeFileHandle? file = null;
        try
        {
            file = File.OpenHandle(Path.Combine(folder, name), share: FileShare.Read | FileShare.Delete);
            var checksum = new byte[ContentStart];
            if (RandomAccess.Read(file, checksum, 0) == ContentStart && checksum.AsSpan().SequenceEqual(Checksum(source, HashOf(file))))
                return file;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
        }
        file?.Dispose();
        return null;
    }

    public void Write(string name, ReadOnlySpan<byte> source, ReadOnlySpan<byte> content)
    {
        try
        {
            Directory.CreateDirectory(folder);
            if (FreeSpace(folder) - content.Length < reserve)
                return;
            var draft = Path.Combine(folder, Path.GetRandomFileName());
            try
            {
                File.WriteAllBytes(draft, Checksum(source, SHA256.HashData(content)));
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

    /// <summary>Removes what nobody will read again.</summary>
    /// <param name="isUsed">Whether a file of this name still is.</param>
    public void KeepOnly(Predicate<string> isUsed)
    {
        try
        {
            foreach (var file in Directory.GetFiles(folder).Where(file => !isUsed(Path.GetFileName(file)) && IsKept(file)))
                File.Delete(file);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
        }
    }

    /// <summary>
    /// Behind the checksum begins a sound or a packed drawing. The player may have named a folder that has such a cache already, and what else
    /// lies there is his.
    /// </summary>
    public static bool IsKept(string file)
    {
        using var opened = File.OpenHandle(file, share: FileShare.ReadWrite | FileShare.Delete);
        Span<byte> start = stackalloc byte[4];
        RandomAccess.Read(opened, start, ContentStart);
        return start.SequenceEqual("RIFF"u8) || start is [0x78, 0x01, ..];
    }

    /// <summary>On the disk of a folder; a share that does not tell counts as large.</summary>
    public static long FreeSpace(string folder)
    {
        try
        {
            return new DriveInfo(folder).AvailableFreeSpace;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException)
        {
            return long.MaxValue;
        }
    }

    private static byte[] Checksum(ReadOnlySpan<byte> source, ReadOnlySpan<byte> contentHash) => SHA256.HashData([.. SHA256.HashData(source), .. contentHash]);

    private static byte[] HashOf(SafeFileHandle file)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        var part = ArrayPool<byte>.Shared.Rent(1 << 16);
        for (long place = ContentStart; RandomAccess.Read(file, part, place) is > 0 and var count; place += count)
            hash.AppendData(part, 0, count);
        ArrayPool<byte>.Shared.Return(part);
        return hash.GetHashAndReset();
    }
}
