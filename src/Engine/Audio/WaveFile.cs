using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>Reads and writes sounds as WAV files: 16 bit, with the place where a loop goes on.</summary>
public static class WaveFile
{
    internal const int HeaderSize = 44;

    private const int LoopSize = 68;

    public static byte[] BytesOf(Samples samples)
    {
        var bytes = new byte[HeaderSize + samples.Data.Length * 2 + (samples.LoopStart > 0 ? LoopSize : 0)];
        using var file = new BinaryWriter(new MemoryStream(bytes));
        WriteHeader(file, samples.Channels, samples.Data.Length * 2, samples.LoopStart > 0 ? LoopSize : 0);
        file.Write(MemoryMarshal.AsBytes(samples.Data.AsSpan()));
        if (samples.LoopStart == 0)
            return bytes;
        file.Write("smpl"u8);
        foreach (var value in (int[])[60, 0, 0, 1_000_000_000 / Samples.Rate, 60, 0, 0, 0, 1, 0, 0, 0, samples.LoopStart, samples.Length - 1, 0, 0])
            file.Write(value);
        return bytes;
    }

    internal static void WriteHeader(BinaryWriter file, int channels, int bytes, int more = 0)
    {
        file.Write("RIFF"u8);
        file.Write(HeaderSize - 8 + bytes + more);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)channels);
        file.Write(Samples.Rate);
        file.Write(Samples.Rate * channels * 2);
        file.Write((short)(channels * 2));
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(bytes);
    }

    public static Samples Read(string path) => Read(File.ReadAllBytes(path));

    /// <summary>Reads what was written here; anything else is an <see cref="InvalidDataException"/>.</summary>
    public static Samples Read(ReadOnlySpan<byte> bytes)
    {
        var (channels, size) = Measure(bytes, bytes.Length);
        var data = MemoryMarshal.Cast<byte, short>(bytes.Slice(HeaderSize, size)).ToArray();
        return new(data, channels, HasLoop(size, bytes.Length) ? BitConverter.ToInt32(bytes[LoopPlace(size)..]) : 0);
    }

    /// <summary>The same, but the samples stay where they are.</summary>
    /// <param name="start">Where the sound lies in its file.</param>
    /// <param name="length">How many bytes it takes there.</param>
    internal static StoredSamples Open(SafeFileHandle file, long start, long length)
    {
        Span<byte> header = stackalloc byte[HeaderSize], loop = stackalloc byte[sizeof(int)];
        var (channels, size) = Measure(header[..RandomAccess.Read(file, header, start)], length);
        if (HasLoop(size, length))
            RandomAccess.Read(file, loop, start + LoopPlace(size));
        return new StoredSamples(file, start + HeaderSize, size / channels / sizeof(short), channels, BitConverter.ToInt32(loop));
    }

    private static bool HasLoop(int size, long length) => length == HeaderSize + size + LoopSize;

    private static int LoopPlace(int size) => HeaderSize + size + 52;

    private static (int Channels, int Size) Measure(ReadOnlySpan<byte> header, long length)
    {
        if (header.Length < HeaderSize || !header[36..].StartsWith("data"u8))
            throw new InvalidDataException("This is no sound of ours.");
        int channels = BitConverter.ToInt16(header[22..]), size = BitConverter.ToInt32(header[40..]);
        if (channels is not (1 or 2) || size <= 0 || size % (2 * channels) != 0 || HeaderSize + size > length)
            throw new InvalidDataException("The sound is damaged.");
        return (channels, size);
    }
}
